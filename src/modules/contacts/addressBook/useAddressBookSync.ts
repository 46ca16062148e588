import {useEffect, useEffectEvent, useRef} from 'react';
import {useDispatch} from 'react-redux';

import {useFirstAppear} from '#/core/navigation/hooks';
import {useOwnRequest} from '#/core/store/useOwnRequest';
import type {Id} from '#/core/utils/values';
import {addressBook} from '#/platform/addressBook';

import {Actions} from '../actions';
import {askForAddressBook} from '../askForSettings';
import type {Profile} from '../types';

type SyncOptions = {
  contactId: Id;
  /** The profile as it is held … */
  contact?: Profile;
  /** … and whether the site is just being asked for it. */
  isReading: boolean;
  /** Keep the linked entry current while the page stands. */
  isKept?: boolean;
  /** The user has already asked for the entry, when creating the contact. */
  isWanted?: boolean;
};

/** The contact's copy in the phone's address book. Gives what the Sync button does. */
export const useAddressBookSync = ({contactId, contact, isReading, isKept, isWanted}: SyncOptions) => {
  const dispatch = useDispatch();
  const {run} = useOwnRequest();
  /** What the phone's entry was made from, as far as that is known: numbers that have gone since go there too. */
  const written = useRef(contact);

  useFirstAppear(() => {
    if (isWanted) dispatch(Actions.syncWithPhone(contactId, true));
  });
  const keepCurrent = useEffectEvent(() => {
    if (!isKept || !contact || isReading) return;
    dispatch(Actions.refreshPhoneEntry(contact, written.current));
    written.current = contact;
  });
  useEffect(() => keepCurrent(), [contact, isReading]);

  return async () => {
    if (!contact || isReading) return;
    if ((await addressBook.requestPermission()) !== 'granted') return askForAddressBook();
    run(Actions.syncWithPhone(contactId, isWanted), undefined, {onFailure: () => {}});
  };
};
