import {t} from '#/core/i18n/t';
import {call, put, select, take} from '#/core/store/effects';
import {GlobalActionTypes} from '#/core/store/globalActions';
import {AlertUtils} from '#/core/utils/AlertUtils';
import type {Id} from '#/core/utils/values';
import {addressBook} from '#/platform/addressBook';
import type {AddressBookEntry} from '#/platform/addressBook/types';
import {dialogs} from '#/platform/dialogs';

import {Actions} from '../actions';
import {isProfile, Selectors} from '../slice';
import type {Profile} from '../types';
import {findSimilar, isChanged, toPhoneEntry, updateEntry, type StoredEntry} from './phoneEntry';

/** With a space at the end, as the messages have none after the name. */
const nameOf = ({givenName, familyName}: AddressBookEntry) => `${givenName} ${familyName}`.trim() + ' ';

function* linkedIdOf({contact_id}: Profile) {
  return (yield* select()).contacts.storedIdsForSync[contact_id];
}

function* add(contact: Profile, isCopy = false) {
  const entry = toPhoneEntry(contact, isCopy);
  yield* put(Actions.storeIdsForSync(contact.contact_id, yield* call(() => addressBook.add(entry))));
  return entry;
}

function* addWithAlert(contact: Profile, isCopy = false) {
  const name = nameOf(yield* add(contact, isCopy));
  yield* call(
    AlertUtils.alertNoteAsync,
    t('contacts.userProfile.syncMessages.createTitle'),
    t('contacts.userProfile.syncMessages.create', {name}),
  );
}

function* updateWithAlert(contact: Profile, entry: StoredEntry) {
  const next = updateEntry(entry, contact);
  yield* call(() => addressBook.update(next));
  yield* put(Actions.storeIdsForSync(contact.contact_id, entry.id));
  if (!(yield* select()).contacts.showSyncAlerts) return;
  const hidesAlerts = yield* call(
    AlertUtils.alertQuestionAsync,
    t('contacts.userProfile.syncMessages.title'),
    t('contacts.userProfile.syncMessages.update', {name: nameOf(next)}),
    {no: t('common.ok'), yes: t('contacts.userProfile.syncAlertButtonHide')},
  );
  if (hidesAlerts) yield* put(Actions.hideSyncAlerts());
}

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

/** Waits for the contact's profile, even if the page of a new contact has been closed meanwhile. */
function* profileOf(contactId: Id) {
  while (true) {
    const contact = yield* select(Selectors.contact(contactId));
    if (isProfile(contact)) return contact;
    const {ON_CONNECTION_TYPE} = GlobalActionTypes;
    const {type} = yield* take([Actions.fetchUserSuccess.type, ON_CONNECTION_TYPE]);
    if (type === ON_CONNECTION_TYPE) yield* put(Actions.fetchUserData(contactId));
  }
}

/**
 * Adds the contact to the phone's address book, or updates its entry. Asks first if another entry only looks like the
 * contact. `isWanted`: the user has already asked for the entry, in the form that created the contact.
 */
export function* syncWithPhone({contactId, isWanted}: ReturnType<typeof Actions.syncWithPhone>) {
  const contact = yield* profileOf(contactId);
  const entries = (yield* call(addressBook.getAll)) as StoredEntry[];
  if (!entries.length && !isWanted) return;
  const linkedId = yield* linkedIdOf(contact);
  const linked = entries.find(({id}) => id === linkedId);
  if (linked) return yield* updateWithAlert(contact, linked);

  const similar = findSimilar(entries, contact);
  if (similar) {
    const answer = yield* call(askWhetherSame, similar);
    if (answer === 'merge') yield* updateWithAlert(contact, similar);
    if (answer === 'copy') yield* addWithAlert(contact, true);
  } else if (isWanted || (yield* call(askWhetherToAdd))) {
    yield* addWithAlert(contact);
  }
}

/**
 * Updates the linked entry without a message. If it was deleted on the phone, it's created again, unless another entry
 * looks like the contact: whether that is the same person, only the user can tell, with the Sync button.
 */
export function* refreshPhoneEntry({contact, before}: ReturnType<typeof Actions.refreshPhoneEntry>) {
  const linkedId = yield* linkedIdOf(contact);
  if (!linkedId || (yield* call(addressBook.getPermission)) !== 'granted') return;
  const linked = (yield* call(() => addressBook.getById(linkedId))) as StoredEntry | null;
  if (linked) {
    const next = updateEntry(linked, contact, before);
    if (isChanged(linked, next)) yield* call(() => addressBook.update(next));
    return;
  }
  const entries = yield* call(addressBook.getAll);
  const isLikeAnother = findSimilar(entries, contact, (name) => name.trim());
  if (entries.length && !isLikeAnother) yield* add(contact);
}
