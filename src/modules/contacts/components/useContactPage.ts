import {useEffect, useState} from 'react';
import {useDispatch} from 'react-redux';

import {t, type MessageKey} from '#/core/i18n/t';
import type {ScreenProps} from '#/core/navigation/types';
import type {TrackedAction} from '#/core/store/requestActions';
import {useAppSelector} from '#/core/store/useAppSelector';
import {useHasLost, useRequestStatus} from '#/core/store/useRequestStatus';
import type {Id} from '#/core/utils/values';
import {Actions as CustomFieldsActions} from '#/modules/customFields/actions';
import {useRecord} from '#/ui-kit/record/useRecord';

import {Actions} from '../actions';
import {isProfile, Selectors} from '../slice';
import type {Contact} from '../types';

type ContactPageOptions = ScreenProps & {
  contactId: Id;
  /** The request for the profile. */
  read: () => TrackedAction;
  readMore?: () => void;
  /** What the contact is called in the message for a failed deletion. */
  entity: (contact?: Contact) => MessageKey;
};

/** Shared logic of the pages of people, organisations and households. */
export const useContactPage = ({contactId, entity, ...options}: ContactPageOptions) => {
  const dispatch = useDispatch();
  const stored = useAppSelector(Selectors.contact(contactId));
  const [fetchCount, setFetchCount] = useState(0);
  const page = useRecord({
    ...options,
    stored,
    readMore: () => {
      options.readMore?.();
      setFetchCount((count) => count + 1);
    },
    remove: () => Actions.requestDeleteItemByEntity({contactId, entity: 'Contact', id: contactId}),
    removeFailure: () => t('contacts.editInfo.errors.deleteError', {entity: t(entity(stored))}),
  });
  const {record: contact, isFetching} = page;

  // Fetched each time the profile is, so that Retry includes them, but not before the contact's type is known.
  const contactType = contact?.contact_type;
  useEffect(() => {
    if (fetchCount && contactType) dispatch(CustomFieldsActions.getCustomFieldsByEntityId(contactId, contactType));
  }, [dispatch, fetchCount, contactId, contactType]);

  const fieldsRequest = CustomFieldsActions.getCustomFieldsByEntityId(contactId, contactType ?? '');
  const fieldsStatus = useRequestStatus(fieldsRequest);
  const hasLostFields = useHasLost(fieldsRequest);

  return {
    ...page,
    // Without them, the contact seems to have no custom fields.
    hasFailed: page.hasFailed || hasLostFields,
    /** True while the profile is being fetched and only the fields of a list's row are known. */
    isProfilePending: isFetching && !isProfile(contact),
    isFetchingFields: fieldsStatus === 'inprogress',
    /** True until it's known whether the contact has custom fields. */
    areFieldsPending: fieldsStatus ? fieldsStatus === 'inprogress' : isFetching || Boolean(contactType),
  };
};

export type ContactPage = ReturnType<typeof useContactPage>;
