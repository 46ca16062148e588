import {call, put, select} from '#/core/store/effects';
import type {RootWorker, WorkerDependencies} from '#/core/store/FeatureModule';
import {createModuleSaga, on} from '#/core/store/moduleSaga';
import {onReturn} from '#/core/store/onReturn';
import {DateUtils} from '#/core/utils/DateUtils';
import type {Id} from '#/core/utils/values';
import {Selectors as AuthSelectors} from '#/modules/auth/slice';
import {Selectors as GlobalSelectors} from '#/modules/global/slice';

import {Actions} from './actions';
import {CalendarApi} from './api';
import {Selectors} from './slice';

/** A request covers the visible month, one before it and two after. */
const MONTHS_BEFORE = 1;
const MONTHS_TO_END = 3;

type Window = {contactId: Id; start: number; end: number};

export const createSaga = (dependencies: WorkerDependencies): RootWorker => {
  const api = new CalendarApi(dependencies.restApi);

  function* fetchData({contactId, start, end}: Window) {
    yield* put(Actions.fetchDataInProgress({contactId}));
    let hasSucceeded = false;
    try {
      const offset = yield* select(GlobalSelectors.serverTimeZoneUTCOffset);
      const [from, to] = [start, end].map((time) => DateUtils.formatDateToServer(time, offset));
      const data = yield* call(() => api.getData(contactId, from, to));
      // The offset may have changed during the request.
      const serverOffset = yield* select(GlobalSelectors.serverTimeZoneUTCOffset);
      yield* put(Actions.fetchDataSuccess({contactId, start, end, data, serverOffset}));
      hasSucceeded = true;
    } finally {
      if (!hasSucceeded) yield* put(Actions.fetchDataFailure({contactId}));
    }
  }

  /**
   * Fetches the visible month with its neighbours, and everything between these and the months fetched before: a day
   * that was never fetched would look free.
   */
  function* fetchMonth(contactId: Id, month: number) {
    const start = DateUtils.deltaMonthsTimestamp(month, -MONTHS_BEFORE);
    const end = DateUtils.deltaMonthsTimestamp(month, MONTHS_TO_END);
    const {min = end, max = start} = yield* select(Selectors.requestedTimestamps(contactId));
    yield* fetchData({contactId, start: Math.min(start, max), end: Math.max(end, min)});
  }

  /** Re-fetches all loaded entries of a contact's calendar, to show changes made elsewhere. */
  function* fetchSnapshot(contactId?: Id) {
    if (!(yield* select(AuthSelectors.isLoggedIn))) return;
    const id = contactId ?? (yield* select(AuthSelectors.userId));
    const {min: start, max: end} = yield* select(Selectors.requestedTimestamps(id));
    if (start !== undefined && end !== undefined) yield* fetchData({contactId: id, start, end});
  }

  return createModuleSaga({
    storageKey: 'calendar-data',
    loadSuccess: Actions.loadSuccess,
    rehydration: Selectors.rehydration,
    watch: () => [
      on(
        Actions.fetchMonthDataRequest,
        ({payload: {contactId, month}}) => fetchMonth(contactId, month),
        // One slot per month: when the user browses quickly, no month's request is cancelled.
        ({payload: {contactId, month}}) => `${contactId} ${month}`,
      ),
      on(
        Actions.fetchSnapshot,
        ({contactId}) => fetchSnapshot(contactId),
        ({contactId}) => `snapshot ${contactId ?? ''}`,
      ),
      onReturn(() => fetchSnapshot()),
    ],
  })(dependencies);
};
