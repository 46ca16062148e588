import {DateUtils, type Offset} from '#/core/utils/DateUtils';
import type {ServerFilters} from '#/core/utils/QuilleryUtils';
import type {Id} from '#/core/utils/values';

import {CLOSED_STATUSES, hidesClosed} from './slice';
import type {ActivityFilter, ActivityRole} from './types';

/** The user picks days: both count from beginning to end, whatever the time at which they were picked. */
const period = ({startDate, endDate}: ActivityFilter, offset: Offset) => {
  const start = DateUtils.formatDateToServer(new Date(startDate).setHours(0, 0, 0), offset);
  const end = DateUtils.formatDateToServer(new Date(endDate).setHours(23, 59, 59), offset);
  if (startDate && endDate) return {BETWEEN: [start, end]};
  return startDate ? {'>=': start} : {'<=': end};
};

/** What the site is asked for: the user's activities, and of these what the filter lets through. */
export const listFilter = (
  {filter, useFilter}: {filter: ActivityFilter; useFilter: boolean},
  userId: Id,
  serverOffset: Offset,
): ServerFilters => {
  const conditions: ServerFilters = {contact_id: userId};
  if (hidesClosed({filter, useFilter})) conditions.status_id = {'NOT IN': CLOSED_STATUSES};
  if (!useFilter) return conditions;

  const {term, types, roles, statuses, startDate, endDate} = filter;
  // The words may stand apart.
  if (term) conditions.subject = {LIKE: `%${term.replace(/\s/g, '%')}%`};
  if (types.length) conditions.activity_type_id = {IN: types};
  for (const role of Object.keys(roles) as ActivityRole[]) {
    if (roles[role]) conditions[`${role}_contact_id`] = userId;
  }
  if (statuses.length) conditions.status_id = {IN: statuses};
  if (startDate || endDate) conditions.activity_date_time = period(filter, serverOffset);
  return conditions;
};
