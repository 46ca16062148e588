import {call, fork, put, select, spawn} from '#/core/store/effects';

import {t} from '#/core/i18n/t';
import {engine} from '#/core/navigation/engine';
import {NavigationService} from '#/core/navigation/NavigationService';
import type {RootWorker, WorkerDependencies} from '#/core/store/FeatureModule';
import {GlobalActionTypes, type GlobalActions} from '#/core/store/globalActions';
import {createModuleSaga, guarded, on, savingSteps} from '#/core/store/moduleSaga';
import {AlertUtils} from '#/core/utils/AlertUtils';
import {describeError} from '#/core/utils/describeError';
import {NativeUtils} from '#/core/utils/NativeUtils';
import {Selectors as AuthSelectors} from '#/modules/auth/slice';
import {Selectors as GlobalSelectors} from '#/modules/global/slice';
import {dialogs} from '#/platform/dialogs';

import {Actions} from './actions';
import {PinStore} from './PinStore';
import {Selectors, type PinCodeState} from './slice';

const STORAGE_KEY = 'pin-code-data';

/** The PIN is asked after this long away, measured by a clock that the user can't set. */
const LONGEST_ABSENCE_MS = 60_000;

const showPinScreen = (status: 'choose' | 'enter') =>
  NavigationService.showModal('pinCode.PinCode', {passProps: {status}});

function* removeStoredPin() {
  for (const name of ['deleteUserPinCode', 'resetPinCodeInternalStates'] as const) {
    yield* guarded(`${name} ERROR`, function* () {
      yield* call(PinStore[name]);
    });
  }
}

/** Asks the phone; without an answer the fallback counts, so that a failure can't open the lock. */
async function askSafely<Answer>(ask: () => Promise<Answer>, fallback: Answer): Promise<Answer> {
  try {
    return await ask();
  } catch (error) {
    console.warn(`PIN LOCK ERROR: ${describeError(error)}`);
    return fallback;
  }
}

/** Earlier versions of the app kept the choice with the global data. */
function* adoptFormerChoice() {
  const {usePinCode: former} = yield* select(GlobalSelectors.state);
  if (former === 'yes' || former === 'no') yield* put(Actions.setUsePinCode(former));
}

export const createSaga = (dependencies: WorkerDependencies): RootWorker => {
  /** Known before the first screen stands, so that the lock can cover it from the first moment. */
  let isPinStored = true;

  /** A PIN that the phone has lost can't be asked for: the user chooses a new one. */
  function* readPin() {
    const hasPin = yield* call(() => askSafely<boolean | null>(PinStore.hasUserSetPinCode, null));
    isPinStored = hasPin ?? true;
    return hasPin;
  }

  /**
   * Another window of the browser may have set a PIN or turned it off. A lost or damaged record must not open the lock: who
   * turned it off has no PIN any more.
   */
  function* followStored(stored: Partial<PinCodeState> | null) {
    const hasPin = yield* readPin();
    const usePinCode = yield* select(Selectors.usePinCode);
    const isTurnedOff = hasPin === false && stored?.usePinCode === 'no';
    const choice = hasPin ? 'yes' : isTurnedOff ? 'no' : usePinCode;
    if (choice !== usePinCode) yield* put(Actions.setUsePinCode(choice));
  }

  const savePinCodeData = savingSteps(dependencies, STORAGE_KEY, Selectors.rehydration);

  /** Nothing else is stored: what another window has set stays. */
  function* recordBackgroundTime() {
    const appBackgroundTime = yield* call(NativeUtils.getMillisecondsSinceBoot);
    yield* put(Actions.setAppBackgroundTime(appBackgroundTime));
    yield* fork(dependencies.keyValueStore.update, STORAGE_KEY, {appBackgroundTime});
  }

  function* checkPinLock(isLaunch: boolean) {
    if (!isLaunch) {
      const {appBackgroundTime} = yield* select(Selectors.state);
      const now = yield* call(() => askSafely(NativeUtils.getMillisecondsSinceBoot, Infinity));
      const absence = now - appBackgroundTime;
      // Less than none: a browser's clock has been set back.
      const isShort = absence >= 0 && absence < LONGEST_ABSENCE_MS;
      if (isShort || !NavigationService.currentRootScreen) return;
      yield* followStored(yield* call(dependencies.keyValueStore.get, STORAGE_KEY));
    }
    if (!(yield* select(AuthSelectors.isLoggedIn))) return;
    if ((yield* select(Selectors.usePinCode)) === 'ask') yield* adoptFormerChoice();
    const {usePinCode, isPinCodeScreenOpen} = yield* select(Selectors.state);
    if (usePinCode !== 'yes' || isPinCodeScreenOpen) return;
    // What was left open would lie above the pad, and whoever is there now could answer it.
    dialogs.clearForLock();
    // The pad is a lock: it covers whatever stands there, and stays when a launch sets the first tabs under it.
    yield* call(() => showPinScreen(isPinStored ? 'enter' : 'choose'));
  }

  function* toggleUsePinCode({value}: {value: PinCodeState['usePinCode']}) {
    if (value === 'yes') yield* call(() => showPinScreen('choose'));
    if (value === 'no') {
      yield* put(Actions.setUsePinCode('no'));
      yield* removeStoredPin();
    }
  }

  return createModuleSaga({
    storageKey: STORAGE_KEY,
    loadSuccess: Actions.loadSuccess,
    rehydration: Selectors.rehydration,
    // Only after the time of leaving is known.
    savesOnBackground: false,
    *onRestored(_, stored) {
      yield* followStored(stored);
      if ((yield* select(Selectors.usePinCode)) === 'yes') NativeUtils.enableObfuscatingViewOnAppHide(true);
    },
    *onReset() {
      NativeUtils.enableObfuscatingViewOnAppHide(false);
      // A pad that is open would ask for a PIN that is gone, above the login screen.
      engine.getLayout().locks.forEach((page) => void NavigationService.dismissModal(page));
      yield* removeStoredPin();
    },
    watch: () => [
      on(GlobalActionTypes.ON_APP_LEFT, recordBackgroundTime),
      // On its own: leaving and returning once more must not take away the lock that is due.
      on(GlobalActionTypes.ON_APP_RETURNED, function* () {
        yield* spawn(function* () {
          yield* guarded('PIN LOCK ERROR', () => checkPinLock(false));
          yield* put(Actions.returnChecked());
        });
      }),
      on(GlobalActionTypes.ON_APP_FG, function* ({appLaunch}: GlobalActions['ON_APP_FG']) {
        if (appLaunch) yield* spawn(checkPinLock, true);
      }),
      on(Actions.setUsePinCode, function* ({value}) {
        NativeUtils.enableObfuscatingViewOnAppHide(value === 'yes');
        yield* savePinCodeData();
        yield* readPin();
      }),
      on(Actions.askUsePinCode, function* () {
        if ((yield* select(Selectors.usePinCode)) !== 'ask') return;
        const answers = {no: t('common.no'), yes: t('common.yes')};
        const isWanted = yield* call(AlertUtils.alertQuestionAsync, t('pinCode.askUsePin'), undefined, answers);
        if (isWanted) yield* toggleUsePinCode({value: 'yes'});
      }),
      on(Actions.toggleUsePinCode, toggleUsePinCode),
    ],
  })(dependencies);
};
