import {createModuleActions} from '#/core/store/moduleActions';

import type {PinCodeState} from './slice';

export const {Actions, ActionTypes} = createModuleActions('PINCODE', {
  loadSuccess: (data: Partial<PinCodeState>) => ({data}),
  /** Offers a PIN after a login. */
  askUsePinCode: () => ({}),
  /** Dispatched by the switch in the settings. */
  toggleUsePinCode: (value: 'yes' | 'no') => ({value}),
  setPinCodeScreenOpened: (opened: boolean) => ({opened}),
  setAppBackgroundTime: (time: number) => ({time}),
  /** After a return to the app, the PIN has been asked for or isn't needed. */
  returnChecked: () => ({}),
  setUsePinCode: (value: PinCodeState['usePinCode']) => ({value}),
});
