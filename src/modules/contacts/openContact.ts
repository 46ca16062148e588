import {NavigationService} from '#/core/navigation/NavigationService';
import type {PageId} from '#/core/navigation/types';
import {QuilleryUtils} from '#/core/utils/QuilleryUtils';
import type {Id} from '#/core/utils/values';

import {Actions} from './actions';

/** The page for a contact of this type, with its properties. */
export const pageOf = (contactId: Id, contact?: {contact_type?: string}) =>
  QuilleryUtils.getContactType(contact) === 'individual'
    ? {screen: 'contacts.UserProfile', passProps: {contactId}}
    : {screen: 'contacts.Organization', passProps: {organizationId: contactId}};

/** The request for the data of that page. */
export const profileRequest = (contactId: Id, contact?: {contact_type?: string}) =>
  QuilleryUtils.getContactType(contact) === 'individual'
    ? Actions.fetchUserData(contactId)
    : Actions.fetchOrganizationData(contactId);

const FORMS = {
  individual: 'contacts.EditIndividual',
  household: 'contacts.EditHousehold',
  organization: 'contacts.EditOrganization',
} as const;

/** Opens the form for the contact's type. Does nothing if that is unknown, as another type's form would change it. */
export const openContactForm = (contactId: Id, contact: {contact_type?: string}) => {
  if (!contact.contact_type) return;
  void NavigationService.showModal(FORMS[QuilleryUtils.getContactType(contact)], {passProps: {contactId}});
};

/** Pushes a contact's page. */
export const openContact = (componentId: PageId, contactId: Id, contact?: {contact_type?: string}) => {
  const {screen, passProps} = pageOf(contactId, contact);
  void NavigationService.pushScreen(componentId, screen, {passProps});
};

/** Opens a contact's page as a modal, so that users keep their place in a list. */
export const showContact = (contactId: Id, contact?: {contact_type?: string}) => {
  const {screen, passProps} = pageOf(contactId, contact);
  void NavigationService.showModal(screen, {passProps});
};
