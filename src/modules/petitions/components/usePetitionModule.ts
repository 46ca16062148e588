import type {TrackedAction} from '#/core/store/requestActions';
import {useAppSelector} from '#/core/store/useAppSelector';
import {isSet} from '#/core/utils/values';
import {Actions as PublicActions} from '#/modules/publicPetitions/actions';
import {Selectors as PublicSelectors} from '#/modules/publicPetitions/slice';

import {Actions} from '../actions';
import {Selectors} from '../slice';

/** For a petition's pages, which users and visitors share: returns the actions and the state of the right module. */
export const usePetitionModule = () => {
  const userId = useAppSelector(({auth}) => auth.userId);
  const isVisitor = !isSet(userId);
  const stored = useAppSelector((state) => (isVisitor ? state.publicPetitions : state.petitions));
  return {
    isVisitor,
    userId,
    Actions: isVisitor ? PublicActions : Actions,
    isSigned: isVisitor ? PublicSelectors.isSigned : Selectors.isSigned,
    /** Returns the questions that this request has fetched, unless another petition's have replaced them. */
    questionsReadBy: ({requestKey}: TrackedAction) => {
      if (requestKey === stored.petitionReadBy) return stored.petition;
      return requestKey === stored.checkProfileReadBy ? stored.checkProfile : undefined;
    },
  };
};
