import {runSaga} from 'redux-saga';

import {QuilApiError, RestApi} from '#/core/api/RestApi';

import {delay} from './effects';
import {trackRequest} from './trackRequest';

const request = {type: 'UPDATE_NOTE', requestKey: 'updateNote-5'};

test('a cancelled request skips what would follow it', async () => {
  const next = jest.fn();
  const dispatched: {type: string}[] = [];
  const task = runSaga({dispatch: (action: {type: string}) => dispatched.push(action)}, function* () {
    yield* trackRequest(request, 'UPDATE NOTE ERROR', function* () {
      yield* delay(1000);
    });
    next();
  });
  task.cancel();
  await new Promise(setImmediate);
  expect(dispatched.map(({type}) => type)).toEqual(['QUIL/GLOBAL/REQUEST_IN_PROGRESS', 'QUIL/GLOBAL/REQUEST_CANCELED']);
  expect(next).not.toHaveBeenCalled();
});

test('a request refused because the login has ended counts as cancelled, not as failed', async () => {
  const dispatched: {type: string}[] = [];
  jest.spyOn(console, 'warn').mockImplementation();
  await runSaga({dispatch: (action: {type: string}) => dispatched.push(action)}, function* () {
    yield* trackRequest(request, 'UPDATE NOTE ERROR', () => {
      throw new QuilApiError('API_ERROR', RestApi.WRONG_API_KEY_ERROR);
    });
  }).toPromise();
  expect(dispatched.at(-1)?.type).toBe('QUIL/GLOBAL/REQUEST_CANCELED');
});
