import {createModuleActions} from '#/core/store/moduleActions';
import type {Id} from '#/core/utils/values';

import type {CalendarState} from './slice';
import type {CalendarFilter, CalendarItem} from './types';

type Answer = {
  contactId: Id;
  /** The window that was asked for, in milliseconds. */
  start: number;
  end: number;
  data: CalendarItem[];
  serverOffset: number | string;
};

export const {Actions, ActionTypes} = createModuleActions('CALENDAR', {
  /** The month that begins at `month` comes into view. */
  fetchMonthDataRequest: (payload: {contactId: Id; month: number}) => ({payload}),
  /** Reads again all that was read of a contact's calendar; without an id the user's own. */
  fetchSnapshot: (contactId?: Id) => ({contactId}),
  fetchDataInProgress: (payload: {contactId: Id}) => ({payload}),
  fetchDataSuccess: (payload: Answer) => ({payload}),
  fetchDataFailure: (payload: {contactId: Id}) => ({payload}),
  applyFilter: (data: CalendarFilter) => ({data}),
  clearFilter: () => ({}),
  loadSuccess: (data: Partial<CalendarState>) => ({data}),
});
