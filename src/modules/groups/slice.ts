import {createPlainReducer} from '#/core/store/plainReducer';
import type {RootState} from '#/core/store/RootState';
import type {Id} from '#/core/utils/values';

import {Actions} from './actions';
import type {Group, GroupContact, GroupListKey} from './types';

type ContactLists = {[Key in GroupListKey]?: GroupContact[]};

export type GroupsState = {
  groupsByContactId: Record<string, ContactLists>;
  /** The groups that a contact isn't in. */
  availableGroupsByContactId: Record<string, Group[]>;
  /** All visible groups of the site, by title. */
  allAvailableGroups: Group[];
};

declare module '#/core/store/RootState' {
  interface RootState {
    groups: GroupsState;
  }
}

export const INITIAL_STATE: GroupsState = {
  groupsByContactId: {},
  availableGroupsByContactId: {},
  allAvailableGroups: [],
};

const withLists = (state: GroupsState, contactId: Id, lists: ContactLists): GroupsState => ({
  ...state,
  groupsByContactId: {...state.groupsByContactId, [contactId]: {...state.groupsByContactId[contactId], ...lists}},
});

export const reducer = createPlainReducer(INITIAL_STATE, (builder) =>
  builder
    .addCase(Actions.loadSuccess, (_, {data}) => ({...INITIAL_STATE, ...data}))

    .addCase(Actions.fetchGroupsSuccess, (state, {contactId, listKey, groups}) =>
      withLists(state, contactId, {[listKey]: groups}),
    )
    .addCase(Actions.changeGroupSuccess, (state, {contactId, group}) => {
      const {actual = [], past = []} = state.groupsByContactId[contactId] ?? {};
      const isOther = ({id}: GroupContact) => id !== group.id;
      return withLists(state, contactId, {actual: actual.filter(isOther), past: past.filter(isOther)});
    })
    .addCase(Actions.fetchAvailableGroupsSuccess, (state, {contactId, groups}) => ({
      ...state,
      availableGroupsByContactId: {...state.availableGroupsByContactId, [contactId]: groups},
    }))

    .addCase(Actions.fetchAllGroupsRequestSuccess, (state, {groups}) => ({...state, allAvailableGroups: groups})),
);

const NO_GROUPS: never[] = [];

export const Selectors = {
  /** Leaves out the groups that a contact can join: they may be thousands, and are fetched each time. */
  rehydration: ({groups}: RootState): GroupsState => ({...groups, availableGroupsByContactId: {}}),
  groupsOf:
    (contactId: Id, listKey: GroupListKey) =>
    ({groups}: RootState): GroupContact[] =>
      groups.groupsByContactId[contactId]?.[listKey] ?? NO_GROUPS,
  availableGroupsOf:
    (contactId: Id) =>
    ({groups}: RootState): Group[] =>
      groups.availableGroupsByContactId[contactId] ?? NO_GROUPS,
};
