import {legacy_createStore} from 'redux';

const state = {
  global: {
    connectionType: 'wifi',
    permission: {contact: {edit: {my: '1', all: '1'}, view: {all: '1'}}},
    system: {ext_version: '6.0', cms: 'WordPress'},
    serverTimeZoneUTCOffset: 2,
  },
  auth: {userId: '7'},
  contacts: {dataById: {7: {contact_id: '7', display_name: 'Ada Lindqvist', image_URL: ''}}},
};

/** A store with a logged-in user, for components that read the app's state. Actions don't change it. */
export const sampleStore = (changes: Record<string, object> = {}) => legacy_createStore(() => ({...state, ...changes}));
