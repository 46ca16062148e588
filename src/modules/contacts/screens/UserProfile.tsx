import {useState} from 'react';

import {AppConfig} from '#/core/config/AppConfig';
import {t} from '#/core/i18n/t';
import {leaveButton, useTopBar} from '#/core/navigation/hooks';
import {NavigationService} from '#/core/navigation/NavigationService';
import type {ScreenProps} from '#/core/navigation/types';
import {useHasExtension} from '#/core/store/permissions';
import {useAppSelector} from '#/core/store/useAppSelector';
import {QuilleryUtils} from '#/core/utils/QuilleryUtils';
import {sameId, type Id} from '#/core/utils/values';
import {Icons} from '#/icons/Icons';
import {addressBook} from '#/platform/addressBook';
import {ProfileHeader} from '#/ui-kit/contact/ProfileHeader';
import type {RowTable} from '#/ui-kit/lists/ConfiguredList';
import {RecordPage} from '#/ui-kit/record/RecordPage';
import {iconButton} from '#/ui-kit/topBar/iconButton';

import {Actions} from '../actions';
import {useAddressBookSync} from '../addressBook/useAddressBookSync';
import {contactRows, primaryDataOf} from '../components/contactRows';
import {DeleteContactButton} from '../components/DeleteContactButton';
import {MoreFeaturesModal} from '../components/MoreFeaturesModal';
import {FullNameRow, GenderAndBirthdayRows} from '../components/PersonalRows';
import {useContactPage} from '../components/useContactPage';
import {openContactForm} from '../openContact';
import {isProfile} from '../slice';
import type {Contact} from '../types';

type UserProfileProps = ScreenProps & {
  /** By default, the user's own profile. */
  contactId?: Id;
  /** Opened from an event's speakers. */
  isSpeaker?: boolean;
  /** Whether the contact was just created and has to be added to the phone's address book. */
  updateInPhone?: boolean;
};

/** The page of a person. */
export default function UserProfile(props: UserProfileProps) {
  const {componentId, isPushed, isModal, updateInPhone} = props;
  const userId = useAppSelector(({auth}) => auth.userId);
  const contactId = props.contactId ?? userId;
  const isOwn = sameId(contactId, userId);
  const connectionType = useAppSelector(({global}) => global.connectionType);
  const addressTypes = useAppSelector(({global}) => global.addressTypes);
  const isRecent = useHasExtension(AppConfig.contacts.extVersion);
  const customFields = useAppSelector((state) => state.customFields);
  const [isMoreVisible, setIsMoreVisible] = useState(false);

  const page = useContactPage({
    ...props,
    contactId,
    read: () => Actions.fetchUserData(contactId),
    entity: () => 'contacts.editInfo.errors.individual',
  });
  const {record, isFetching} = page;

  const onSyncPress = useAddressBookSync({
    contactId,
    contact: isProfile(record) ? record : undefined,
    isFetching,
    isKept: isPushed,
    isWanted: isModal && updateInPhone,
  });
  useTopBar(componentId, {
    rightButtons: addressBook.isAvailable ? [iconButton('SyncNavBarButton', 'sync.nav-bar-button', onSyncPress)] : [],
    ...(isModal && {leftButtons: [{...leaveButton(props), testID: 'userProfile.BackButton'}]}),
  });

  const edit = (contact: Contact) => {
    // The user's own contact may be an organisation.
    if (isRecent) openContactForm(contactId, contact);
    else void NavigationService.showModal('global.UpdateExtension');
  };
  const deleteButton = !isOwn && (
    <DeleteContactButton
      page={page}
      question={t('contacts.editInfo.alert.deleteContactIndividualAlertTitle')}
      testID="UserProfile.deleteContactProfile"
    />
  );

  const table = (contact: Contact): RowTable => ({
    ...contactRows({
      page,
      contact,
      contactId,
      componentId,
      websites: 'all',
      addressTypes,
      customFields,
    }),
    header: () => (
      <ProfileHeader
        contactId={contactId}
        componentId={componentId}
        avatar={
          contact.image_URL && connectionType !== 'none'
            ? {uri: QuilleryUtils.fixImageURL(contact.image_URL)}
            : Icons.BlankProfile
        }
        defaultAvatar={Icons.BlankProfile}
        svgImageSize={160}
        title={contact.display_name}
        subtitle={contact.job_title}
        organization={contact.current_employer}
        organizationId={contact.current_employer_id}
        primaryDataForRow={primaryDataOf(contact)}
        isWaitingForButtons={page.isProfilePending}
        editByACL={contact.can_edit}
        onEditProfilePress={() => edit(contact)}
        toggleMoreModal={() => setIsMoreVisible(!isMoreVisible)}
        showButtons
      />
    ),
    'full-name': () => <FullNameRow contact={contact} />,
    'gender-birthday': () => <GenderAndBirthdayRows contact={contact} />,
    logout: () => deleteButton,
  });

  return (
    <RecordPage
      page={page}
      rows={AppConfig.contacts.userProfile.uiRows}
      table={table}
      failureTitle={t('contacts.userProfile.noDataTitle')}
      failureExtra={!page.isMissing && deleteButton}
      isFetchingMore={page.isFetchingFields}
      testID="contacts.UserProfile.Container"
      failureTestID="contacts.UserProfile.NoDataContainer"
      waitingTestID="contacts.UserProfile.EmptyStateContainer"
    >
      <MoreFeaturesModal
        features={AppConfig.more.moreFeaturesListForContact}
        isVisible={isMoreVisible}
        onClose={() => setIsMoreVisible(false)}
        passProps={{showBackButton: true, contactId}}
      />
    </RecordPage>
  );
}
