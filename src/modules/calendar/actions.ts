import {createModuleActions} from '#/core/store/moduleActions';
import type {Id} from '#/core/utils/values';

import type {CalendarState} from './slice';
import type {CalendarFilter, CalendarResponse} from './types';

export const {Actions, ActionTypes} = createModuleActions('CALENDAR', {
  /** Fetches the month that begins at `month`, with its neighbours. */
  fetchMonthDataRequest: (payload: {contactId: Id; month: number}) => ({payload}),
  /** Re-fetches all loaded entries of a contact's calendar, by default the user's own. */
  fetchSnapshot: (contactId?: Id) => ({contactId}),
  fetchDataInProgress: (payload: {contactId: Id}) => ({payload}),
  fetchDataSuccess: (payload: CalendarResponse & {contactId: Id}) => ({payload}),
  fetchDataFailure: (payload: {contactId: Id}) => ({payload}),
  applyFilter: (data: CalendarFilter) => ({data}),
  clearFilter: () => ({}),
  loadSuccess: (data: Partial<CalendarState>) => ({data}),
});
