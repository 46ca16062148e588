import {GlobalActionTypes} from '#/core/store/globalActions';
import {createPlainReducer} from '#/core/store/plainReducer';
import type {RootState} from '#/core/store/RootState';

import {Actions} from './actions';

export type PublicEventsState = {
  /** Whether the visitors' tab shows its tips. */
  showEventTips: boolean;
};

declare module '#/core/store/RootState' {
  interface RootState {
    publicEvents: PublicEventsState;
  }
}

const INITIAL_STATE: PublicEventsState = {showEventTips: true};

export const reducer = createPlainReducer(INITIAL_STATE, (builder) =>
  builder
    .addCase(Actions.loadSuccess, (_, {data}) => ({...INITIAL_STATE, ...data}))
    .addCase(Actions.setHideEventTips, (state) => ({...state, showEventTips: false}))
    // Kept through a logout, so that the tips are only shown once.
    .addCase(GlobalActionTypes.RESET, (state) => state),
);

export const Selectors = {rehydration: ({publicEvents}: RootState) => publicEvents};
