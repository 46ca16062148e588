import {createModuleActions} from '#/core/store/moduleActions';

import type {PinCodeState} from './slice';

export const {Actions, ActionTypes} = createModuleActions('PINCODE', {
  loadSuccess: (data: Partial<PinCodeState>) => ({data}),
  /** Offers a PIN after a login. */
  askUsePinCode: () => ({}),
  /** The switch in the settings. */
  toggleUsePinCode: (value: 'yes' | 'no') => ({value}),
  setPinCodeScreenOpened: (opened: boolean) => ({opened}),
  setAppBackgroundTime: (time: number) => ({time}),
  /** Whoever has come back is asked for the PIN by now, or needn't be. */
  returnChecked: () => ({}),
  setUsePinCode: (value: PinCodeState['usePinCode']) => ({value}),
});
