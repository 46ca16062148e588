import type {MessageKey} from '#/core/i18n/t';
import type {ScreenTable} from '#/core/navigation/types';
import type {FeatureModule} from '#/core/store/FeatureModule';
import {titled} from '#/modules/titled';

import {Actions} from './actions';
import {contactsConfig} from './config';
import {reducer} from './slice';
import {createSaga} from './worker';

export {Actions, ActionTypes} from './actions';
export {openContact, showContact} from './openContact';
export {EMPTY_FILTER, Selectors} from './slice';
export {getSortOptionsByContactType} from './sortOptions';
export {SharedSagas} from './worker';

/** A form that is opened with an id changes that item, otherwise it adds one. */
const formTitle = (idName: string, adding: MessageKey, changing: MessageKey) => (props: Record<string, unknown>) =>
  titled(props[idName] ? changing : adding)();
const contactForm = formTitle(
  'contactId',
  'contacts.editContact.screenTitleCreate',
  'contacts.editContact.screenTitleEdit',
);

/** All users who can log in have it. Which contacts they may see besides their own, only the site knows. */
const extensionPermission = 'contact.view.my';

const screens = {
  filter: {load: () => import('./screens/Filter'), options: titled('contacts.filter.title')},
  organization: {
    load: () => import('./screens/Organization'),
    options: titled('contacts.organization.title'),
    extensionPermission,
  },
  userProfile: {
    load: () => import('./screens/UserProfile'),
    options: titled('contacts.userProfile.title'),
    extensionPermission,
  },
  contactList: {
    load: () => import('./screens/ContactList'),
    options: titled('contacts.organization.participantsTitle'),
  },
  contacts: {
    load: () => import('./screens/Contacts'),
    extensionPermission,
    leadsTo: ['contacts.UserProfile', 'contacts.Organization', 'search.SearchModal'],
  },
  phoneDetails: {load: () => import('./screens/PhoneDetails'), options: titled('userBioScreenTitle.phone')},
  emailDetails: {load: () => import('./screens/EmailDetails'), options: titled('userBioScreenTitle.email')},
  websiteDetails: {load: () => import('./screens/WebsiteDetails'), options: titled('userBioScreenTitle.website')},
  addressDetails: {load: () => import('./screens/AddressDetails'), options: titled('userBioScreenTitle.address')},
  editIndividual: {load: () => import('./screens/EditIndividual'), options: contactForm},
  editOrganization: {load: () => import('./screens/EditOrganization'), options: contactForm},
  editHousehold: {load: () => import('./screens/EditHousehold'), options: contactForm},
  editEmailScreen: {
    load: () => import('./screens/EditEmailScreen'),
    options: formTitle('emailId', 'contacts.editInfo.addEmail', 'contacts.editInfo.editEmailTitle'),
  },
  editPhoneScreen: {
    load: () => import('./screens/EditPhoneScreen'),
    options: formTitle('phoneId', 'contacts.editInfo.addPhone', 'contacts.editInfo.editPhoneTitle'),
  },
  editWebsiteScreen: {
    load: () => import('./screens/EditWebsiteScreen'),
    options: formTitle('websiteId', 'contacts.editInfo.addWebsite', 'contacts.editInfo.editWebsiteTitle'),
  },
  editAddressScreen: {
    load: () => import('./screens/EditAddressScreen'),
    options: formTitle('addressId', 'contacts.editInfo.addAddress', 'contacts.editInfo.editAddressTitle'),
  },
  addGroupsScreen: {
    load: () => import('./screens/AddGroupsScreen'),
    options: titled('contacts.filter.modalTitle.groups'),
  },
  addTagsScreen: {load: () => import('./screens/AddTagsScreen'), options: titled('contacts.filter.modalTitle.tags')},
} satisfies ScreenTable;

const contacts = {
  key: 'contacts',
  reducer,
  Actions,
  createSaga,
  config: contactsConfig,
  screens,
} satisfies FeatureModule;

export default contacts;
