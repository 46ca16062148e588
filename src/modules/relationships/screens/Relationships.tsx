/*
 * Shows the relationships of a contact in two tabs, each with a list that loads its own rows. The
 * selected tab is kept here and not in the tab view alone, because the button in the top bar
 * depends on it.
 */
import {useState} from 'react';
import {useDispatch} from 'react-redux';

import {t} from '#/core/i18n/t';
import {useFirstAppear} from '#/core/navigation/hooks';
import {NavigationService} from '#/core/navigation/NavigationService';
import type {ScreenProps} from '#/core/navigation/types';
import {useFeatureBar} from '#/core/navigation/useFeatureBar';
import {usePermissionFor} from '#/core/store/permissions';
import {useAppSelector} from '#/core/store/useAppSelector';
import type {Id} from '#/core/utils/values';
import {TabView} from '#/ui-kit/tabs/TabView';
import {iconButton} from '#/ui-kit/topBar/iconButton';

import {Actions} from '../actions';
import {RelationList} from '../components/RelationList';

/** A contact's relationships, with separate tabs for contacts and cases. */
export default function Relationships(props: ScreenProps & {contactId?: Id}) {
  const {componentId} = props;
  const dispatch = useDispatch();
  const userId = useAppSelector(({auth}) => auth.userId);
  // Without a contact in the props, the user's own relationships are shown. The permission, the
  // types, the lists and the form all use this id, so they refer to the same contact.
  const contactId = props.contactId ?? userId;
  const mayCreate = usePermissionFor('relationship.create', contactId);
  // The index of the tab: 0 for contacts, 1 for cases.
  const [tab, setTab] = useState(0);
  // Fetched in advance for the form.
  useFirstAppear(() => mayCreate && dispatch(Actions.fetchRelationshipsTypes(contactId)));

  // The bar follows the permission and the tab: switching to the cases passes an empty list of
  // buttons, and switching back brings the button for adding again.
  useFeatureBar(props, {
    title: t('relationships.relationshipsScreen.screenTitle'),
    // Relationships of a case are created on the case's page.
    rightButtons:
      mayCreate && tab === 0
        ? [
            iconButton(
              'AddItemNavBarButton',
              'relationships.nav-add-button',
              () =>
                void NavigationService.showModal('relationships.CreateRelationship', {
                  passProps: {contactId},
                }),
            ),
          ]
        : [],
  });

  // Titles and screens belong together by position, and the check for the first tab above relies
  // on the contacts being first.
  return (
    <TabView
      titles={[t('tabs.contacts'), t('tabs.cases')]}
      screens={[
        <RelationList key="contacts" componentId={componentId} contactId={contactId} pageKey="contacts" />,
        <RelationList key="cases" componentId={componentId} contactId={contactId} pageKey="cases" />,
      ]}
      onTabSelect={setTab}
      useAndroidTabsOnIOS
    />
  );
}
