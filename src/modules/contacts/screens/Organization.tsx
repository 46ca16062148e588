import {useState} from 'react';
import {useDispatch} from 'react-redux';

import {AppConfig} from '#/core/config/AppConfig';
import {t, type MessageKey} from '#/core/i18n/t';
import {leaveButton, useTopBar} from '#/core/navigation/hooks';
import {NavigationService} from '#/core/navigation/NavigationService';
import type {ScreenProps} from '#/core/navigation/types';
import {useAppSelector} from '#/core/store/useAppSelector';
import {QuilleryUtils} from '#/core/utils/QuilleryUtils';
import {isSet, type AnyRecord, type Id} from '#/core/utils/values';
import {ConfiguredList, type RowTable} from '#/ui-kit/ConfiguredList';
import {Container} from '#/ui-kit/Container';
import {EmptyScreenState} from '#/ui-kit/EmptyScreenState';
import {FullScreenActivityIndicator} from '#/ui-kit/FullScreenActivityIndicator';
import {ListSectionHeader} from '#/ui-kit/ListSectionHeader';
import {ListSpacer} from '#/ui-kit/ListSpacer';
import {NetworkActivityBar} from '#/ui-kit/NetworkActivityBar';
import {ProfileHeader} from '#/ui-kit/ProfileHeader';
import {RefreshControl} from '#/ui-kit/RefreshControl';
import {TextRow} from '#/ui-kit/TextRow';

import {Actions} from '../actions';
import {contactRows, primaryDataOf} from '../components/contactRows';
import {DeleteContactButton} from '../components/DeleteContactButton';
import {Members} from '../components/Members';
import {MoreFeaturesModal} from '../components/MoreFeaturesModal';
import {useContactPage} from '../components/useContactPage';
import type {Contact, ContactTypeRow} from '../types';

const isHousehold = (contact?: Contact) => contact?.contact_type === 'Household';

/** What the contact is called officially, when the title says something else. */
const otherNameOf = ({contact_type, display_name, legal_name, organization_name, household_name}: Contact) => {
  if (legal_name) return legal_name;
  const name = contact_type === 'Household' ? household_name : organization_name;
  return name === display_name ? undefined : name;
};

const subTypesOf = ({contact_sub_type}: Contact, typesByName: Record<string, ContactTypeRow>) =>
  [contact_sub_type ?? []]
    .flat()
    .map((name) => typesByName[name]?.label)
    .filter(Boolean)
    .join(', ');

const hasValues = (answer: unknown) => Object.keys((answer as AnyRecord | undefined)?.values ?? {}).length > 0;

/** The page of an organisation or household. */
export default function Organization({
  componentId,
  isModal,
  isPushed,
  organizationId,
}: ScreenProps & {organizationId: Id}) {
  const dispatch = useDispatch();
  const addressTypes = useAppSelector(({global}) => global.addressTypes);
  const permission = useAppSelector(({global}) => global.permission);
  const customFields = useAppSelector((state) => state.customFields);
  const typesByName = useAppSelector(({contacts}) => contacts.contactTypesByName);
  const isFetchingMembers = useAppSelector(({contacts}) => contacts.fetchRelationshipsInProgress);
  const [isMoreVisible, setIsMoreVisible] = useState(false);

  const read = () => {
    dispatch(Actions.fetchOrganizationData(organizationId));
    dispatch(Actions.fetchOrganizationRelationships(organizationId, true));
  };
  const {contact, isLoading, isSettled, isDeleting, isRefreshing, refresh, onConnectionAvailable} = useContactPage({
    componentId,
    isModal,
    isPushed,
    contactId: organizationId,
    read,
    entity: (held) =>
      isHousehold(held) ? 'contacts.editInfo.errors.household' : 'contacts.editInfo.errors.organization',
  });

  // As it is known when the page opens: a title that changes under the reader's eyes looks like another page.
  const [title] = useState<MessageKey>(
    isHousehold(contact) ? 'contacts.organization.titleHousehold' : 'contacts.organization.title',
  );
  useTopBar(componentId, {
    title: t(title),
    ...(isModal && {leftButtons: [{...leaveButton({componentId, isModal}), testID: 'userProfile.BackButton'}]}),
  });

  const mayView = isSet(contact?.can_view) || QuilleryUtils.isPermission('relationship.view.all', permission);
  const bar = (
    <NetworkActivityBar
      active={(isLoading || isFetchingMembers) && !isRefreshing}
      absolutePosition="progress"
      onConnectionAvailable={onConnectionAvailable}
    />
  );

  if (!mayView && !isLoading) {
    return (
      <Container safeArea>
        {bar}
        <EmptyScreenState
          svg="noPermission"
          title={t('emptyStates.noPermissionTitle')}
          subtitle={t('emptyStates.noPermissionSubsitle')}
        />
      </Container>
    );
  }
  if (!mayView || (!contact && isLoading)) return <Container>{bar}</Container>;
  if (!contact) {
    return (
      <Container safeArea testID="contacts.Organization.NoDataContainer">
        {bar}
        <EmptyScreenState svg="error" title={t('contacts.userProfile.noDataTitle')} onRetryPress={read} />
      </Container>
    );
  }

  const placeholder = QuilleryUtils.getContactImage(contact);
  const otherName = otherNameOf(contact);
  const edit = () => {
    if (!contact.contact_type) return;
    const form = isHousehold(contact) ? 'contacts.EditHousehold' : 'contacts.EditOrganization';
    void NavigationService.showModal(form, {passProps: {contactId: organizationId}});
  };

  const rows: RowTable = {
    ...contactRows({
      contact,
      contactId: organizationId,
      componentId,
      websites: 'general',
      addressTypes,
      customFields,
      onRetryPress: isLoading ? undefined : read,
    }),
    header: () => (
      <ProfileHeader
        contactId={organizationId}
        componentId={componentId}
        avatar={contact.image_URL ? {uri: QuilleryUtils.fixImageURL(contact.image_URL)} : placeholder}
        defaultAvatar={placeholder}
        svgImageSize={160}
        title={contact.display_name}
        subtitle={subTypesOf(contact, typesByName)}
        primaryDataForRow={primaryDataOf(contact)}
        editByACL={contact.can_edit}
        onEditProfilePress={edit}
        toggleMoreModal={() => setIsMoreVisible(!isMoreVisible)}
        showButtons
      />
    ),
    name: () =>
      Boolean(otherName) && (
        <>
          <ListSpacer />
          <TextRow>{otherName}</TextRow>
        </>
      ),
    sectionHeader: ({field, title: heading}) =>
      hasValues(contact[String(field)]) && <ListSectionHeader title={t(heading as MessageKey)} />,
    participants: () => <Members contactId={organizationId} componentId={componentId} />,
    delete: () =>
      isSettled && (
        <DeleteContactButton
          contactId={organizationId}
          contact={contact}
          question={t('contacts.editInfo.alert.deleteContactAlertTitle')}
          testID="Organization.deleteButton"
        />
      ),
  };

  return (
    <Container safeArea testID="contacts.Organization.Container">
      {bar}
      <ConfiguredList
        rows={AppConfig.contacts.organization.uiRows}
        table={rows}
        refreshControl={<RefreshControl refreshing={isRefreshing} onRefresh={refresh} />}
      />
      <FullScreenActivityIndicator active={isDeleting} />
      <MoreFeaturesModal
        features={AppConfig.more.moreFeaturesList}
        isVisible={isMoreVisible}
        onClose={() => setIsMoreVisible(false)}
        passProps={{contactId: organizationId, isContactScreen: true}}
      />
    </Container>
  );
}
