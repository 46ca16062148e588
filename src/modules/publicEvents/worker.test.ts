/*
 * Runs the module in a test store and follows the flag for read tips through saving, a logout that
 * clears the stored entry, and a restart from what was stored.
 */
import {GlobalActionTypes} from '#/core/store/globalActions';
import {startTestStore} from '#/testing/startTestStore';

import {Actions} from './actions';

import publicEvents from '.';

const KEY = 'public-events-data';

beforeEach(() => void jest.spyOn(console, 'log').mockImplementation());

test('tips that were read are never shown again, even after a logout', async () => {
  const {dispatch, entries, until} = await startTestStore({modules: [publicEvents]});
  dispatch(Actions.setHideEventTips());
  await until(() => entries.has(KEY));

  // The logout removes the stored entry but leaves the flag in the state, so going to the
  // background can write it again.
  dispatch({type: GlobalActionTypes.RESET});
  await until(() => !entries.has(KEY));
  dispatch({type: GlobalActionTypes.ON_APP_BG});
  await until(() => entries.has(KEY));

  const restarted = await startTestStore({modules: [publicEvents], stored: Object.fromEntries(entries)});
  expect(restarted.getState().publicEvents.showEventTips).toBe(false);
});
