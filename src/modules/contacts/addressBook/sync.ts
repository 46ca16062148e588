import {call, put, select, take} from '#/core/store/effects';

import {t} from '#/core/i18n/t';
import {GlobalActionTypes} from '#/core/store/globalActions';
import {AlertUtils} from '#/core/utils/AlertUtils';
import type {Id} from '#/core/utils/values';
import {addressBook} from '#/platform/addressBook';
import type {AddressBookEntry} from '#/platform/addressBook/types';
import {dialogs} from '#/platform/dialogs';

import {Actions} from '../actions';
import {isProfile, Selectors} from '../slice';
import type {Profile} from '../types';
import {findSimilar, isChanged, toPhoneEntry, updateEntry, type HeldEntry} from './phoneEntry';

/** How the messages want it: they have no blank of their own behind the name. */
const nameOf = ({givenName, familyName}: AddressBookEntry) => `${givenName} ${familyName}`.trim() + ' ';

function* linkedIdOf({contact_id}: Profile) {
  return (yield* select()).contacts.storedIdsForSync[contact_id];
}

function* add(contact: Profile, isCopy = false) {
  const entry = toPhoneEntry(contact, isCopy);
  yield* put(Actions.storeIdsForSync(contact.contact_id, yield* call(() => addressBook.add(entry))));
  return entry;
}

function* addAndTell(contact: Profile, isCopy = false) {
  const name = nameOf(yield* add(contact, isCopy));
  yield* call(
    AlertUtils.alertNoteAsync,
    t('contacts.userProfile.syncMessages.createTitle'),
    t('contacts.userProfile.syncMessages.create', {name}),
  );
}

function* updateAndTell(contact: Profile, entry: HeldEntry) {
  const next = updateEntry(entry, contact);
  yield* call(() => addressBook.update(next));
  yield* put(Actions.storeIdsForSync(contact.contact_id, entry.id));
  if (!(yield* select()).contacts.showSyncAlerts) return;
  const hasHadEnough = yield* call(
    AlertUtils.alertQuestionAsync,
    t('contacts.userProfile.syncMessages.title'),
    t('contacts.userProfile.syncMessages.update', {name: nameOf(next)}),
    {no: t('common.ok'), yes: t('contacts.userProfile.syncAlertButtonHide')},
  );
  if (hasHadEnough) yield* put(Actions.hideSyncAlerts());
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

/** The profile, as soon as the site has told it. The page of a new contact may have been left by then. */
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
 * Puts the contact into the phone's address book, or brings its entry there up to date. An entry that only looks like
 * the contact is touched after a question. `isWanted`: the user has asked for the entry before, in the form that created
 * the contact.
 */
export function* syncWithPhone({contactId, isWanted}: ReturnType<typeof Actions.syncWithPhone>) {
  const contact = yield* profileOf(contactId);
  const entries = (yield* call(addressBook.getAll)) as HeldEntry[];
  if (!entries.length && !isWanted) return;
  const linkedId = yield* linkedIdOf(contact);
  const linked = entries.find(({id}) => id === linkedId);
  if (linked) return yield* updateAndTell(contact, linked);

  const similar = findSimilar(entries, contact);
  if (similar) {
    const answer = yield* call(askWhetherSame, similar);
    if (answer === 'merge') yield* updateAndTell(contact, similar);
    if (answer === 'copy') yield* addAndTell(contact, true);
  } else if (isWanted || (yield* call(askWhetherToAdd))) {
    yield* addAndTell(contact);
  }
}

/**
 * Keeps the linked entry current without a word. An entry that the phone has lost is made again, unless another one
 * looks like it: whether that is the same person only the user can tell, with the Sync button.
 */
export function* refreshPhoneEntry({contact, before}: ReturnType<typeof Actions.refreshPhoneEntry>) {
  const linkedId = yield* linkedIdOf(contact);
  if (!linkedId || (yield* call(addressBook.getPermission)) !== 'granted') return;
  const linked = (yield* call(() => addressBook.getById(linkedId))) as HeldEntry | null;
  if (linked) {
    const next = updateEntry(linked, contact, before);
    if (isChanged(linked, next)) yield* call(() => addressBook.update(next));
    return;
  }
  const entries = yield* call(addressBook.getAll);
  const isLikeAnother = findSimilar(entries, contact, (name) => name.trim());
  if (entries.length && !isLikeAnother) yield* add(contact);
}
