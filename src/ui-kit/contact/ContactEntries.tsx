import type {ReactNode} from 'react';

import {t, type MessageKey} from '#/core/i18n/t';
import {NavigationService} from '#/core/navigation/NavigationService';
import type {PageId} from '#/core/navigation/types';
import type {Id} from '#/core/utils/values';
import {ListItemSeparator} from '#/ui-kit/lists/ListItemSeparator';

import {AddLinkRow} from './AddLinkRow';
import {useMayEditContact} from './useMayEditContact';

/** The props that all lists of a contact's entries have in common. */
export type ContactEntriesProps = {
  contactId?: Id;
  /** The screen that the detail screens are pushed from. */
  componentId?: PageId;
  /** The contact's own `can_edit`: whether the user may change it. */
  editByACL?: unknown;
};

type Kind = 'email' | 'phone' | 'website' | 'location';

/** For each kind: the text of the link to add an entry, its form, and the screen to edit the list of entries. */
const screens: Record<Kind, {add: MessageKey; editor: string; details: string}> = {
  email: {add: 'addLinkRow.email', editor: 'contacts.EditEmailScreen', details: 'contacts.EmailDetails'},
  phone: {add: 'addLinkRow.phone', editor: 'contacts.EditPhoneScreen', details: 'contacts.PhoneDetails'},
  website: {add: 'addLinkRow.website', editor: 'contacts.EditWebsiteScreen', details: 'contacts.WebsiteDetails'},
  location: {add: 'addLinkRow.location', editor: 'contacts.EditAddressScreen', details: 'contacts.AddressDetails'},
};

/** The first row of a list has the icon and, if the user may change the contact, the "Edit" link. */
type EntryRowProps = {displayIcon: boolean; showEditButton: boolean; onEditPress: () => void};

type Props<Entry> = ContactEntriesProps & {
  kind: Kind;
  entries?: Entry[] | null;
  /** Props for the detail screen, besides the contact's id. */
  detailProps?: Record<string, unknown>;
  renderEntry: (entry: Entry, rowProps: EntryRowProps, index: number) => ReactNode;
};

/** A contact's entries of one kind. If there are none, a link to add the first, for users who may. */
export const ContactEntries = <Entry,>(props: Props<Entry>) => {
  const {kind, entries, contactId, componentId = '', editByACL, detailProps, renderEntry} = props;
  const canEdit = useMayEditContact(contactId, editByACL);
  const {add, editor, details} = screens[kind];

  if (!entries?.length) {
    if (!canEdit) return null;
    return (
      <>
        <AddLinkRow
          title={`+ ${t(add)}`}
          type={kind}
          onPress={() => void NavigationService.showModal(editor, {passProps: {contactId}})}
        />
        {kind !== 'location' && <ListItemSeparator kind="small" />}
      </>
    );
  }

  const openDetails = () =>
    void NavigationService.pushScreen(componentId, details, {passProps: {...detailProps, contactId}});

  return entries.map((entry, index) => {
    const isFirst = index === 0;
    return renderEntry(
      entry,
      {displayIcon: isFirst, showEditButton: isFirst && canEdit, onEditPress: openDetails},
      index,
    );
  });
};
