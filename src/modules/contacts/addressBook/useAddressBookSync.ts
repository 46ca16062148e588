import {useEffect, useEffectEvent, useRef, useState} from 'react';
import {useStore} from 'react-redux';

import type {RootState} from '#/core/store/RootState';
import {describeError} from '#/core/utils/describeError';
import {addressBook} from '#/platform/addressBook';

import {askForAddressBook} from '../askForSettings';
import {refreshPhoneEntry, syncWithPhone, type SyncedContact} from './sync';

type SyncOptions = {
  /** The profile as it is held … */
  contact?: SyncedContact;
  /** … and whether the site is just being asked for it. */
  isReading: boolean;
  /** Keep the linked entry current while the page stands. */
  isKept?: boolean;
  /** The user has already asked for the entry, when creating the contact. */
  isWanted?: boolean;
};

/** The contact's copy in the phone's address book. Gives what the Sync button does. */
export const useAddressBookSync = ({contact, isReading, isKept = false, isWanted = false}: SyncOptions) => {
  const store = useStore<RootState>();
  const [isPermitted, setIsPermitted] = useState(false);
  const running = useRef<Promise<void>>(undefined);
  const isAsking = useRef(false);
  /** What the phone's entry was made from, as far as that is known: numbers that have gone since go there too. */
  const written = useRef(contact);
  const wasAdded = useRef(false);

  useEffect(() => {
    addressBook.getPermission().then(
      (permission) => setIsPermitted(permission === 'granted'),
      (error) => console.warn(`ADDRESS BOOK PERMISSION ERROR: ${describeError(error)}`),
    );
  }, []);

  /** One after the other: each has to see the entry that the last one has left. */
  const run = (steps: () => Promise<void>) => {
    const next = Promise.resolve(running.current)
      .then(steps)
      .catch((error) => console.warn(`ADDRESS BOOK ERROR: ${describeError(error)}`));
    running.current = next;
    return next;
  };

  const sync = async (synced: SyncedContact) => {
    if (isAsking.current) return;
    isAsking.current = true;
    await run(() => syncWithPhone(store, synced, isWanted));
    isAsking.current = false;
  };

  const keepCurrent = useEffectEvent(() => {
    if (!contact || isReading || !isPermitted) return;
    const before = written.current;
    written.current = contact;
    if (isKept) {
      void run(() => refreshPhoneEntry(store, contact, before));
    } else if (isWanted && !wasAdded.current) {
      wasAdded.current = true;
      if (!(contact.contact_id in store.getState().contacts.storedIdsForSync)) void sync(contact);
    }
  });
  useEffect(() => keepCurrent(), [contact, isReading, isPermitted]);

  return async () => {
    if (!contact || isReading) return;
    if ((await addressBook.requestPermission()) !== 'granted') return askForAddressBook();
    wasAdded.current = true;
    setIsPermitted(true);
    await sync(contact);
  };
};
