import {AppConfig} from '#/core/config/AppConfig';
import {NavigationService} from '#/core/navigation/NavigationService';
import {call, put, select} from '#/core/store/effects';
import {guarded, type Steps} from '#/core/store/moduleSaga';
import {DateUtils} from '#/core/utils/DateUtils';
import {QuilleryUtils} from '#/core/utils/QuilleryUtils';
import {Selectors as AuthSelectors} from '#/modules/auth/slice';

import {Actions} from '../actions';
import {Selectors} from '../slice';

const UPDATE_EXTENSION = 'global.UpdateExtension';
const NO_PERMISSION = 'global.NoPermission';

/** Root screens that block the app for a user or site that may not use it, until the check passes again. */
export const GATE_SCREENS = [UPDATE_EXTENSION, NO_PERMISSION];

/** Shows a gate while its check fails, and the tabs once it passes. Returns whether the app was open and stays so. */
function* keepGate(screenId: string, isPassed: boolean) {
  const isClosed = NavigationService.currentRootScreen === screenId;
  if (isPassed && isClosed) yield* call(() => NavigationService.switchToTabs('main'));
  if (!isPassed && !isClosed) {
    yield* call(() => NavigationService.switchToScreen(screenId, {isLogoutButtonVisible: true}));
  }
  return isPassed && !isClosed;
}

type SiteReads = {getSystemInfo: Steps; getPermission: Steps; fetchOrderedTabs: Steps};

/** Checks at each return to the app whether the app and the user may still use the site. */
export const createGates = ({getSystemInfo, getPermission, fetchOrderedTabs}: SiteReads) => ({
  *checkSystemInfo() {
    if (!(yield* select(AuthSelectors.isLoggedIn))) return;
    yield* guarded('FETCH SYSTEM INFO ERROR', function* () {
      yield* getSystemInfo();
      const system = yield* select(Selectors.system);
      const {minExtVersion, warningExtVersion} = AppConfig.global;
      const isOpen = yield* keepGate(UPDATE_EXTENSION, QuilleryUtils.isExtensionVersion(minExtVersion, system));
      if (!isOpen || QuilleryUtils.isExtensionVersion(warningExtVersion, system)) return;

      const now = Date.now();
      if (now - (yield* select(Selectors.lastExtVersionCheck)) < DateUtils.ONE_DAY_MS) return;
      yield* call(() => NavigationService.showModal(UPDATE_EXTENSION, {isAutomatic: true}));
      yield* put(Actions.setLastExtVersionCheck({timestamp: now}));
    });
  },

  *checkAccessPermission() {
    if (!(yield* select(AuthSelectors.isLoggedIn))) return;
    yield* guarded('getPermission ERROR', function* () {
      const former = yield* select(Selectors.permission);
      yield* getPermission();
      const permission = yield* select(Selectors.permission);
      const isAllowed = QuilleryUtils.isPermission('access.accessQuillery', permission);
      yield* keepGate(NO_PERMISSION, isAllowed);
      // The menu's entries depend on the permissions.
      if (isAllowed && JSON.stringify(permission) !== JSON.stringify(former)) yield* fetchOrderedTabs();
    });
  },
});
