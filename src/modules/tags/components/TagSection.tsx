import {StyleSheet, View} from 'react-native';

import {AppConfig} from '#/core/config/AppConfig';
import {t} from '#/core/i18n/t';
import {useAppSelector} from '#/core/store/useAppSelector';
import type {Id} from '#/core/utils/values';
import {ListSectionHeader} from '#/ui-kit/lists/ListSectionHeader';
import {Text} from '#/ui-kit/Text';

import {Selectors} from '../slice';
import {TagChips} from './TagChips';

type TagSectionProps = {contactId: Id; section: string};

/** A contact's tags from the tag tree, or from each of the tag sets. */
export const TagSection = ({contactId, section}: TagSectionProps) => {
  const tops = useAppSelector(Selectors.tagsOf(contactId))[section];
  if (section === 'tag_tree') {
    const title = t('tags.tagsScreen.tagTree');
    return (
      <>
        <ListSectionHeader title={title} />
        <TagChips contactId={contactId} title={title} tags={tops} groupKey={section} />
      </>
    );
  }
  return (
    <>
      <ListSectionHeader title={t('tags.tagsScreen.tagSets')} />
      {tops.map((set) => (
        <View key={set.id}>
          <Text numberOfLines={3} style={styles.setName}>
            {set.name}
          </Text>
          <TagChips contactId={contactId} title={set.name} tags={[set]} groupKey={section} tagGroupId={set.id} />
        </View>
      ))}
    </>
  );
};

const styles = StyleSheet.create({
  setName: {marginTop: 12, marginHorizontal: 16, fontSize: 15, color: AppConfig.colors.primaryText},
});
