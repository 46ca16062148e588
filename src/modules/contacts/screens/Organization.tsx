import {useState} from 'react';
import {useDispatch} from 'react-redux';

import {AppConfig} from '#/core/config/AppConfig';
import {t, type MessageKey} from '#/core/i18n/t';
import {leaveButton, useTopBar} from '#/core/navigation/hooks';
import type {ScreenProps} from '#/core/navigation/types';
import {usePermission} from '#/core/store/permissions';
import {useAppSelector} from '#/core/store/useAppSelector';
import {QuilleryUtils} from '#/core/utils/QuilleryUtils';
import {isSet, type AnyRecord, type Id} from '#/core/utils/values';
import {ProfileHeader} from '#/ui-kit/contact/ProfileHeader';
import {pendingRow, type RowTable} from '#/ui-kit/lists/ConfiguredList';
import {ListSectionHeader} from '#/ui-kit/lists/ListSectionHeader';
import {ListSpacer} from '#/ui-kit/lists/ListSpacer';
import {RecordPage} from '#/ui-kit/record/RecordPage';
import {TextRow} from '#/ui-kit/rows/TextRow';

import {Actions} from '../actions';
import {contactRows, primaryDataOf} from '../components/contactRows';
import {DeleteContactButton} from '../components/DeleteContactButton';
import {Members} from '../components/Members';
import {MoreFeaturesModal} from '../components/MoreFeaturesModal';
import {useContactPage} from '../components/useContactPage';
import {openContactForm} from '../openContact';
import {isProfile, Selectors} from '../slice';
import type {Contact, ContactTypeRow} from '../types';
import UserProfile from './UserProfile';

const isHousehold = (contact?: Contact) => contact?.contact_type === 'Household';

/** The contact's official name, if it differs from the title. */
const otherNameOf = ({contact_type, display_name, legal_name, organization_name, household_name}: Contact) => {
  if (legal_name) return legal_name;
  const name = contact_type === 'Household' ? household_name : organization_name;
  return name === display_name ? undefined : name;
};

const subTypesOf = ({contact_sub_type}: Contact, typesByName: Record<string, ContactTypeRow>) => {
  const names = [contact_sub_type ?? []].flat().filter(Boolean);
  const labels = names.flatMap((name) => typesByName[name]?.label ?? []);
  // The labels may arrive after the profile. Until then, a blank keeps their line, so that the rows below don't move.
  return labels.join(', ') || (names.length ? '\u00a0' : '');
};

const hasValues = (answer: unknown) => Object.keys((answer as AnyRecord | undefined)?.values ?? {}).length > 0;

type OrganizationProps = ScreenProps & {organizationId: Id};

/** The page of an organisation or household, or of a person whose type wasn't known when it was opened. */
export default function Organization(props: OrganizationProps) {
  const stored = useAppSelector(Selectors.contact(props.organizationId));
  const isPerson = isProfile(stored) && stored.contact_type === 'Individual';
  return isPerson ? <UserProfile {...props} contactId={props.organizationId} /> : <OrganizationPage {...props} />;
}

const OrganizationPage = (props: OrganizationProps) => {
  const {componentId, isModal, organizationId} = props;
  const dispatch = useDispatch();
  const addressTypes = useAppSelector(({global}) => global.addressTypes);
  const mayViewAll = usePermission('relationship.view.all');
  const customFields = useAppSelector((state) => state.customFields);
  const typesByName = useAppSelector(({contacts}) => contacts.contactTypesByName);
  const isFetchingMembers = useAppSelector(({contacts}) => contacts.fetchRelationshipsInProgress[organizationId]);
  // Without the permission, the site refuses them each time.
  const haveMembersFailed = useAppSelector(({contacts}) => contacts.relationshipsFailed[organizationId]) && mayViewAll;
  const [isMoreVisible, setIsMoreVisible] = useState(false);

  const page = useContactPage({
    ...props,
    contactId: organizationId,
    read: () => Actions.fetchOrganizationData(organizationId),
    readMore: () => dispatch(Actions.fetchOrganizationRelationships(organizationId, true)),
    entity: (stored) =>
      isHousehold(stored) ? 'contacts.editInfo.errors.household' : 'contacts.editInfo.errors.organization',
  });
  const {record} = page;
  const members = useAppSelector(({contacts}) => contacts.relationshipsIdsByContactId[organizationId]);

  // Not updated later: a title that changes while the page is open would look like another page.
  const [title] = useState<MessageKey>(
    isHousehold(record) ? 'contacts.organization.titleHousehold' : 'contacts.organization.title',
  );
  useTopBar(componentId, {
    title: t(title),
    ...(isModal && {leftButtons: [{...leaveButton(props), testID: 'userProfile.BackButton'}]}),
  });

  const table = (contact: Contact): RowTable => ({
    ...contactRows({
      page,
      contact,
      contactId: organizationId,
      componentId,
      websites: 'general',
      addressTypes,
      customFields,
    }),
    header: () => (
      <ProfileHeader
        contactId={organizationId}
        componentId={componentId}
        avatar={
          contact.image_URL
            ? {uri: QuilleryUtils.fixImageURL(contact.image_URL)}
            : QuilleryUtils.getContactImage(contact)
        }
        defaultAvatar={QuilleryUtils.getContactImage(contact)}
        svgImageSize={160}
        title={contact.display_name}
        subtitle={subTypesOf(contact, typesByName)}
        primaryDataForRow={primaryDataOf(contact)}
        isWaitingForButtons={page.isProfilePending}
        editByACL={contact.can_edit}
        onEditProfilePress={() => openContactForm(organizationId, contact)}
        toggleMoreModal={() => setIsMoreVisible(!isMoreVisible)}
        showButtons
      />
    ),
    name: () =>
      Boolean(otherNameOf(contact)) && (
        <>
          <ListSpacer />
          <TextRow>{otherNameOf(contact)}</TextRow>
        </>
      ),
    sectionHeader: ({field, title: heading}) =>
      hasValues(contact[String(field)]) && <ListSectionHeader title={t(heading as MessageKey)} />,
    participants: () =>
      !members && isFetchingMembers ? pendingRow : <Members contactId={organizationId} componentId={componentId} />,
    delete: () => (
      <DeleteContactButton
        page={page}
        question={t('contacts.editInfo.alert.deleteContactAlertTitle')}
        testID="Organization.deleteButton"
      />
    ),
  });

  return (
    <RecordPage
      // Without its members, the organisation seems to have none.
      page={{...page, hasFailed: page.hasFailed || haveMembersFailed}}
      rows={AppConfig.contacts.organization.uiRows}
      table={table}
      failureTitle={t('contacts.userProfile.noDataTitle')}
      isRefused={!mayViewAll && !isSet(record?.can_view)}
      isFetchingMore={isFetchingMembers}
      testID="contacts.Organization.Container"
      failureTestID="contacts.Organization.NoDataContainer"
    >
      <MoreFeaturesModal
        features={AppConfig.more.moreFeaturesList}
        isVisible={isMoreVisible}
        onClose={() => setIsMoreVisible(false)}
        passProps={{contactId: organizationId, isContactScreen: true}}
      />
    </RecordPage>
  );
};
