import {notBuilt} from '#/core/modules/unbuiltModule';
import type {FeatureModule} from '#/core/store/FeatureModule';

import {Actions} from './actions';
import {contactsConfig} from './config';
import {reducer} from './slice';
import {createSaga} from './worker';

export {Actions, ActionTypes, requestKeys} from './actions';
export {EMPTY_FILTER, Selectors} from './slice';
export {SharedSagas} from './worker';

const contacts: FeatureModule = {
  key: 'contacts',
  reducer,
  Actions,
  createSaga,
  config: contactsConfig,
  screens: {
    filter: notBuilt('contacts.filter.title'),
    organization: notBuilt('contacts.organization.title'),
    userProfile: notBuilt('contacts.userProfile.title'),
    contactList: notBuilt('contacts.organization.participantsTitle'),
    contacts: notBuilt('contacts.contactsScreen.screenTitle'),
    phoneDetails: notBuilt(null),
    emailDetails: notBuilt(null),
    websiteDetails: notBuilt(null),
    addressDetails: notBuilt(null),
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
