import {StyleSheet, View} from 'react-native';

import {t} from '#/core/i18n/t';
import {NavigationService} from '#/core/navigation/NavigationService';
import type {ScreenProps} from '#/core/navigation/types';
import type {Id} from '#/core/utils/values';
import {RowArrow} from '#/ui-kit/rows/RowArrow';

import {GroupList} from '../components/GroupList';
import {GroupRow} from '../components/GroupRow';

/** A contact's smart groups, whose members the site chooses by rules. */
export default function SmartGroups({componentId, contactId}: ScreenProps & {contactId: Id}) {
  return (
    <GroupList
      contactId={contactId}
      listKey="smart"
      renderRow={({title, description}) => (
        <GroupRow
          title={title}
          subtitle={description}
          onPress={() =>
            void NavigationService.pushScreen(componentId, 'groups.SmartDescriptionScreen', {
              passProps: {title, description},
            })
          }
        >
          <View style={styles.arrow}>
            <RowArrow />
          </View>
        </GroupRow>
      )}
      emptyTitle={t('groups.smartGroupsScreen.emptyScreen')}
      testID="SmartGroupScreen"
    />
  );
}

const styles = StyleSheet.create({arrow: {marginRight: 16}});
