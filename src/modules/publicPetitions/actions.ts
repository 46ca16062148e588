import {createModuleActions} from '#/core/store/moduleActions';
import type {Id} from '#/core/utils/values';
import {petitionPageActions} from '#/modules/petitions/petitionPages';
import type {Petition} from '#/modules/surveys/types';
import type {PollQuestion} from '#/ui-kit/poll/types';

import type {PublicPetitionsState} from './slice';

export const {Actions, ActionTypes} = createModuleActions('PUBLIC-PETITIONS', {
  ...petitionPageActions,
  /** Fetches all petitions of the site. Only the phone knows which of them were signed on it. */
  fetchPetitionsList: () => ({requestKey: 'fetchPublicPetitionsList'}),
  fetchPetitionsListSuccess: (data: Petition[]) => ({data}),
  /** Stores a petition's questions, with the answers that were given on this phone. */
  setPetitionSignedData: (data: PollQuestion[], petitionId: Id) => ({data, petitionId}),
  loadSuccess: (data: Partial<PublicPetitionsState>) => ({data}),
});
