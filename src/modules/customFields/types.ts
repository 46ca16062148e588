/** The groups of custom fields that a record has, lightest first. */
export type CustomFieldGroups = {ids: string[]; customGroupsById: Record<string, object>};

export type CustomFieldsState = {
  customFieldsByContactId: Record<string, CustomFieldGroups>;
  customFieldsByActivityId: Record<string, CustomFieldGroups>;
  fetchCustomFieldsPageInProgress: boolean;
};

declare module '#/core/store/RootState' {
  interface RootState {
    customFields: CustomFieldsState;
  }
}
