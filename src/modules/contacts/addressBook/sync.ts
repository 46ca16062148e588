import type {Store} from 'redux';

import {t} from '#/core/i18n/t';
import type {RootState} from '#/core/store/RootState';
import {AlertUtils} from '#/core/utils/AlertUtils';
import type {Id} from '#/core/utils/values';
import {addressBook} from '#/platform/addressBook';
import type {AddressBookEntry} from '#/platform/addressBook/types';
import {dialogs} from '#/platform/dialogs';

import {Actions} from '../actions';
import type {Contact} from '../types';
import {findSimilar, isChanged, toPhoneEntry, updateEntry, type HeldEntry} from './phoneEntry';

type ContactsStore = Pick<Store<RootState>, 'getState' | 'dispatch'>;
export type SyncedContact = Contact & {contact_id: Id};

/** How the messages want it: they have no blank of their own behind the name. */
const nameOf = ({givenName, familyName}: AddressBookEntry) => `${givenName} ${familyName}`.trim() + ' ';

const linkedIdOf = (store: ContactsStore, {contact_id}: SyncedContact): string | undefined =>
  store.getState().contacts.storedIdsForSync[contact_id];

const add = async (store: ContactsStore, contact: SyncedContact, isCopy = false) => {
  const entry = toPhoneEntry(contact, isCopy);
  store.dispatch(Actions.storeIdsForSync(contact.contact_id, await addressBook.add(entry)));
  return entry;
};

const addAndTell = async (store: ContactsStore, contact: SyncedContact, isCopy = false) => {
  const name = nameOf(await add(store, contact, isCopy));
  await AlertUtils.alertNoteAsync(
    t('contacts.userProfile.syncMessages.createTitle'),
    t('contacts.userProfile.syncMessages.create', {name}),
  );
};

const updateAndTell = async (store: ContactsStore, contact: SyncedContact, entry: HeldEntry) => {
  const next = updateEntry(entry, contact);
  await addressBook.update(next);
  store.dispatch(Actions.storeIdsForSync(contact.contact_id, entry.id));
  if (!store.getState().contacts.showSyncAlerts) return;
  dialogs.alert(
    t('contacts.userProfile.syncMessages.title'),
    t('contacts.userProfile.syncMessages.update', {name: nameOf(next)}),
    [
      {text: t('common.ok')},
      {
        text: t('contacts.userProfile.syncAlertButtonHide'),
        onPress: () => store.dispatch(Actions.hideSyncAlerts()),
      },
    ],
  );
};

const askWhetherSame = (entry: AddressBookEntry) =>
  new Promise<'merge' | 'copy' | 'cancel'>((resolve) =>
    dialogs.alert(
      t('contacts.userProfile.syncAlert'),
      t('contacts.userProfile.syncAlertSub', {name: nameOf(entry).trim()}),
      [
        {text: t('contacts.userProfile.syncAlertButtonNew'), onPress: () => resolve('copy')},
        {text: t('contacts.userProfile.syncAlertButtonUpd'), onPress: () => resolve('merge')},
        {text: t('common.cancel'), style: 'cancel', onPress: () => resolve('cancel')},
      ],
    ),
  );

const askWhetherToAdd = () =>
  AlertUtils.alertQuestionAsync(
    t('contacts.userProfile.syncAlertNew'),
    t('contacts.userProfile.syncAlertNewSubtitle'),
    {no: t('common.cancel'), yes: t('common.ok')},
  );

/**
 * Puts the contact into the phone's address book, or brings its entry there up to date. An entry that only looks like
 * the contact is touched after a question. `isWanted`: the user has asked for the entry before, in the form that created
 * the contact.
 */
export const syncWithPhone = async (store: ContactsStore, contact: SyncedContact, isWanted = false): Promise<void> => {
  const entries = (await addressBook.getAll()) as HeldEntry[];
  if (!entries.length && !isWanted) return;
  const linkedId = linkedIdOf(store, contact);
  const linked = entries.find(({id}) => id === linkedId);
  if (linked) return updateAndTell(store, contact, linked);

  const similar = findSimilar(entries, contact);
  if (similar) {
    const answer = await askWhetherSame(similar);
    if (answer === 'merge') await updateAndTell(store, contact, similar);
    if (answer === 'copy') await addAndTell(store, contact, true);
  } else if (isWanted || (await askWhetherToAdd())) {
    await addAndTell(store, contact);
  }
};

/**
 * Keeps the linked entry current without a word. An entry that the phone has lost is made again, unless another one
 * looks like it: whether that is the same person only the user can tell, with the Sync button.
 */
export const refreshPhoneEntry = async (
  store: ContactsStore,
  contact: SyncedContact,
  before?: Contact,
): Promise<void> => {
  const linkedId = linkedIdOf(store, contact);
  if (!linkedId) return;
  const linked = (await addressBook.getById(linkedId)) as HeldEntry | null;
  if (linked) {
    const next = updateEntry(linked, contact, before);
    if (isChanged(linked, next)) await addressBook.update(next);
    return;
  }
  const entries = await addressBook.getAll();
  const isLikeAnother = findSimilar(entries, contact, (name) => name.trim());
  if (entries.length && !isLikeAnother) await add(store, contact);
};
