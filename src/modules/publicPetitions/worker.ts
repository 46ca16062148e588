/*
 * Connects the petition actions to the public requests and to the phone's storage. Fetching a
 * signed petition takes the questions out of the response and passes them on with the petition's
 * id, by which the reducer finds the answers. The pages shared with the other petitions get their
 * requests and the saving as callbacks.
 */
import type {RootWorker, WorkerDependencies} from '#/core/store/FeatureModule';
import {fetchAndStore} from '#/core/store/fetchAndStore';
import {createModuleSaga, createSave, on} from '#/core/store/moduleSaga';
import {opening, watchPetitionPages} from '#/modules/petitions/petitionPages';
import {questionsIn} from '#/ui-kit/poll/questions';

import {Actions} from './actions';
import {PublicPetitionsApi} from './api';
import {Selectors} from './slice';

const STORAGE_KEY = 'public-petition-data';

/**
 * The API needs the REST client from the dependencies, so the saga is put together here and then
 * called with the same dependencies.
 */
export const createSaga = (dependencies: WorkerDependencies): RootWorker => {
  const api = new PublicPetitionsApi(dependencies.restApi);

  return createModuleSaga({
    storageKey: STORAGE_KEY,
    loadSuccess: Actions.loadSuccess,
    rehydration: Selectors.rehydration,
    watch: () => [
      on(
        Actions.fetchPetitionsList,
        fetchAndStore(() => api.getAllPetitions(), Actions.fetchPetitionsListSuccess),
      ),
      on(
        Actions.fetchPetitionSignedData,
        fetchAndStore(
          ({payload}) => api.getPetition(payload.petitionId),
          ({profiles}, {payload}) =>
            Actions.setPetitionSignedData(questionsIn(profiles?.activity_profile?.fields), payload.petitionId),
        ),
        opening,
      ),
      ...watchPetitionPages(Actions, {
        // The same request as for a signed petition, but here the shared pages handle the
        // response.
        readStructure: (petitionId) => api.getPetition(petitionId),
        submit: (submission) => api.submitPetition(submission),
        // Saved at once, not only when the app goes to the background: the site can't tell what a visitor has signed.
        onSigned: createSave(dependencies, STORAGE_KEY, Selectors.rehydration),
      }),
    ],
  })(dependencies);
};
