import type {Action} from 'redux';

import {GlobalActionTypes} from '#/core/store/globalActions';
import {startTestStore} from '#/core/store/testStore';

import {storeModules} from '.';

type LoadingActions = {loadSuccess: (data: object) => Action};

/** Installed apps hold their data under these names. */
const STORAGE_KEYS = [
  'activities-data',
  'calendar-data',
  'cases-data',
  'comments-data',
  'contacts-data',
  'contributions-data',
  'custom-fields',
  'donations-data',
  'events-data',
  'global-data',
  'groups-data',
  'memberships-data',
  'more-data',
  'notes-data',
  'petitions-data',
  'pin-code-data',
  'public-donations-data',
  'public-events-data',
  'public-petition-data',
  'relationships-data',
  'search-data',
  'surveys-data',
  'tags',
];

test('every module but the login saves in the background what has changed; a reset deletes all but what a visitor owns', async () => {
  jest.spyOn(console, 'log').mockImplementation();
  const kept = {myPublicEvents: {5: {}}, enableNotifications: 'on'};
  const {dispatch, until, entries} = await startTestStore({modules: storeModules, stored: kept});

  for (const {Actions} of storeModules) dispatch((Actions as LoadingActions).loadSuccess({isChanged: true}));
  dispatch({type: GlobalActionTypes.ON_APP_LEFT});
  dispatch({type: GlobalActionTypes.ON_APP_BG});
  await until(() => entries.size === STORAGE_KEYS.length + 2);
  expect([...entries.keys()].sort()).toEqual([...STORAGE_KEYS, ...Object.keys(kept)].sort());

  dispatch({type: GlobalActionTypes.RESET});
  await until(() => entries.size === 2);
  expect(Object.fromEntries(entries)).toEqual(kept);
});
