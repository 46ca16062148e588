import {useAppSelector} from '#/core/store/useAppSelector';
import type {Id} from '#/core/utils/values';

import {Actions} from '../actions';
import type {TagItem} from '../types';

/** Returns a function that says whether a tag is just being added to the contact, or removed. */
export const useIsChanging = (contactId: Id) => {
  const requestStatus = useAppSelector(({global}) => global.requestStatus);
  return ({id}: TagItem) => requestStatus[Actions.updateTag(contactId, id, true).requestKey] === 'inprogress';
};
