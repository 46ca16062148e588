import type {Store} from 'redux';

import type {RequestStatus, TrackedAction} from './requestActions';
import type {RootState} from './RootState';

/** The actions whose run has begun. Writes of one key follow each other: the end of one says nothing of the next. */
export const begun = new WeakSet<object>();

/**
 * Starts a tracked request and tells once how it ended: `none` when something else has cancelled it. What the key holds
 * from earlier counts for nothing. Gives a function that stops listening; the request runs on.
 */
export const followRequest = (
  store: Pick<Store<RootState>, 'getState' | 'subscribe' | 'dispatch'>,
  action: TrackedAction,
  onEnd: (status: RequestStatus, error: unknown) => void,
) => {
  const key = action.requestKey;
  const read = () => store.getState().global.requestStatus[key];
  let status = read();
  let hasBegun = false;
  const forget = store.subscribe(() => {
    if (read() === status) return;
    status = read();
    if (status === 'inprogress') hasBegun = begun.has(action);
    else if (hasBegun) {
      forget();
      onEnd(status, store.getState().global.requestError[key]);
    }
  });
  store.dispatch(action);
  return forget;
};
