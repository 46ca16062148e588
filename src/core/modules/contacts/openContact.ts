import {NavigationService} from '#/core/navigation/NavigationService';
import type {PageId} from '#/core/navigation/types';
import {getContactType} from '#/core/utils/quillery/contacts';
import type {Id} from '#/core/utils/values';

/** Pushes a contact's page: a person's profile, or the page of an organisation or household. */
export const openContact = (componentId: PageId, contactId: Id, contact?: {contact_type?: string}) => {
  const isPerson = getContactType(contact) === 'individual';
  void NavigationService.pushScreen(componentId, isPerson ? 'contacts.UserProfile' : 'contacts.Organization', {
    passProps: isPerson ? {contactId} : {organizationId: contactId},
  });
};
