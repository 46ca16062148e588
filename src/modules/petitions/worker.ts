import {put} from '#/core/store/effects';
import type {RootWorker, WorkerDependencies} from '#/core/store/FeatureModule';
import {fetchAndStore} from '#/core/store/fetchAndStore';
import {createModuleSaga, on} from '#/core/store/moduleSaga';
import type {Id} from '#/core/utils/values';
import {questionsIn} from '#/ui-kit/poll/questions';

import {Actions} from './actions';
import {PetitionsApi} from './api';
import {opening, watchPetitionPages} from './petitionPages';
import {Selectors} from './slice';

export const createSaga = (dependencies: WorkerDependencies): RootWorker => {
  const api = new PetitionsApi(dependencies.restApi);

  const fetchList = {
    new: fetchAndStore((contactId: Id) => api.getNewPetitions(contactId), Actions.fetchPetitionsNewListSuccess),
    completed: fetchAndStore(
      (contactId: Id) => api.getCompletedPetitions(contactId),
      Actions.fetchPetitionsCompletedListSuccess,
    ),
  };

  const readAnswers = async (petitionId: Id, contactId: Id = '') => {
    const [signed] = await api.getCompletedPetitionValues(petitionId, contactId);
    return questionsIn(signed?.activity_profile, true);
  };

  return createModuleSaga({
    storageKey: 'petitions-data',
    loadSuccess: Actions.loadSuccess,
    rehydration: Selectors.rehydration,
    watch: () => [
      on(Actions.fetchPetitionsList, ({payload: {key, contactId}}) => fetchList[key](contactId)),
      on(Actions.refreshPetitionsLists, function* ({contactId}) {
        yield* put(Actions.fetchPetitionsList({key: 'new', contactId}));
        yield* put(Actions.fetchPetitionsList({key: 'completed', contactId}));
      }),
      on(
        Actions.fetchPetitionSignedData,
        fetchAndStore(
          ({payload}) => readAnswers(payload.petitionId, payload.contactId),
          (data, {requestKey}) => Actions.fetchPetitionSuccess(data, requestKey),
        ),
        opening,
      ),
      ...watchPetitionPages(Actions, {
        readStructure: async (petitionId) => (await api.getPetition(petitionId)).values?.[0],
        submit: (submission) => api.submitPetition(submission),
        readAnswers,
        // The list of unsigned petitions still contains this one.
        onSignedBefore: ({contact_id}) => Actions.refreshPetitionsLists(contact_id ?? ''),
      }),
    ],
  })(dependencies);
};
