import type {DemoSite} from '../demo-site/server';
import {connect} from '../demo-site/testClient';
import {AppConfig} from '../src/core/config/AppConfig';
import {buildSettings} from '../src/core/config/buildSettings';
import {setupConfig} from '../src/core/config/setupConfig';
import {stringifyInPieces} from '../src/core/store/jsonInPieces';
import {Actions} from '../src/modules/contacts/actions';
import {contactsConfig} from '../src/modules/contacts/config';
import {INITIAL_STATE, reducer} from '../src/modules/contacts/slice';
import type {Contact} from '../src/modules/contacts/types';
import {cipher} from '../src/platform/cipher/index.web';

/** Returns a slice in the form in which the app stores it. */
export const asStored = async (state: object): Promise<string> =>
  cipher.encrypt(await stringifyInPieces(state), buildSettings.storagePassphrase);

/** The contacts slice as the app stores it after its user has scrolled through the first `count` contacts of a site. */
export const makeSavedContacts = async (site: DemoSite, count: number): Promise<string> => {
  setupConfig({modules: {contacts: contactsConfig}});
  const {values} = await connect(site).get('Contact', {
    return: AppConfig.contacts.shareable.apiFields.join(','),
    options: {limit: count, sort: 'display_name ASC'},
  });
  const state = reducer(INITIAL_STATE, Actions.fetchContactsListSuccess(values as Contact[], true));
  return asStored(state);
};
