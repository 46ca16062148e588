import {createModuleActions} from '#/core/store/moduleActions';
import type {Id} from '#/core/utils/values';

import type {CalendarState} from './slice';
import type {CalendarFilter, CalendarItem} from './types';

type Answer = {
  contactId: Id;
  /** The requested period, in milliseconds since 1970. */
  start: number;
  end: number;
  data: CalendarItem[];
  serverOffset: number | string;
};

export const {Actions, ActionTypes} = createModuleActions('CALENDAR', {
  /** Fetches the month that begins at `month`, with its neighbours. */
  fetchMonthDataRequest: (payload: {contactId: Id; month: number}) => ({payload}),
  /** Re-fetches all that is held of a contact's calendar, by default the user's own. */
  fetchSnapshot: (contactId?: Id) => ({contactId}),
  fetchDataInProgress: (payload: {contactId: Id}) => ({payload}),
  fetchDataSuccess: (payload: Answer) => ({payload}),
  fetchDataFailure: (payload: {contactId: Id}) => ({payload}),
  applyFilter: (data: CalendarFilter) => ({data}),
  clearFilter: () => ({}),
  loadSuccess: (data: Partial<CalendarState>) => ({data}),
});
