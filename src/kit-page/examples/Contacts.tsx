/*
 * Shows the rows that present people and their contact details, along with the map, share and
 * notification rows. The records imitate what a server would send: flags and ids come as numbers
 * or strings, some fields are absent, and some keys contain a dot. Keep these irregularities when
 * editing, as they are what the examples exercise. Pictures are either a bundled sample or an
 * address that can't be loaded.
 */
import {View} from 'react-native';

import {AddressRow} from '#/ui-kit/contact/AddressRow';
import {ContactItem} from '#/ui-kit/contact/ContactItem';
import {ContactRow} from '#/ui-kit/contact/ContactRow';
import {EmailsRow} from '#/ui-kit/contact/EmailsRow';
import {LinkRow} from '#/ui-kit/contact/LinkRow';
import {LocationRow} from '#/ui-kit/contact/LocationRow';
import {MoreParticipantsRow} from '#/ui-kit/contact/MoreParticipantsRow';
import {PhonesRow} from '#/ui-kit/contact/PhonesRow';
import {WebsiteRow} from '#/ui-kit/contact/WebsiteRow';
import {MapRow} from '#/ui-kit/rows/MapRow';
import {NotificationRow} from '#/ui-kit/rows/NotificationRow';
import {ShareRow} from '#/ui-kit/rows/ShareRow';

import type {Example} from '../Example';
import {face} from '../samplePictures';
import {nothing, samples} from '../samples';

/**
 * Spread into each row that lists a contact's details, so that they all belong to the same
 * contact.
 */
const contact = {contactId: 9, componentId: 'kit'};
/**
 * Keyed by contact id, one entry for each outcome of a picture: it loads, its value is no address,
 * or its host can't be found. The .invalid domain is reserved and never resolves, so the failure
 * doesn't depend on a real server.
 */
const people = {
  1: {contact_id: 1, image_URL: face},
  2: {contact_id: 2, image_URL: 'none'},
  3: {contact_id: 3, image_URL: 'https://nowhere.invalid/face.png'},
};

