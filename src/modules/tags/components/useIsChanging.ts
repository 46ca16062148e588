import {useAppSelector} from '#/core/store/useAppSelector';
import type {Id} from '#/core/utils/values';

import {Actions} from '../actions';
import type {TagItem} from '../types';

/** Tells which tags the contact is just being given, or losing. */
export const useIsChanging = (contactId: Id) => {
  const requestStatus = useAppSelector(({global}) => global.requestStatus);
  return ({id}: TagItem) => requestStatus[Actions.updateTag(contactId, id, true).requestKey] === 'inprogress';
};
