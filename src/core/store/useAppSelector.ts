import {useSelector} from 'react-redux';

import type {RootState} from './RootState';

/** `useSelector`, typed for the app's state: `useAppSelector(({contacts}) => contacts.filter)`. */
export const useAppSelector = useSelector.withTypes<RootState>();
