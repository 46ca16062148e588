import {call, fork, put, select, spawn} from 'typed-redux-saga';

import {t} from '#/core/i18n/t';
import {Selectors as AuthSelectors} from '#/core/modules/auth/slice';
import {Selectors as GlobalSelectors} from '#/core/modules/global/slice';
import {NavigationService} from '#/core/navigation/NavigationService';
import type {RootWorker, WorkerDependencies} from '#/core/store/FeatureModule';
import {GlobalActionTypes, type GlobalActions} from '#/core/store/globalActions';
import {createModuleSaga, guarded} from '#/core/store/moduleSaga';
import {AlertUtils} from '#/core/utils/AlertUtils';
import {describeError} from '#/core/utils/describeError';
import {NativeUtils} from '#/core/utils/NativeUtils';

import {Actions, ActionTypes} from './actions';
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

/** A phone that can't say counts as locked: the lock must not open by a failure. */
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
  const {keyValueStore} = dependencies;

  function* savePinCodeData() {
    yield* fork(keyValueStore.save, STORAGE_KEY, yield* select(Selectors.rehydration));
  }

  /** The pad is a lock: it covers whatever stands there, and stays when a launch sets the first tabs under it. */
  function* lock() {
    const isStored = yield* call(() => askSafely(PinStore.hasUserSetPinCode, true));
    const {usePinCode, isPinCodeScreenOpen} = yield* select(Selectors.state);
    if (usePinCode === 'yes' && !isPinCodeScreenOpen) yield* call(() => showPinScreen(isStored ? 'enter' : 'choose'));
  }

  function* recordBackgroundTime() {
    yield* put(Actions.setAppBackgroundTime(yield* call(NativeUtils.getMillisecondsSinceBoot)));
    yield* savePinCodeData();
  }

  function* checkPinLock({appLaunch}: GlobalActions['ON_APP_FG']) {
    if (!(yield* select(AuthSelectors.isLoggedIn))) return;
    if ((yield* select(Selectors.usePinCode)) === 'ask') yield* adoptFormerChoice();
    if ((yield* select(Selectors.usePinCode)) !== 'yes') return;
    if (!appLaunch) {
      const now = yield* call(() => askSafely(NativeUtils.getMillisecondsSinceBoot, Infinity));
      if (now - (yield* select(Selectors.appBackgroundTime)) < LONGEST_ABSENCE_MS) return;
      if ((yield* select(Selectors.isPinCodeScreenOpen)) || !NavigationService.currentRootScreen) return;
    }
    // On its own: leaving and returning once more must not take away the lock that is due.
    yield* spawn(lock);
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
      // A lost or damaged record must not open the lock: who turned it off has no PIN any more.
      if (!stored && (yield* call(PinStore.hasUserSetPinCode))) yield* put(Actions.setUsePinCode('yes'));
      if ((yield* select(Selectors.usePinCode)) === 'yes') NativeUtils.enableObfuscatingViewOnAppHide(true);
    },
    *onReset() {
      NativeUtils.enableObfuscatingViewOnAppHide(false);
      yield* removeStoredPin();
    },
    watch: () => ({
      [GlobalActionTypes.ON_APP_BG]: recordBackgroundTime,
      [GlobalActionTypes.ON_APP_FG]: checkPinLock,
      *[ActionTypes.SET_USE_PIN_CODE]({value}: {value: PinCodeState['usePinCode']}) {
        NativeUtils.enableObfuscatingViewOnAppHide(value === 'yes');
        yield* savePinCodeData();
      },
      *[ActionTypes.ASK_USE_PIN_CODE]() {
        if ((yield* select(Selectors.usePinCode)) !== 'ask') return;
        const answers = {no: t('common.no'), yes: t('common.yes')};
        const isWanted = yield* call(AlertUtils.alertQuestionAsync, t('pinCode.askUsePin'), undefined, answers);
        if (isWanted) yield* toggleUsePinCode({value: 'yes'});
      },
      [ActionTypes.TOGGLE_USE_PIN_CODE]: toggleUsePinCode,
    }),
  })(dependencies);
};
