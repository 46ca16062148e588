import {call} from 'typed-redux-saga/macro';

import type {WorkerDependencies} from '#/core/store/FeatureModule';
import {isRecord} from '#/core/utils/values';

import type {PublicRegistrations} from '../publicRegistrations';

type Store = WorkerDependencies['keyValueStore'];

/** Outlives logouts and changes of site: nobody could give a visitor these back. */
const KEY = 'myPublicEvents';

export function* readRegistrations(store: Store): Generator<any, PublicRegistrations, any> {
  const stored = yield* call(store.get, KEY);
  return isRecord(stored) ? stored : {};
}

export function* addRegistrations(store: Store, added: PublicRegistrations) {
  yield* call(store.update, KEY, added);
}
