import {useEffect, useEffectEvent, useRef, useState} from 'react';
import {useDispatch} from 'react-redux';

import {t, type MessageKey} from '#/core/i18n/t';
import {useScreenAppear, useScreenVisible} from '#/core/navigation/hooks';
import {leavePage} from '#/core/navigation/leavePage';
import type {ScreenProps} from '#/core/navigation/types';
import {useAppSelector} from '#/core/store/useAppSelector';
import {useTransition} from '#/core/utils/useTransition';
import {sameId, type Id} from '#/core/utils/values';
import {Actions as CustomFieldsActions} from '#/modules/customFields/actions';
import {dialogs} from '#/platform/dialogs';

import {requestKeys} from '../actions';
import type {SyncedContact} from '../addressBook/sync';
import {Selectors} from '../slice';
import type {Contact} from '../types';

/** Lists bring names and pictures only; the site's answer to a profile request has everything. */
export const isProfile = (contact?: Contact): contact is SyncedContact => Boolean(contact?.websites);

type ContactPageOptions = ScreenProps & {
  contactId: Id;
  /** Asks for the profile. */
  read: () => void;
  /** What the contact is called when it can't be deleted. */
  entity: (contact?: Contact) => MessageKey;
  /** The server's type, where the record doesn't decide. */
  contactType?: string;
};

/** What the pages of a person and of an organisation have in common: reading the contact, and leaving a deleted one. */
export const useContactPage = (options: ContactPageOptions) => {
  const {componentId, isModal, contactId, read, entity} = options;
  const dispatch = useDispatch();
  const isVisible = useScreenVisible(componentId);

  const held = useAppSelector(Selectors.contact(contactId));
  // A contact that has just been deleted stands until its page has gone.
  const [contact, setContact] = useState(held);
  if (held && held !== contact) setContact(held);

  const isFetching = useAppSelector(({contacts}) => sameId(contacts.inProgressForId, contactId));
  const [wasRead, setWasRead] = useState(isFetching);
  if (isFetching && !wasRead) setWasRead(true);
  const [isRefreshing, setIsRefreshing] = useState(false);
  if (isRefreshing && !isFetching) setIsRefreshing(false);

  const isOutdated = useRef(true);
  useScreenAppear(componentId, () => {
    // Another profile, opened on top, may have ended the reading of this one.
    if (isOutdated.current || (!isFetching && !isProfile(contact))) read();
    isOutdated.current = false;
  });

  const contactType = options.contactType ?? contact?.contact_type;
  const readCustomFields = useEffectEvent(() => {
    if (contactType) dispatch(CustomFieldsActions.getCustomFieldsByEntityId(contactId, contactType));
  });
  const isKnown = Boolean(contact?.contact_type);
  useEffect(() => {
    if (isKnown) readCustomFields();
  }, [isKnown]);

  const deletion = requestKeys.deleteItem('Contact', contactId);
  const deletionStatus = useAppSelector(({global}) => global.requestStatus[deletion]);
  const isGone = !held && Boolean(contact) && deletionStatus === 'success';
  useEffect(() => {
    // Further down there may be a second page of the same contact: it closes when its turn comes.
    if (!isGone || !isVisible) return;
    leavePage({componentId, isModal});
  }, [isGone, isVisible, isModal, componentId]);

  useTransition(
    ({global}) => global.requestError[deletion],
    (error, before) => {
      if (!error || before || !isVisible) return;
      const message = t('contacts.editInfo.errors.deleteError', {entity: t(entity(contact))});
      dialogs.alert(t('common.error'), message);
    },
  );

  const isLoading = isFetching || !wasRead;
  return {
    contact,
    isLoading,
    /** Nothing more is coming: what the record doesn't tell, it doesn't have. */
    isSettled: !isLoading || isProfile(contact),
    isDeleting: deletionStatus === 'inprogress',
    isRefreshing,
    /** For the network bar. A covered page waits: its reading would end that of the page above it. */
    onConnectionAvailable: () => {
      if (isVisible) read();
      else isOutdated.current = true;
    },
    refresh: () => {
      if (isFetching) return;
      setIsRefreshing(true);
      read();
    },
  };
};
