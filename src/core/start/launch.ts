import {loadNextScreens} from '#/core/frame/LazyScreen';
import {Selectors as AuthSelectors} from '#/core/modules/auth/slice';
import {Actions as GlobalModuleActions} from '#/core/modules/global/actions';
import {NavigationService} from '#/core/navigation/NavigationService';
import type {ReduxStore} from '#/core/store/AppStore';
import {GlobalActionTypes, type GlobalActions} from '#/core/store/globalActions';
import {describeError} from '#/core/utils/describeError';
import {storage} from '#/platform/storage';

/** Registrations of a visitor without a login: nobody could give them back. */
const KEPT = 'myPublicEvents';

const clearStorage = async () => {
  try {
    const keys = await storage.keys();
    await Promise.all(keys.filter((key) => key !== KEPT).map((key) => storage.removeItem(key)));
  } catch (error) {
    // The user still gets the login screen; what stayed is encrypted and goes with the next try.
    console.warn(`CLEARING STORAGE ERROR: ${describeError(error)}`);
  }
};

/** Decides at every launch what the user sees first: the login, the site's public tabs or the main tabs. */
export const chooseFirstScreen = async ({getState, dispatch}: ReduxStore) => {
  const state = getState();
  const isLoggedIn = AuthSelectors.isLoggedIn(state);

  if (state.global.shouldClearData || (!isLoggedIn && !state.auth.domain)) {
    void loadNextScreens(['auth.Login']);
    await clearStorage();
    dispatch({type: GlobalActionTypes.RESET});
    dispatch(GlobalModuleActions.clearingStorageSuccess());
    await NavigationService.switchToScreen('auth.Login');
  } else if (isLoggedIn) {
    // The main tabs are shown as soon as their order is known.
    dispatch<GlobalActions['FETCH_ORDERED_TABS']>({type: GlobalActionTypes.FETCH_ORDERED_TABS, switchToTabs: true});
  } else {
    await NavigationService.switchToTabs('public');
  }
};
