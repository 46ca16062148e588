import {PixelRatio} from 'react-native';

import {useAppSelector} from '#/core/store/useAppSelector';
import {ContactRow} from '#/ui-kit/contact/ContactRow';

import {Selectors} from '../slice';
import type {Contact} from '../types';

/** The picture with its padding. Undefined with large fonts, as rows are higher then and have to be measured. */
export const CONTACT_ROW_HEIGHT = PixelRatio.getFontScale() > 1 ? undefined : 74;

const nameOf = ({first_name = '', last_name = '', sort_name, display_name}: Contact) => {
  if (first_name || last_name) return `${first_name} ${last_name}`.trim();
  // Profiles have no `sort_name`.
  return sort_name || display_name;
};

type ContactListRowProps = {id: string; onPress: (id: string, contact: Contact) => void};

/** A contact of the store in a list of contacts. */
export const ContactListRow = ({id, onPress}: ContactListRowProps) => {
  const contact = useAppSelector(Selectors.contact(id)) ?? {};
  return (
    <ContactRow
      id={id}
      name={nameOf(contact)}
      avatarUrl={contact.image_URL}
      contactType={contact}
      separator={false}
      verticalTextAligment="center"
      onPress={() => onPress(id, contact)}
      testID={`ContactRow.${id}`}
    />
  );
};
