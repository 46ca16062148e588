import {NavigationService} from '#/core/navigation/NavigationService';
import type {ReduxStore} from '#/core/store/AppStore';
import {GlobalActionTypes, type GlobalActions} from '#/core/store/globalActions';
import {describeError} from '#/core/utils/describeError';
import {Selectors as AuthSelectors} from '#/modules/auth/slice';
import {Actions as GlobalModuleActions} from '#/modules/global/actions';
import {storage} from '#/platform/storage';
import {loadNextScreens} from '#/shell/frame/LazyScreen';

/** Registrations of visitors without a login, which couldn't be fetched again. */
const KEPT = 'myPublicEvents';

/** Returns whether there may have been something to clear. */
const clearStorage = async (): Promise<boolean> => {
  try {
    const keys = (await storage.keys()).filter((key) => key !== KEPT);
    await Promise.all(keys.map((key) => storage.removeItem(key))).catch(() => storage.destroy());
    return keys.length > 0;
  } catch (error) {
    // The login screen is shown all the same; the remaining data is encrypted, and deleted at the next try.
    console.warn(`CLEARING STORAGE ERROR: ${describeError(error)}`);
    return true;
  }
};

/** Decides at every launch what the user sees first: the login, the site's public tabs or the main tabs. */
export const chooseFirstScreen = async ({getState, dispatch}: ReduxStore) => {
  const state = getState();
  const isLoggedIn = AuthSelectors.isLoggedIn(state);

  if (state.global.shouldClearData || (!isLoggedIn && !state.auth.domain)) {
    void loadNextScreens(['auth.Login']);
    // At the first launch there is nothing to clear, so don't wait for every module to reset its data.
    if ((await clearStorage()) || state.global.shouldClearData) {
      dispatch({type: GlobalActionTypes.RESET});
      dispatch(GlobalModuleActions.clearingStorageSuccess());
    }
    await NavigationService.switchToScreen('auth.Login');
  } else if (isLoggedIn) {
    // The main tabs are shown as soon as their order is known.
    dispatch<GlobalActions['FETCH_ORDERED_TABS']>({type: GlobalActionTypes.FETCH_ORDERED_TABS, switchToTabs: true});
  } else {
    await NavigationService.switchToTabs('public');
  }
};
