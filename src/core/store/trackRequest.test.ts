import {runSaga} from 'redux-saga';
import {delay} from 'typed-redux-saga/macro';

import {trackRequest} from './trackRequest';

test('what follows a request is not done when it was ended', async () => {
  const next = jest.fn();
  const dispatched: {type: string}[] = [];
  const task = runSaga({dispatch: (action: {type: string}) => dispatched.push(action)}, function* () {
    const isSaved = yield* trackRequest('updateNote-5', 'UPDATE NOTE ERROR', function* () {
      yield* delay(1000);
    });
    next(isSaved);
  });
  task.cancel();
  await new Promise(setImmediate);
  expect(dispatched.map(({type}) => type)).toEqual(['QUIL/GLOBAL/REQUEST_IN_PROGRESS', 'QUIL/GLOBAL/REQUEST_CANCELED']);
  expect(next).not.toHaveBeenCalled();
});