export const examples: Example[] = [
  {
    name: 'ContactRow',
    Component: () => (
      <ContactRow id={1} name={samples.name} role="Schatzmeisterin" avatarUrl={face} onPress={nothing} />
    ),
  },
  {
    name: 'ContactRow, picture failed, with actions',
    // Here the failing picture meets a name in Cyrillic, an overlong role and the action button.
    Component: () => (
      <ContactRow
        id={1}
        name={samples.ukrainianName}
        role={samples.longWord}
        avatarUrl="https://nowhere.invalid/face.png"
        contactType="Organization"
        actionVisible
        onPress={nothing}
        onActionPress={nothing}
      />
    ),
  },
  {
    name: 'ContactRow, empty place',
    // A role that nobody fills: there is no id, picture or handler, and the name is a placeholder
    // text.
    Component: () => <ContactRow name="(not assigned)" role="Case Coordinator" clearButtonVisible />,
  },
  {
    name: 'ContactItem',
    // The first item has a picture and a handler, the second has neither but is selected.
    Component: () => (
      <View style={{flexDirection: 'row', flexWrap: 'wrap'}}>
        <ContactItem id={1} title={samples.name} contactType="Individual" avatarUrl={face} onPress={nothing} />
        <ContactItem id={2} title={samples.longWord} contactType="Organization" selected />
      </View>
    ),
  },
  {
    name: 'MoreParticipantsRow',
    // The first row passes a count of 1250 with only three ids, so the two can't be derived from
    // each other. The second has no count, and its ids 4 and 5 have no entry among the
    // participants.
    Component: () => (
      <>
        <MoreParticipantsRow ids={[1, 2, 3]} count={1250} participants={people} text="Mitglieder" />
        <MoreParticipantsRow ids={[1, 2, 3, 4, 5]} participants={people} text={samples.ukrainian} rowWithImage />
      </>
    ),
  },
  {
    name: 'EmailsRow',
    // The location type is the string "1" in one record and the number 1 in the other, while the
    // list of types uses a number. A strict comparison without conversion would find the type for
    // just one of them.
    Component: () => (
      <EmailsRow
        {...contact}
        emailsTypes={[{id: 1, display_name: 'Home'}]}
        emailsArr={[
          {id: 1, email: 'ada.lindqvist@example.org', location_type_id: '1', is_primary: '1'},
          {id: 2, email: `${samples.longWord.toLowerCase()}@example.org`, location_type_id: 1},
        ]}
      />
    ),
  },
  {name: 'EmailsRow, empty', Component: () => <EmailsRow {...contact} emailsArr={[]} />},
  {
    name: 'PhonesRow',
    // Only the first phone has an extension and is primary. The type's label sits under a single
    // key with a dot in it, not in a nested object.
    Component: () => (
      <PhonesRow
        {...contact}
        phonesArr={[
          {id: 1, phone: '+49 30 901820', phone_ext: '12', 'phone_type_id.label': 'Phone', is_primary: '1'},
          {id: 2, phone: '+380 44 279 0101', 'phone_type_id.label': 'Mobile'},
        ]}
      />
    ),
  },
  {
    name: 'WebsiteRow',
    Component: () => <WebsiteRow {...contact} websites={[{id: 1, url: 'https://example.org', label: 'Main'}]} />,
  },
  {
    name: 'AddressRow',
    // The first address has one coordinate without the other, and its primary flag is a number
    // where the emails use a string. The second has no location type but names a country.
    Component: () => (
      <AddressRow
        {...contact}
        addressTypes={[{id: 1, display_name: 'Billing'}]}
        addressArr={[
          {
            id: 1,
            street_address: samples.longWord,
            city: 'Berlin',
            location_type_id: 1,
            is_primary: 1,
            geo_code_1: 52.5,
          },
          {id: 2, street_address: 'вул. Хрещатик 36', city: 'Київ', 'country_id.name': 'Україна'},
        ]}
      />
    ),
  },
  {
    name: 'LinkRow, in its list',
    // Two neighbours as a list would draw them: the primary one with the icon, the next without
    // it. Only the second gets onMakePrimary, since the first is primary already.
    Component: () => (
      <>
        <LinkRow
          type="email"
          title="ada@example.org"
          url="ada@example.org"
          subtitle="Home"
          isPrimary="1"
          displayIcon
          showEditButton
          showAdditionalInfo
          showSeparator
        />
        <LinkRow
          type="email"
          title="lindqvist@example.org"
          url="lindqvist@example.org"
          subtitle="Work"
          showEditButton
          showAdditionalInfo
          onMakePrimary={nothing}
          showSeparator
        />
      </>
    ),
  },
  {
    name: 'LocationRow, not primary',
    // Without a primary flag but with the handler for setting it, and with a text that needs
    // several lines.
    Component: () => (
      <LocationRow
        location={samples.longText}
        subtitle="Work"
        showEditButton
        showAdditionalInfo
        onMakePrimary={nothing}
      />
    ),
  },
  {
    name: 'MapRow',
    // The coordinates are strings, as in the records above.
    Component: () => (
      <MapRow
        latitude="50.4501"
        longitude="30.5234"
        title="Location Details"
        address="Хрещатик 36, Київ"
        onPress={nothing}
      />
    ),
  },
  {name: 'ShareRow', Component: () => <ShareRow url="https://example.org" message="Summer fair" />},
  {
    name: 'NotificationRow',
    // The name is passed apart from the message, which holds a placeholder for it. Both dates mean
    // 5 March 2027 at ten, once with the month first and once with the day first. The second row
    // has no picture, separator or handler.
    Component: () => (
      <>
        <NotificationRow
          id={1}
          name={samples.name}
          avatarUrl={face}
          messageTitle="Case"
          message="%display_name has edited case."
          type="case"
          date="03/05/2027, 10:00 AM"
          separator
          onPress={nothing}
        />
        <NotificationRow
          id={2}
          name={samples.ukrainianName}
          messageTitle={samples.longWord}
          message="%display_name has created participant."
          type="participant"
          date="05.03.2027 10:00"
        />
      </>
    ),
  },
];
