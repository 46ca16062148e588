import {t} from '#/core/i18n/t';
import {alertFailure} from '#/core/store/alertFailure';
import {call, put, select} from '#/core/store/effects';
import type {RootWorker, WorkerDependencies} from '#/core/store/FeatureModule';
import {fetchAndStore} from '#/core/store/fetchAndStore';
import {createModuleSaga, on, onWrite} from '#/core/store/moduleSaga';
import type {Id} from '#/core/utils/values';
import {Selectors as ContactsSelectors} from '#/modules/contacts/slice';

import {Actions} from './actions';
import {GroupsApi} from './api';
import {Selectors} from './slice';
import type {GroupChange} from './types';

export const createSaga = (dependencies: WorkerDependencies): RootWorker => {
  const api = new GroupsApi(dependencies.restApi);

  /** Runs a change, and shows an alert if it fails. The visible lists re-fetch themselves in either case. */
  function* write(change: GroupChange, contactId: Id, groups: {title: string}[], send: () => Promise<unknown>) {
    try {
      yield* call(send);
    } catch (error) {
      const contact = yield* select(ContactsSelectors.contact(contactId));
      const names = {userName: contact?.display_name ?? '', groupName: groups.map(({title}) => title).join(', ')};
      yield* alertFailure(error, t(`groups.groupsScreen.alert.${change}Error`, names));
      throw error;
    }
  }

  function* changeGroup({contactId, group, change}: ReturnType<typeof Actions.changeGroup>) {
    yield* write(change, contactId, [group], () =>
      change === 'delete'
        ? api.deleteGroup(contactId, group.id)
        : api.setStatus(contactId, group.group_id, change === 'remove' ? 'Removed' : 'Added'),
    );
    yield* put(Actions.changeGroupSuccess(contactId, group));
  }

  function* addCheckedGroups({contactId, groupIds}: ReturnType<typeof Actions.addCheckedGroups>) {
    const chosen = new Set(groupIds.map(String));
    const groups = (yield* select(Selectors.availableGroupsOf(contactId))).filter(({id}) => chosen.has(String(id)));
    yield* write('rejoin', contactId, groups, () => api.addToGroups(contactId, groupIds));
    yield* put(Actions.fetchAvailableGroups(contactId));
  }

  return createModuleSaga({
    storageKey: 'groups-data',
    loadSuccess: Actions.loadSuccess,
    rehydration: Selectors.rehydration,
    watch: () => [
      on(
        Actions.fetchGroups,
        fetchAndStore(
          ({contactId, listKey}) => api.getGroupsList(contactId, listKey),
          (groups, {contactId, listKey}) => Actions.fetchGroupsSuccess(contactId, listKey, groups),
        ),
      ),
      onWrite(Actions.changeGroup, changeGroup),
      on(
        Actions.fetchAvailableGroups,
        fetchAndStore(
          ({contactId}) => api.getAvailableGroups(contactId),
          (groups, {contactId}) => Actions.fetchAvailableGroupsSuccess(contactId, groups),
        ),
      ),
      onWrite(Actions.addCheckedGroups, addCheckedGroups),
      on(
        Actions.fetchAllGroupsRequest,
        fetchAndStore(() => api.getAllGroupsList(), Actions.fetchAllGroupsRequestSuccess),
      ),
    ],
  })(dependencies);
};
