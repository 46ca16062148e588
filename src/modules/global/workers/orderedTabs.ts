import {NavigationService} from '#/core/navigation/NavigationService';
import {call, delay, fork, join, put, race, select} from '#/core/store/effects';
import {guarded, type Steps} from '#/core/store/moduleSaga';
import {Selectors as AuthSelectors} from '#/modules/auth/slice';

import {Actions} from '../actions';
import type {GlobalApi} from '../api';
import {ordersTabs} from '../siteFacts';
import {Selectors} from '../slice';
import {GATE_SCREENS} from './gates';

/** How long the start waits for the server's order of tabs, with nothing else to show, before it uses the old one. */
const MAX_WAIT_MS = 1000;

export const createOrderedTabs = (api: GlobalApi, saveData: Steps) => {
  const fetchTabs = () =>
    guarded('FETCH ORDERED TABS ERROR', function* () {
      yield* put(Actions.fetchOrderedTabsSuccess(yield* call(() => api.getOrderedTabs())));
      yield* saveData();
    });

  /**
   * Does nothing if a gate has closed the app meanwhile, or if the user was logged out. A logout cancels this request
   * while the user is still known, so the login screen is checked, too.
   */
  function* switchToMainTabs() {
    const isClosed = [...GATE_SCREENS, 'auth.Login'].includes(NavigationService.currentRootScreen);
    if (isClosed || !(yield* select(AuthSelectors.isLoggedIn))) return;
    yield* call(() => NavigationService.switchToTabs('main'));
  }

  return {
    *fetchOrderedTabs({switchToTabs = false}: {switchToTabs?: boolean} = {}) {
      if (ordersTabs(yield* select(Selectors.system))) {
        if (!switchToTabs) return yield* fetchTabs();
        const fetching = yield* fork(fetchTabs);
        yield* race({fetched: join(fetching), late: delay(MAX_WAIT_MS)});
      }
      if (switchToTabs) yield* switchToMainTabs();
    },
  };
};
