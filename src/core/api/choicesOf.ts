import type {AnyRecord, Id} from '#/core/utils/values';

import {ALL_CHOICES} from './RestApi';

/** An entry of an option group of the site. Records refer to it by `value`; `name` identifies it in the site's code. */
export type OptionValue = {id: Id; label: string; name: string; value: string};

/** List options for fetching one of the site's option groups, such as `gender`, from the entity `OptionValue`. */
export const choicesOf = (group: string, filters: AnyRecord = {}) => ({
  fields: ['id', 'label', 'name', 'value'],
  filters: {option_group_id: group, is_active: '1', ...filters},
  ...ALL_CHOICES,
});
