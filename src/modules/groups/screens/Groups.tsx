import {StyleSheet} from 'react-native';
import {useDispatch} from 'react-redux';

import {AppConfig} from '#/core/config/AppConfig';
import {t} from '#/core/i18n/t';
import {useFirstAppear} from '#/core/navigation/hooks';
import {NavigationService} from '#/core/navigation/NavigationService';
import {useShownContact, type AboutContact} from '#/core/navigation/shownContact';
import type {ScreenProps} from '#/core/navigation/types';
import {useFeatureBar} from '#/core/navigation/useFeatureBar';
import {usePermission} from '#/core/store/permissions';
import {Actions as ContactsActions} from '#/modules/contacts/actions';
import {ListSpacer} from '#/ui-kit/lists/ListSpacer';
import {ArrowRow} from '#/ui-kit/rows/ArrowRow';
import {HeadingRow} from '#/ui-kit/rows/HeadingRow';
import {iconButton} from '#/ui-kit/topBar/iconButton';

import {ChangeableGroup} from '../components/ChangeableGroup';
import {GroupList} from '../components/GroupList';

/** The groups that a contact is in, with links to its past groups and its smart groups. */
export default function Groups(props: ScreenProps & AboutContact) {
  const {componentId} = props;
  const dispatch = useDispatch();
  const contactId = useShownContact(props);
  const mayAdd = usePermission('contact.edit.all');

  useFeatureBar(props, {
    title: t('groups.groupsScreen.screenTitle'),
    rightButtons: mayAdd
      ? [
          iconButton(
            'AddItemNavBarButton',
            'GroupScreen.AddGroupButton',
            () => void NavigationService.showModal('groups.AddGroupsScreen', {passProps: {contactId}}),
          ),
        ]
      : [],
  });
  // Fetches the contact's name for the confirmation dialogs.
  useFirstAppear(() => dispatch(ContactsActions.checkDownloadContacts([contactId])));

  return (
    <GroupList
      contactId={contactId}
      listKey="actual"
      renderRow={(group) => <ChangeableGroup contactId={contactId} group={group} />}
      emptyTitle={t('groups.groupsScreen.emptyScreen')}
      testID="GroupsScreen"
      top={
        <>
          <ArrowRow
            title={t('groups.smartGroupsScreen.screenTitle')}
            titleStyle={styles.link}
            onPress={() =>
              void NavigationService.pushScreen(componentId, 'groups.SmartGroups', {passProps: {contactId}})
            }
            style={styles.smart}
            testID="GroupsScreen.SmartGroupButton"
          />
          <ListSpacer />
          <HeadingRow
            title={t('groups.groupsScreen.activeGroups')}
            link={t('groups.groupsScreen.seePast')}
            onPress={() =>
              void NavigationService.pushScreen(componentId, 'groups.PastGroups', {passProps: {contactId}})
            }
            testID="GroupsScreen.seePastButton"
          />
        </>
      }
    />
  );
}

const styles = StyleSheet.create({
  link: {color: AppConfig.colors.main},
  smart: {paddingLeft: 16, paddingRight: 16},
});
