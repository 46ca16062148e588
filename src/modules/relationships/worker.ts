import {call, put, spawn} from 'typed-redux-saga/macro';

import {QuilApiError} from '#/core/api/RestApi';
import {t} from '#/core/i18n/t';
import type {RootWorker, WorkerDependencies} from '#/core/store/FeatureModule';
import {createModuleSaga, on, onWrite} from '#/core/store/moduleSaga';
import {createPagedList} from '#/core/store/pagedList';
import {reading} from '#/core/store/reading';
import {AlertUtils} from '#/core/utils/AlertUtils';
import type {Id} from '#/core/utils/values';

import {Actions} from './actions';
import {RelationshipsApi} from './api';
import {DuplicateRelationships} from './DuplicateRelationships';
import {listOf, relations, Selectors} from './slice';
import type {RelationsKey} from './types';

type ListRequest = {contactId: Id; pageKey: RelationsKey; reset?: boolean};
const keyOf = ({contactId, pageKey}: ListRequest) => listOf(contactId, pageKey);

const isDuplicate = (error: unknown) => error instanceof QuilApiError && error.message === 'Duplicate Relationship';

export const createSaga = (dependencies: WorkerDependencies): RootWorker => {
  const api = new RelationshipsApi(dependencies.restApi);

  const list = createPagedList({
    name: 'RELATIONSHIPS',
    list: relations,
    keyOf,
    *read(range, {contactId, pageKey}: ListRequest) {
      return yield* call(() => api.getRelationships(contactId, pageKey, range));
    },
    pageRead: (rows, request) => Actions.fetchDataSuccess(keyOf(request), rows, Boolean(request.reset)),
    pageFailed: (request) => Actions.fetchDataFailure(keyOf(request)),
    rereading: {
      started: () => Actions.fetchUserRelationshipsSnapshotStarted(),
      read: (rows, count, request) => Actions.fetchUserRelationshipsSnapshotSuccess(keyOf(request), rows, count),
      failed: () => Actions.fetchUserRelationshipsSnapshotError(),
    },
  });

  /** What is enabled or has got a later end moves from an inactive list to the active one, which stands below it. */
  function* refreshLists({contactId, pageKey}: ListRequest) {
    const activeKey = pageKey.replace('inactive-', '') as RelationsKey;
    yield* put(Actions.fetchUserRelationshipsSnapshot(contactId, pageKey));
    if (activeKey !== pageKey) yield* put(Actions.fetchUserRelationshipsSnapshot(contactId, activeKey));
  }

  /** One after the other, so that those made before a failure are known; the site refuses what exists already. */
  function* save({params}: ReturnType<typeof Actions.updateRelationshipRequest>) {
    const {relationId, contactId, assignedContacts, relationTypeId, contactPositionA, startDate, endDate} = params;
    let duplicates = 0;
    let failure: unknown;
    for (const otherId of assignedContacts) {
      const [sideA, sideB] = contactPositionA ? [contactId, otherId] : [otherId, contactId];
      const fields = {
        id: relationId,
        contact_id_a: sideA,
        contact_id_b: sideB,
        relationship_type_id: relationTypeId,
        start_date: startDate || 0,
        end_date: endDate || 0,
        sequential: 1,
      };
      try {
        yield* call(() => api.updateRelationship(fields));
      } catch (error) {
        if (isDuplicate(error)) duplicates++;
        else failure = error;
      }
      if (failure) break;
    }
    yield* refreshLists(params);
    if (failure) throw failure;
    if (duplicates) throw new DuplicateRelationships(duplicates);
  }

  function* change({relation, change: deed, ...request}: ReturnType<typeof Actions.changeRelationship>) {
    const {id, contact_id_a, contact_id_b, relationship_type_id} = relation;
    const is_active = deed === 'enable' ? 1 : 0;
    try {
      yield* call(() =>
        deed === 'delete'
          ? api.deleteRelationship(id)
          : api.updateRelationship({id, contact_id_a, contact_id_b, relationship_type_id, is_active}),
      );
    } catch (error) {
      // Told here, since the user may have left the list by now.
      const message =
        deed === 'delete'
          ? t('relationships.relationshipsScreen.errors.deleteError')
          : t('relationships.createRelationScreen.error.updateError');
      yield* spawn(() => AlertUtils.alertNoteAsync(t('common.error'), message));
      throw error;
    }
    yield* refreshLists(request);
  }

  return createModuleSaga({
    storageKey: 'relationships-data',
    loadSuccess: Actions.loadSuccess,
    rehydration: Selectors.rehydration,
    watch: () => [
      on(Actions.fetchUserRelationships, list.readPage),
      on(Actions.fetchUserRelationshipsSnapshot, list.rereadHeld),
      on(
        Actions.fetchRelationshipsTypes,
        reading(
          ({contactId}) => api.getRelationshipsTypes(contactId),
          (types, {contactId}) => Actions.fetchTypesSuccess(contactId, types),
        ),
      ),
      onWrite(Actions.updateRelationshipRequest, save),
      onWrite(Actions.changeRelationship, change),
    ],
  })(dependencies);
};
