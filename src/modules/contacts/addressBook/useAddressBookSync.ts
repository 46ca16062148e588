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
  /** The profile, if it has been fetched. */
  contact?: Profile;
  /** Whether the profile is being fetched. */
  isFetching: boolean;
  /** Keep the linked entry up to date while the page is open. */
  isKept?: boolean;
  /** The user has already asked for the entry, when creating the contact. */
  isWanted?: boolean;
};

/** Syncs the contact with the phone's address book. Returns the callback of the Sync button. */
export const useAddressBookSync = ({contactId, contact, isFetching, isKept, isWanted}: SyncOptions) => {
  const dispatch = useDispatch();
  const {run} = useOwnRequest();
  /** What the phone's entry was made from, if known, to remove numbers that were deleted since. */
  const written = useRef(contact);

  useFirstAppear(() => {
    if (isWanted) dispatch(Actions.syncWithPhone(contactId, true));
  });
  const keepCurrent = useEffectEvent(() => {
    if (!isKept || !contact || isFetching) return;
    dispatch(Actions.refreshPhoneEntry(contact, written.current));
    written.current = contact;
  });
  useEffect(() => keepCurrent(), [contact, isFetching]);

  return async () => {
    if (!contact || isFetching) return;
    if ((await addressBook.requestPermission()) !== 'granted') return askForAddressBook();
    run(Actions.syncWithPhone(contactId, isWanted), undefined, {onFailure: () => {}});
  };
};
