import {createModuleActions} from '#/core/store/moduleActions';
import type {Id} from '#/core/utils/values';
import {petitionPageActions} from '#/modules/petitions/petitionPages';
import type {Petition} from '#/modules/surveys/types';
import type {PollQuestion} from '#/ui-kit/poll/types';

import type {PublicPetitionsState} from './slice';

export const {Actions, ActionTypes} = createModuleActions('PUBLIC-PETITIONS', {
  ...petitionPageActions,
  /** The site has one list for all visitors: what was signed here, the phone knows. */
  fetchPetitionsList: () => ({}),
  fetchPetitionsListSuccess: (data: Petition[]) => ({data}),
  fetchPetitionsListError: () => ({}),
  /** The questions of a petition, to be shown with what was answered on this phone. */
  setPetitionSignedData: (data: PollQuestion[], petitionId: Id) => ({data, petitionId}),
  loadSuccess: (data: Partial<PublicPetitionsState>) => ({data}),
});
