import {QuilApiError} from '#/core/api/RestApi';
import {t} from '#/core/i18n/t';
import {alertFailure} from '#/core/store/alertFailure';
import {createFormMemory} from '#/core/store/createOnce';
import {call, put, select} from '#/core/store/effects';
import type {RootWorker, WorkerDependencies} from '#/core/store/FeatureModule';
import {fetchAndStore} from '#/core/store/fetchAndStore';
import {createModuleSaga, on, onWrite} from '#/core/store/moduleSaga';
import {createPagedList} from '#/core/store/pagedList';
import {given, type Id} from '#/core/utils/values';

import {Actions} from './actions';
import {RelationshipsApi} from './api';
import {DUPLICATE, DuplicateRelationships} from './DuplicateRelationships';
import {listOf, relations, Selectors} from './slice';
import type {RelationsKey} from './types';

type ListRequest = {contactId: Id; pageKey: RelationsKey; reset?: boolean};
const keyOf = ({contactId, pageKey}: ListRequest) => listOf(contactId, pageKey);

const isDuplicate = (error: unknown) => error instanceof QuilApiError && error.message === DUPLICATE;

export const createSaga = (dependencies: WorkerDependencies): RootWorker => {
  const api = new RelationshipsApi(dependencies.restApi);
  const createOnce = createFormMemory();

  const list = createPagedList({
    name: 'RELATIONSHIPS',
    list: relations,
    keyOf,
    *fetchRows(range, {contactId, pageKey}: ListRequest) {
      return yield* call(() => api.getRelationships(contactId, pageKey, range));
    },
    pageFetched: (rows, request) => Actions.fetchDataSuccess(keyOf(request), rows, Boolean(request.reset)),
    pageFailed: (request) => Actions.fetchDataFailure(keyOf(request)),
    refetching: {
      started: () => Actions.fetchUserRelationshipsSnapshotStarted(),
      fetched: (rows, count, request) => Actions.fetchUserRelationshipsSnapshotSuccess(keyOf(request), rows, count),
      failed: () => Actions.fetchUserRelationshipsSnapshotError(),
    },
  });

  /** Saves one after the other, to know what was created before a failure. The site refuses duplicates. */
  function* save({params}: ReturnType<typeof Actions.updateRelationshipRequest>) {
    const {formId, contactId, assignedContacts, relationTypeId, contactPositionA, startDate, endDate} = params;
    const {relationsById} = (yield* select()).relationships;
    let duplicates = 0;
    for (const otherId of assignedContacts) {
      const [sideA, sideB] = contactPositionA ? [contactId, otherId] : [otherId, contactId];
      const sides = {contact_id_a: sideA, contact_id_b: sideB, relationship_type_id: relationTypeId};
      const fields = {
        ...(relationTypeId && sides),
        start_date: startDate === '' ? 0 : startDate,
        end_date: endDate === '' ? 0 : endDate,
        sequential: 1,
      };
      try {
        yield* createOnce({
          formId: formId && `${formId}.${relationTypeId}.${otherId}`,
          id: params.relationId,
          knownIds: Object.keys(relationsById),
          find: () => api.findRelationships(sides),
          write: (id) => api.updateRelationship({id, ...fields}),
        });
      } catch (error) {
        if (!isDuplicate(error)) throw error;
        duplicates++;
      }
    }
    if (duplicates) throw new DuplicateRelationships(duplicates);
    // Shows the new dates before the list is re-fetched.
    const changed = relationsById[params.relationId ?? ''];
    if (changed) {
      yield* put(Actions.fetchOneSuccess({...changed, ...given({start_date: startDate, end_date: endDate})}));
    }
  }

  function* changeRelationship({relation, change}: ReturnType<typeof Actions.changeRelationship>) {
    const {id} = relation;
    try {
      yield* call(() =>
        change === 'delete'
          ? api.deleteRelationship(id)
          : api.updateRelationship({id, is_active: change === 'enable' ? 1 : 0}),
      );
    } catch (error) {
      const message =
        change === 'delete'
          ? t('relationships.relationshipsScreen.errors.deleteError')
          : t('relationships.createRelationScreen.error.updateError');
      yield* alertFailure(error, message);
      throw error;
    }
    yield* put(Actions.changeRelationshipSuccess(id));
  }

  return createModuleSaga({
    storageKey: 'relationships-data',
    loadSuccess: Actions.loadSuccess,
    rehydration: Selectors.rehydration,
    watch: () => [
      on(Actions.fetchUserRelationships, list.fetchPage),
      on(Actions.fetchUserRelationshipsSnapshot, list.refetchRows),
      on(
        Actions.fetchOne,
        fetchAndStore(({relationId}) => api.getRelationship(relationId), Actions.fetchOneSuccess),
      ),
      on(
        Actions.fetchRelationshipsTypes,
        fetchAndStore(
          ({contactId}) => api.getRelationshipsTypes(contactId),
          (types, {contactId}) => Actions.fetchTypesSuccess(contactId, types),
        ),
      ),
      onWrite(Actions.updateRelationshipRequest, save, ({params, requestKey}) => params.relationId ?? requestKey),
      onWrite(Actions.changeRelationship, changeRelationship, ({relation}) => relation.id),
    ],
  })(dependencies);
};
