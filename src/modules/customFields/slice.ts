import {idsOf} from '#/core/store/pagedList';
import {createPlainReducer} from '#/core/store/plainReducer';
import type {RootState} from '#/core/store/RootState';
import {keyedBy} from '#/core/utils/keyedBy';
import type {Id} from '#/core/utils/values';

import {Actions} from './actions';
import type {CustomFieldGroups, CustomGroup} from './types';

export type CustomFieldsState = {
  customFieldsByContactId: Record<string, CustomFieldGroups>;
  customFieldsByActivityId: Record<string, CustomFieldGroups>;
};

declare module '#/core/store/RootState' {
  interface RootState {
    customFields: CustomFieldsState;
  }
}

export const INITIAL_STATE: CustomFieldsState = {
  customFieldsByContactId: {},
  customFieldsByActivityId: {},
};

/** Separate maps, since a contact and an activity may have the same id. */
const mapFor = (type: string) => (type === 'Activity' ? 'customFieldsByActivityId' : 'customFieldsByContactId');

const withGroups = (state: CustomFieldsState, id: Id, type: string, groups: CustomFieldGroups): CustomFieldsState => ({
  ...state,
  [mapFor(type)]: {...state[mapFor(type)], [id]: groups},
});

const arranged = (groups: CustomGroup[]): CustomFieldGroups => {
  const sorted = [...groups].sort((a, b) => Number(a.weight) - Number(b.weight) || Number(a.id) - Number(b.id));
  return {ids: idsOf(sorted), customGroupsById: keyedBy(sorted, 'id')};
};

export const reducer = createPlainReducer(INITIAL_STATE, (builder) =>
  builder
    .addCase(Actions.loadSuccess, (_, {data}) => ({...INITIAL_STATE, ...data}))
    .addCase(Actions.fetchCustomFieldsSuccess, (state, {data, contactId, contactType}) =>
      withGroups(state, contactId, contactType, arranged(data)),
    )
    .addCase(Actions.updateCustomFieldsFromForm, (state, {contactId, contactType, customGroupId, values}) => {
      const groups = state[mapFor(contactType)][contactId];
      const group = groups?.customGroupsById[customGroupId];
      if (!group) return state;
      const custom_fields = group.custom_fields?.map((field) =>
        field.id in values ? {...field, current_value: values[field.id]} : field,
      );
      const customGroupsById = {...groups.customGroupsById, [customGroupId]: {...group, custom_fields}};
      return withGroups(state, contactId, contactType, {...groups, customGroupsById});
    }),
);

const NO_GROUPS: CustomFieldGroups = {ids: [], customGroupsById: {}};

export const Selectors = {
  rehydration: ({customFields}: RootState) => customFields,
  groupsOf:
    (id: Id, type: string) =>
    ({customFields}: RootState): CustomFieldGroups =>
      customFields[mapFor(type)][id] ?? NO_GROUPS,
};
