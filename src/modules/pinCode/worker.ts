import {t} from '#/core/i18n/t';
import {engine} from '#/core/navigation/engine';
import {NavigationService} from '#/core/navigation/NavigationService';
import {call, fork, put, select, spawn} from '#/core/store/effects';
import type {RootWorker, WorkerDependencies} from '#/core/store/FeatureModule';
import {GlobalActionTypes, type GlobalActions} from '#/core/store/globalActions';
import {createModuleSaga, createSave, guarded, on} from '#/core/store/moduleSaga';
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

/** The PIN is asked for after this time away, by a clock that users can't change. */
const MAX_ABSENCE_MS = 60_000;

const showPinScreen = (status: 'choose' | 'enter') =>
  NavigationService.showModal('pinCode.PinCode', {passProps: {status}});

function* removeStoredPin() {
  for (const name of ['deleteUserPinCode', 'resetPinCodeInternalStates'] as const) {
    yield* guarded(`${name} ERROR`, function* () {
      yield* call(PinStore[name]);
    });
  }
}

/** Returns `fallback` if the call fails, so that an error can't open the lock. */
async function withFallback<Result>(run: () => Promise<Result>, fallback: Result): Promise<Result> {
  try {
    return await run();
  } catch (error) {
    console.warn(`PIN LOCK ERROR: ${describeError(error)}`);
    return fallback;
  }
}

/** Earlier versions of the app kept the choice in the global data. */
function* adoptFormerChoice() {
  const {usePinCode: former} = yield* select(GlobalSelectors.state);
  if (former === 'yes' || former === 'no') yield* put(Actions.setUsePinCode(former));
}

export const createSaga = (dependencies: WorkerDependencies): RootWorker => {
  /** Read at the start, so that the lock can cover the app from the first screen. */
  let isPinStored = true;

  /** Reads whether the phone has a PIN. If it was lost, the lock lets the user choose a new one. */
  function* readPin() {
    const hasPin = yield* call(() => withFallback<boolean | null>(PinStore.hasUserSetPinCode, null));
    isPinStored = hasPin ?? true;
    return hasPin;
  }

  /**
   * Follows a change of the PIN in another browser window. A lost or damaged record must not open the lock, so a "no"
   * only counts if there is no PIN any more.
   */
  function* followStored(stored: Partial<PinCodeState> | null) {
    const hasPin = yield* readPin();
    const usePinCode = yield* select(Selectors.usePinCode);
    const isTurnedOff = hasPin === false && stored?.usePinCode === 'no';
    const choice = hasPin ? 'yes' : isTurnedOff ? 'no' : usePinCode;
    if (choice !== usePinCode) yield* put(Actions.setUsePinCode(choice));
  }

  const savePinCodeData = createSave(dependencies, STORAGE_KEY, Selectors.rehydration);

  /** Only this field is saved, to keep what another browser window has set. */
  function* recordBackgroundTime() {
    const appBackgroundTime = yield* call(NativeUtils.getMillisecondsSinceBoot);
    yield* put(Actions.setAppBackgroundTime(appBackgroundTime));
    yield* fork(dependencies.keyValueStore.update, STORAGE_KEY, {appBackgroundTime});
  }

  function* checkPinLock(isLaunch: boolean) {
    if (!isLaunch) {
      const {appBackgroundTime} = yield* select(Selectors.state);
      const now = yield* call(() => withFallback(NativeUtils.getMillisecondsSinceBoot, Infinity));
      const absence = now - appBackgroundTime;
      // Negative if a browser's clock has been set back.
      const isShort = absence >= 0 && absence < MAX_ABSENCE_MS;
      if (isShort || !NavigationService.currentRootScreen) return;
      yield* followStored(yield* call(dependencies.keyValueStore.get, STORAGE_KEY));
    }
    if (!(yield* select(AuthSelectors.isLoggedIn))) return;
    if ((yield* select(Selectors.usePinCode)) === 'ask') yield* adoptFormerChoice();
    const {usePinCode, isPinCodeScreenOpen} = yield* select(Selectors.state);
    if (usePinCode !== 'yes' || isPinCodeScreenOpen) return;
    // An open dialog would lie above the lock, and could be answered without the PIN.
    dialogs.clearForLock();
    // As a lock, the page covers everything, and stays when the start opens the first tabs below it.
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
    // `recordBackgroundTime` saves instead, once the time is known.
    savesOnBackground: false,
    *onRestored(_, stored) {
      yield* followStored(stored);
    },
    *onReset() {
      // An open PIN page would cover the login screen, and ask for a PIN that was deleted.
      engine.getLayout().locks.forEach((page) => void NavigationService.dismissModal(page));
      yield* removeStoredPin();
    },
    watch: () => [
      on(GlobalActionTypes.ON_APP_LEFT, recordBackgroundTime),
      // Spawned, so that leaving and returning again doesn't cancel a lock that is due.
      on(GlobalActionTypes.ON_APP_RETURNED, function* () {
        yield* spawn(function* () {
          yield* guarded('PIN LOCK ERROR', () => checkPinLock(false));
          yield* put(Actions.returnChecked());
        });
      }),
      on(GlobalActionTypes.ON_APP_FG, function* ({appLaunch}: GlobalActions['ON_APP_FG']) {
        if (appLaunch) yield* spawn(checkPinLock, true);
      }),
      on(Actions.setUsePinCode, function* () {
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
