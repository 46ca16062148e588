import {GlobalActionTypes} from '#/core/store/globalActions';
import {createPlainReducer} from '#/core/store/plainReducer';
import type {RootState} from '#/core/store/RootState';

import {Actions} from './actions';

export type PinCodeState = {
  /** `ask` until the user has decided. */
  usePinCode: 'ask' | 'yes' | 'no';
  isPinCodeScreenOpen: boolean;
  /** When the app last went to the background, in milliseconds since the phone started. */
  appBackgroundTime: number;
  /** True from leaving the app until it's known whether to ask for the PIN. */
  isReturnUnchecked: boolean;
};

declare module '#/core/store/RootState' {
  interface RootState {
    pinCode: PinCodeState;
  }
}

export const INITIAL_STATE: PinCodeState = {
  usePinCode: 'ask',
  isPinCodeScreenOpen: false,
  appBackgroundTime: 0,
  isReturnUnchecked: false,
};

export const reducer = createPlainReducer(INITIAL_STATE, (builder) =>
  builder
    .addCase(Actions.loadSuccess, (_, {data}) => ({...INITIAL_STATE, ...data}))
    .addCase(Actions.setPinCodeScreenOpened, (state, {opened}) => ({...state, isPinCodeScreenOpen: opened}))
    .addCase(Actions.setAppBackgroundTime, (state, {time}) => ({...state, appBackgroundTime: time}))
    .addCase(GlobalActionTypes.ON_APP_LEFT, (state) => ({...state, isReturnUnchecked: true}))
    .addCase(Actions.returnChecked, (state) => ({...state, isReturnUnchecked: false}))
    .addCase(Actions.setUsePinCode, (state, {value}) => ({...state, usePinCode: value})),
);

export const Selectors = {
  state: ({pinCode}: RootState) => pinCode,
  rehydration: ({pinCode}: RootState): PinCodeState => ({
    ...pinCode,
    isPinCodeScreenOpen: false,
    isReturnUnchecked: false,
  }),
  usePinCode: ({pinCode}: RootState) => pinCode.usePinCode,
};
