import type {Offset} from '#/core/utils/DateUtils';
import {QuilleryUtils, type ServerFilters} from '#/core/utils/QuilleryUtils';
import type {Id} from '#/core/utils/values';

import {CLOSED_STATUSES, hidesClosed} from './slice';
import type {ActivityFilter, ActivityRole} from './types';

/** Returns the conditions for the activities list: the user's own activities that match the filter. */
export const listFilter = (
  {filter, useFilter}: {filter: ActivityFilter; useFilter: boolean},
  userId: Id,
  serverOffset: Offset,
): ServerFilters => {
  const conditions: ServerFilters = {contact_id: userId};
  if (hidesClosed({filter, useFilter})) conditions.status_id = {'NOT IN': CLOSED_STATUSES};
  if (!useFilter) return conditions;

  const {term, types, roles, statuses} = filter;
  // Other text may stand between the words.
  if (term) conditions.subject = {LIKE: `%${term.replace(/\s/g, '%')}%`};
  if (types.length) conditions.activity_type_id = {IN: types};
  for (const role of Object.keys(roles) as ActivityRole[]) {
    if (roles[role]) conditions[`${role}_contact_id`] = userId;
  }
  if (statuses.length) conditions.status_id = {IN: statuses};
  const span = QuilleryUtils.spanOfDays(filter, serverOffset);
  if (span) conditions.activity_date_time = span;
  return conditions;
};
