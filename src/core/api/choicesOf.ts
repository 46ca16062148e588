import type {AnyRecord} from '#/core/utils/values';

import {ALL_CHOICES} from './RestApi';

/** List options for fetching one of the site's option groups, such as `gender`, from the entity `OptionValue`. */
export const choicesOf = (group: string, filters: AnyRecord = {}) => ({
  fields: ['id', 'label', 'name', 'value'],
  filters: {option_group_id: group, is_active: '1', ...filters},
  ...ALL_CHOICES,
});
