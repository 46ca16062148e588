import type {TrackedAction} from '#/core/store/requestActions';
import {useAppSelector} from '#/core/store/useAppSelector';
import {isSet} from '#/core/utils/values';
import {Actions as PublicActions} from '#/modules/publicPetitions/actions';
import {Selectors as PublicSelectors} from '#/modules/publicPetitions/slice';

import {Actions} from '../actions';
import {Selectors} from '../slice';

/** The pages of a petition are the same for users and visitors, but each have their own part of the state. */
export const usePetitionModule = () => {
  const userId = useAppSelector(({auth}) => auth.userId);
  const isVisitor = !isSet(userId);
  const held = useAppSelector((state) => (isVisitor ? state.publicPetitions : state.petitions));
  return {
    isVisitor,
    userId,
    Actions: isVisitor ? PublicActions : Actions,
    isSigned: isVisitor ? PublicSelectors.isSigned : Selectors.isSigned,
    /** The questions that this request has read, as long as no other petition's have come since. */
    questionsReadBy: ({requestKey}: TrackedAction) => {
      if (requestKey === held.petitionReadBy) return held.petition;
      return requestKey === held.checkProfileReadBy ? held.checkProfile : undefined;
    },
  };
};
