import type {RequestStatus} from './requestActions';
import {useAppSelector} from './useAppSelector';

/** How the request that is followed under this key stands; nothing while there was none. */
export const useRequestStatus = (key = ''): RequestStatus | undefined =>
  useAppSelector(({global}) => global.requestStatus[key]);
