import {AppConfig} from '#/core/config/AppConfig';
import {t} from '#/core/i18n/t';
import {NavigationService} from '#/core/navigation/NavigationService';
import type {PageId} from '#/core/navigation/types';
import {QuilleryUtils} from '#/core/utils/QuilleryUtils';
import {isSet, type Id} from '#/core/utils/values';
import {Icons} from '#/icons/Icons';
import type {CustomFieldsState} from '#/modules/customFields/slice';
import type {LocationType} from '#/modules/global/types';
import {Button} from '#/ui-kit/buttons/Button';
import {AddressRow} from '#/ui-kit/contact/AddressRow';
import {EmailsRow} from '#/ui-kit/contact/EmailsRow';
import {PhonesRow} from '#/ui-kit/contact/PhonesRow';
import {WebsiteRow} from '#/ui-kit/contact/WebsiteRow';
import {pendingRow, type RowTable} from '#/ui-kit/lists/ConfiguredList';
import {ListItemSeparator} from '#/ui-kit/lists/ListItemSeparator';
import {ListSpacer} from '#/ui-kit/lists/ListSpacer';
import {MapRow} from '#/ui-kit/rows/MapRow';

import {isProfile} from '../slice';
import type {Contact} from '../types';
import type {ContactPage} from './useContactPage';

type ContactRowsOptions = {
  page: Pick<ContactPage, 'isProfilePending' | 'areFieldsPending'>;
  contact: Contact;
  contactId: Id;
  componentId: PageId;
  /** Which websites are shown: all, or only those outside social networks. */
  websites: 'all' | 'general';
  addressTypes: LocationType[];
  customFields: CustomFieldsState;
};

/** The primary phone and e-mail, for the quick buttons. */
export const primaryDataOf = (contact: Contact) => {
  const phone = contact['api.Phone.get']?.values?.find(({is_primary}) => isSet(is_primary))?.phone;
  const email = contact['api.Email.get']?.values?.find(({is_primary}) => isSet(is_primary))?.email;
  return {...(phone && {phone}), ...(email && {email})};
};

/** The rows that the pages of people, organisations and households share. */
export const contactRows = (options: ContactRowsOptions): RowTable => {
  const {page, contact, contactId, componentId, addressTypes} = options;
  const row = {contactId, componentId, editByACL: contact.can_edit};
  // Lists are unknown until the profile has been fetched, so "Add Phone" would be wrong.
  const whenKnown = (render: () => React.ReactNode) => () =>
    isProfile(contact) ? render() : page.isProfilePending && pendingRow;
  const websites = QuilleryUtils.getWebsites(contact.websites, {filter: options.websites});
  const {geo_code_1: latitude, geo_code_2: longitude} = contact;
  const customFields = options.customFields.customFieldsByContactId[contactId];

  return {
    phone: whenKnown(() => <PhonesRow {...row} phonesArr={contact['api.Phone.get']?.values} />),
    email: whenKnown(() => (
      <EmailsRow {...row} emailsArr={contact['api.Email.get']?.values} emailsTypes={addressTypes} />
    )),
    websiteSpacer: () => websites.length > 0 && <ListSpacer />,
    website: whenKnown(() => <WebsiteRow {...row} websites={websites} />),
    location: whenKnown(() => (
      <AddressRow {...row} addressArr={contact['api.Address.get']?.values} addressTypes={addressTypes} />
    )),
    map: () =>
      MapRow.checkProps({latitude, longitude}) && (
        <>
          <MapRow
            latitude={latitude}
            longitude={longitude}
            address={contact.address}
            onPress={() =>
              void NavigationService.pushScreen(componentId, 'global.FullscreenMap', {
                passProps: {
                  latitude,
                  longitude,
                  markerDescription: contact.address,
                  markerTitle: contact.display_name,
                },
              })
            }
          />
          <ListItemSeparator kind="long" />
        </>
      ),
    additionalInfo: () =>
      !customFields && page.areFieldsPending ? (
        pendingRow
      ) : customFields?.ids.length ? (
        <Button
          icon={Icons.Dots}
          iconStyle={{width: 20, height: 20}}
          stroke={AppConfig.colors.link}
          title={t('contacts.userProfile.customFieldsButton')}
          testID="contacts.additionalInfoButton"
          onPress={() =>
            void NavigationService.pushScreen(componentId, 'customFields.AdditionalInfo', {
              passProps: {id: contactId, editByACL: contact.can_edit, type: contact.contact_type ?? ''},
            })
          }
        />
      ) : null,
  };
};
