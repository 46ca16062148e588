import {shallowEqual, useDispatch} from 'react-redux';

import {useFirstAppear} from '#/core/navigation/hooks';
import type {TrackedAction} from '#/core/store/requestActions';
import {useAppSelector} from '#/core/store/useAppSelector';

import type {Reading} from './ReadingState';

/** Reads what a form or filter offers to choose from when it opens, and again what couldn't be read. */
export const useChoices = (...requests: TrackedAction[]): Reading => {
  const dispatch = useDispatch();
  const statuses = useAppSelector(
    ({global}) => requests.map(({requestKey}) => global.requestStatus[requestKey]),
    shallowEqual,
  );
  const hasFailed = statuses.map((status) => status === 'failed');
  useFirstAppear(() => requests.forEach((request) => dispatch(request)));
  return {
    isReading: statuses.includes('inprogress'),
    hasFailed: hasFailed.includes(true),
    read: () => requests.filter((_, i) => hasFailed[i]).forEach((request) => dispatch(request)),
  };
};
