import {t} from '#/core/i18n/t';
import {notBuilt} from '#/core/modules/unbuiltModule';
import type {FeatureModule} from '#/core/store/FeatureModule';

import {Actions} from './actions';
import {contactsConfig} from './config';
import {reducer} from './slice';
import {createSaga} from './worker';

export {Actions, ActionTypes, requestKeys} from './actions';
export {openContact} from './openContact';
export {EMPTY_FILTER, Selectors} from './slice';
export {getSortOptionsByContactType} from './sortOptions';
export {SharedSagas} from './worker';

const contacts: FeatureModule = {
  key: 'contacts',
  reducer,
  Actions,
  createSaga,
  config: contactsConfig,
  screens: {
    filter: notBuilt('contacts.filter.title'),
    organization: {
      load: () => import('./screens/Organization'),
      options: () => ({topBar: {title: {text: t('contacts.organization.title')}}}),
    },
    userProfile: {
      load: () => import('./screens/UserProfile'),
      options: () => ({topBar: {title: {text: t('contacts.userProfile.title')}}}),
    },
    contactList: {
      load: () => import('./screens/ContactList'),
      options: () => ({topBar: {title: {text: t('contacts.organization.participantsTitle')}}}),
    },
    contacts: {load: () => import('./screens/Contacts')},
    phoneDetails: {
      load: () => import('./screens/PhoneDetails'),
      options: () => ({topBar: {title: {text: t('userBioScreenTitle.phone')}}}),
    },
    emailDetails: {
      load: () => import('./screens/EmailDetails'),
      options: () => ({topBar: {title: {text: t('userBioScreenTitle.email')}}}),
    },
    websiteDetails: {
      load: () => import('./screens/WebsiteDetails'),
      options: () => ({topBar: {title: {text: t('userBioScreenTitle.website')}}}),
    },
    addressDetails: {
      load: () => import('./screens/AddressDetails'),
      options: () => ({topBar: {title: {text: t('userBioScreenTitle.address')}}}),
    },
    editIndividual: notBuilt('contacts.editContact.screenTitleEdit'),
    editOrganization: notBuilt('contacts.editContact.screenTitleEdit'),
    editHousehold: notBuilt('contacts.editContact.screenTitleEdit'),
    editEmailScreen: notBuilt(null),
    editPhoneScreen: notBuilt(null),
    editWebsiteScreen: notBuilt(null),
    editAddressScreen: notBuilt(null),
    addGroupsScreen: notBuilt(null),
    addTagsScreen: notBuilt(null),
  },
};

export default contacts;
