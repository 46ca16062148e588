import {useSelector} from 'react-redux';

import type {RootState} from './RootState';

/** `useSelector` that knows the state: `useAppSelector(({contacts}) => contacts.filter)`. */
export const useAppSelector = useSelector.withTypes<RootState>();
