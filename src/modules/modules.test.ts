import type {Action} from 'redux';

import {GlobalActionTypes} from '#/core/store/globalActions';
import {startTestStore} from '#/testing/startTestStore';

import {storeModules} from '.';

type LoadingActions = {loadSuccess: (data: object) => Action};

/** Installed apps have stored data under these keys, so they must not change. */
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

test("modules store their changes in the background, and a reset deletes all but a visitor's own data", async () => {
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
