import {useAppSelector} from '#/core/store/useAppSelector';
import {isSet} from '#/core/utils/values';
import {Actions as PublicActions} from '#/modules/publicPetitions/actions';

import {Actions} from '../actions';

/** The pages of a petition are the same for users and visitors, but each have their own part of the state. */
export const usePetitionModule = () => {
  const userId = useAppSelector(({auth}) => auth.userId);
  const isVisitor = !isSet(userId);
  const {petition, checkProfile} = useAppSelector((state) => (isVisitor ? state.publicPetitions : state.petitions));
  return {isVisitor, userId, petition, checkProfile, Actions: isVisitor ? PublicActions : Actions};
};
