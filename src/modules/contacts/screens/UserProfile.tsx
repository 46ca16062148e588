import {useState} from 'react';
import {useDispatch} from 'react-redux';

import {AppConfig} from '#/core/config/AppConfig';
import {t} from '#/core/i18n/t';
import {leaveButton, useTopBar} from '#/core/navigation/hooks';
import {NavigationService} from '#/core/navigation/NavigationService';
import type {ScreenProps} from '#/core/navigation/types';
import {useAppSelector} from '#/core/store/useAppSelector';
import {QuilleryUtils} from '#/core/utils/QuilleryUtils';
import {sameId, type Id} from '#/core/utils/values';
import {Icons} from '#/icons/Icons';
import {Actions as RelationshipsActions} from '#/modules/relationships/actions';
import {ActivityIndicator} from '#/ui-kit/ActivityIndicator';
import {ConfiguredList, type RowTable} from '#/ui-kit/ConfiguredList';
import {Container} from '#/ui-kit/Container';
import {EmptyScreenState} from '#/ui-kit/EmptyScreenState';
import {FullScreenActivityIndicator} from '#/ui-kit/FullScreenActivityIndicator';
import {NetworkActivityBar} from '#/ui-kit/NetworkActivityBar';
import {ProfileHeader} from '#/ui-kit/ProfileHeader';
import {RefreshControl} from '#/ui-kit/RefreshControl';

import {Actions} from '../actions';
import {useAddressBookSync} from '../addressBook/useAddressBookSync';
import {contactRows, primaryDataOf} from '../components/contactRows';
import {DeleteContactButton} from '../components/DeleteContactButton';
import {MoreFeaturesModal} from '../components/MoreFeaturesModal';
import {FullNameRow, GenderAndBirthdayRows} from '../components/PersonalRows';
import {isProfile, useContactPage} from '../components/useContactPage';
import type {Contact} from '../types';

type UserProfileProps = ScreenProps & {
  /** Without it the user's own profile. */
  contactId?: Id;
  /** Opened from an event's speakers. */
  isSpeaker?: boolean;
  /** The contact was just created, and the user wants it in the phone's address book. */
  updateInPhone?: boolean;
};

/** The page of a person. */
export default function UserProfile(props: UserProfileProps) {
  const {componentId, isPushed, isModal, isSpeaker, updateInPhone} = props;
  const dispatch = useDispatch();
  const userId = useAppSelector(({auth}) => auth.userId);
  const contactId = props.contactId ?? userId;
  const isOwn = sameId(contactId, userId);
  const connectionType = useAppSelector(({global}) => global.connectionType);
  const addressTypes = useAppSelector(({global}) => global.addressTypes);
  const system = useAppSelector(({global}) => global.system);
  const customFields = useAppSelector((state) => state.customFields);
  const [isMoreVisible, setIsMoreVisible] = useState(false);

  const read = () => dispatch(Actions.fetchUserData(contactId));
  const {contact, isLoading, isSettled, isDeleting, isRefreshing, refresh, onConnectionAvailable} = useContactPage({
    componentId,
    isModal,
    contactId,
    read,
    entity: () => 'contacts.editInfo.errors.individual',
    contactType: isSpeaker || isOwn ? 'Individual' : undefined,
  });

  const onSyncPress = useAddressBookSync({
    contact: isProfile(contact) ? contact : undefined,
    isReading: isLoading,
    isKept: isPushed,
    isWanted: isModal && updateInPhone,
  });
  useTopBar(componentId, {
    rightButtons: [
      {
        id: 'sync-profile',
        component: 'fernhop.SyncNavBarButton',
        testID: 'sync.nav-bar-button',
        passProps: {onPress: onSyncPress},
      },
    ],
    ...(isModal && {leftButtons: [{...leaveButton({componentId, isModal}), testID: 'userProfile.BackButton'}]}),
  });

  const edit = () => {
    if (!QuilleryUtils.isExtensionVersion(AppConfig.contacts.extVersion, system)) {
      void NavigationService.showModal('global.UpdateExtension');
    } else {
      void NavigationService.showModal('contacts.EditIndividual', {passProps: {contactId}});
    }
  };

  const deleteButton = (known?: Contact) =>
    !isOwn && (
      <DeleteContactButton
        contactId={contactId}
        contact={known}
        question={t('contacts.editInfo.alert.deleteContactIndividualAlertTitle')}
        // The phone's entry stays: it belongs to the user.
        onDelete={() => dispatch(Actions.removeIdForSync(contactId))}
        testID="UserProfile.deleteContactProfile"
      />
    );

  if (!contact && isLoading) {
    return (
      <Container testID="contacts.UserProfile.EmptyStateContainer" centerVertical>
        <ActivityIndicator />
      </Container>
    );
  }
  if (!contact) {
    return (
      <Container testID="contacts.UserProfile.NoDataContainer" safeArea>
        <NetworkActivityBar onConnectionAvailable={onConnectionAvailable} />
        <EmptyScreenState svg="error" title={t('contacts.userProfile.noDataTitle')} onRetryPress={read} />
        {deleteButton()}
      </Container>
    );
  }

  const rows: RowTable = {
    ...contactRows({
      contact,
      contactId,
      componentId,
      websites: 'all',
      addressTypes,
      customFields,
      onRetryPress: isLoading ? undefined : read,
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
        editByACL={contact.can_edit}
        onEditProfilePress={edit}
        toggleMoreModal={() => {
          if (!isMoreVisible) dispatch(RelationshipsActions.putFetchRequestsByKeyFalse());
          setIsMoreVisible(!isMoreVisible);
        }}
        showButtons
      />
    ),
    'full-name': () => <FullNameRow contact={contact} />,
    'gender-birthday': () => <GenderAndBirthdayRows contact={contact} />,
    logout: () => isSettled && deleteButton(contact),
  };

  return (
    <Container testID="contacts.UserProfile.Container" safeArea>
      <NetworkActivityBar
        active={(isLoading || customFields.fetchCustomFieldsPageInProgress) && !isRefreshing}
        absolutePosition="progress"
        onConnectionAvailable={onConnectionAvailable}
      />
      <ConfiguredList
        rows={AppConfig.contacts.userProfile.uiRows}
        table={rows}
        refreshControl={<RefreshControl refreshing={isRefreshing} onRefresh={refresh} />}
      />
      <FullScreenActivityIndicator active={isDeleting} />
      <MoreFeaturesModal
        features={AppConfig.more.moreFeaturesListForContact}
        isVisible={isMoreVisible}
        onClose={() => setIsMoreVisible(false)}
        passProps={{showBackButton: true, contactId}}
      />
    </Container>
  );
}
