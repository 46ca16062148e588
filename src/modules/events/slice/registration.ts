import type {ReducerBuilder} from '#/core/store/plainReducer';

import {Actions} from '../actions';
import type {EventsState} from './state';

export const addRegistrationCases = (builder: ReducerBuilder<EventsState>) =>
  builder
    .addCase(Actions.fetchDataFromStorageSuccess, (state, {data}) => ({...state, dataFromStorage: data ?? {}}))
    // The same link may come again, and has to be noticed.
    .addCase(Actions.paidRegistrationRequest, (state) => ({
      ...state,
      registrationLink: '',
      paidRegistrationSuccess: false,
    }))
    .addCase(Actions.paidRegistrationSuccess, (state, {registrationLink}) => ({...state, registrationLink}))
    .addCase(Actions.paidRegistrationThankYou, (state) => ({...state, paidRegistrationSuccess: true}))
    .addCase(Actions.setRedirectFromEvent, (state, {value}) => ({...state, redirectFromEvent: value}));
