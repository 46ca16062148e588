import {createReducer} from '@reduxjs/toolkit';

import {GlobalActionTypes} from '#/core/store/globalActions';
import type {RootState} from '#/core/store/RootState';

import {Actions} from './actions';
import type {Contact} from './types';

export type ContactsState = {
  /** Every contact that was fetched, by its id. */
  dataById: Record<string, Contact>;
};

declare module '#/core/store/RootState' {
  interface RootState {
    contacts: ContactsState;
  }
}

export const INITIAL_STATE: ContactsState = {dataById: {}};

export const reducer = createReducer(INITIAL_STATE, (builder) =>
  builder
    .addCase(Actions.loadSuccess, (_, {data}) => ({...INITIAL_STATE, ...data}))
    .addCase(GlobalActionTypes.RESET, () => INITIAL_STATE),
);

export const Selectors = {
  rehydration: ({contacts}: RootState) => contacts,
  dataById: ({contacts}: RootState) => contacts.dataById,
};
