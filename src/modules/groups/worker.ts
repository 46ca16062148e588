import {call, put, select, spawn} from 'typed-redux-saga/macro';

import {t} from '#/core/i18n/t';
import type {RootWorker, WorkerDependencies} from '#/core/store/FeatureModule';
import {createModuleSaga, on, onWrite} from '#/core/store/moduleSaga';
import {reading} from '#/core/store/reading';
import {AlertUtils} from '#/core/utils/AlertUtils';
import type {Id} from '#/core/utils/values';
import {Selectors as ContactsSelectors} from '#/modules/contacts/slice';

import {Actions} from './actions';
import {GroupsApi} from './api';
import {Selectors} from './slice';

export const createSaga = (dependencies: WorkerDependencies): RootWorker => {
  const api = new GroupsApi(dependencies.restApi);

  function* rereadLists(contactId: Id) {
    yield* put(Actions.fetchGroups(contactId, 'past'));
    yield* put(Actions.fetchGroups(contactId, 'actual'));
  }

  function* changeGroup({contactId, group, change}: ReturnType<typeof Actions.changeGroup>) {
    try {
      yield* call(() =>
        change === 'delete'
          ? api.deleteGroup(group.id)
          : api.setStatus(contactId, group.group_id, change === 'remove' ? 'Removed' : 'Added'),
      );
    } catch (error) {
      // Told here, since the user may have left the list by now.
      const contact = yield* select(ContactsSelectors.contact(contactId));
      const names = {userName: contact?.display_name ?? '', groupName: group.title};
      const message = t(`groups.groupsScreen.alert.${change}Error`, names);
      yield* spawn(() => AlertUtils.alertNoteAsync(t('common.error'), message));
      throw error;
    }
    yield* put(Actions.changeGroupSuccess(contactId, group));
    yield* rereadLists(contactId);
  }

  return createModuleSaga({
    storageKey: 'groups-data',
    loadSuccess: Actions.loadSuccess,
    rehydration: Selectors.rehydration,
    watch: () => [
      on(
        Actions.fetchGroups,
        reading(
          ({contactId, listKey}) => api.getGroupsList(contactId, listKey),
          (groups, {contactId, listKey}) => Actions.fetchGroupsSuccess(contactId, listKey, groups),
        ),
      ),
      onWrite(Actions.changeGroup, changeGroup),
      on(
        Actions.fetchAvailableGroups,
        reading(
          ({contactId}) => api.getAvailableGroups(contactId),
          (groups, {contactId}) => Actions.fetchAvailableGroupsSuccess(contactId, groups),
        ),
      ),
      onWrite(Actions.addCheckedGroups, function* ({contactId, groupIds}) {
        yield* call(() => api.addToGroups(contactId, groupIds));
        yield* rereadLists(contactId);
        yield* put(Actions.fetchAvailableGroups(contactId));
      }),
      on(
        Actions.fetchAllGroupsRequest,
        reading(() => api.getAllGroupsList(), Actions.fetchAllGroupsRequestSuccess),
      ),
    ],
  })(dependencies);
};
