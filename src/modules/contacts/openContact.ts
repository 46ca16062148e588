import {NavigationService} from '#/core/navigation/NavigationService';
import type {PageId} from '#/core/navigation/types';
import {QuilleryUtils} from '#/core/utils/QuilleryUtils';
import type {Id} from '#/core/utils/values';

import {Actions} from './actions';

/** A contact's page, and what it is opened with: a person's profile, or that of an organisation or household. */
export const pageOf = (contactId: Id, contact?: {contact_type?: string}) =>
  QuilleryUtils.getContactType(contact) === 'individual'
    ? {screen: 'contacts.UserProfile', passProps: {contactId}}
    : {screen: 'contacts.Organization', passProps: {organizationId: contactId}};

/** Reads what that page shows. */
export const readingOf = (contactId: Id, contact?: {contact_type?: string}) =>
  QuilleryUtils.getContactType(contact) === 'individual'
    ? Actions.fetchUserData(contactId)
    : Actions.fetchOrganizationData(contactId);

const FORMS = {
  individual: 'contacts.EditIndividual',
  household: 'contacts.EditHousehold',
  organization: 'contacts.EditOrganization',
} as const;

/** Opens the form that fits the contact. One whose type isn't known yet has none: another kind's form would change it. */
export const openContactForm = (contactId: Id, contact: {contact_type?: string}) => {
  if (!contact.contact_type) return;
  void NavigationService.showModal(FORMS[QuilleryUtils.getContactType(contact)], {passProps: {contactId}});
};

/** Pushes a contact's page. */
export const openContact = (componentId: PageId, contactId: Id, contact?: {contact_type?: string}) => {
  const {screen, passProps} = pageOf(contactId, contact);
  void NavigationService.pushScreen(componentId, screen, {passProps});
};

/** Shows a contact's page above everything, for a list that nobody should lose their place in. */
export const showContact = (contactId: Id, contact?: {contact_type?: string}) => {
  const {screen, passProps} = pageOf(contactId, contact);
  void NavigationService.showModal(screen, {passProps});
};
