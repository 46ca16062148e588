import type {Action} from 'redux';
import type {Channel, PuttableChannel, Task} from 'redux-saga';
import * as effects from 'redux-saga/effects';
import type {ActionPattern, Effect, SagaReturnType} from 'redux-saga/effects';

import type {RootState} from './RootState';

/**
 * The effects of redux-saga for `yield*`, which unlike a plain `yield` returns the result with its type:
 *
 *   const state = yield* select();
 *
 * Effects that are passed to `all` or `race` need no `yield*` of their own.
 */
type Step<Result> = {[Symbol.iterator]: () => Generator<Effect, Result, any>};

const step = (effect: Effect): Step<any> =>
  Object.assign(effect, {
    *[Symbol.iterator](): Generator<Effect, any, any> {
      return yield effect;
    },
  });

type AnyFunction = (...args: any[]) => any;
type NotUndefined = NonNullable<unknown> | null;
type ResultOf<Part> = Part extends {[Symbol.iterator]: () => Generator<any, infer Result, any>} ? Result : Part;

export const call = <Run extends AnyFunction>(run: Run, ...args: Parameters<Run>): Step<SagaReturnType<Run>> =>
  step(effects.call(run, ...args));
export const fork = <Run extends AnyFunction>(run: Run, ...args: Parameters<Run>): Step<Task<SagaReturnType<Run>>> =>
  step(effects.fork(run, ...args));
export const spawn = <Run extends AnyFunction>(run: Run, ...args: Parameters<Run>): Step<Task<SagaReturnType<Run>>> =>
  step(effects.spawn(run, ...args));
export const join = <Result>(task: Task<Result>): Step<Result> => step(effects.join(task));
export const cancel = (task: Task): Step<void> => step(effects.cancel(task));
export const delay = (ms: number): Step<true> => step(effects.delay(ms));

export function put<Sent extends Action>(action: Sent): Step<Sent>;
export function put<Message extends NotUndefined>(channel: PuttableChannel<Message>, message: Message): Step<Message>;
export function put(...args: [any, any?]) {
  return step((effects.put as AnyFunction)(...args));
}

export function take<Message extends NotUndefined>(channel: Channel<Message>): Step<Message>;
export function take<Taken extends Action>(pattern: ActionPattern<Taken>): Step<Taken>;
export function take(pattern: any) {
  return step(effects.take(pattern));
}

export function select(): Step<RootState>;
export function select<Selector extends AnyFunction>(selector: Selector): Step<ReturnType<Selector>>;
export function select(selector?: AnyFunction) {
  return step(selector ? effects.select(selector) : effects.select());
}

type ResultsOf<Parts> = {-readonly [Name in keyof Parts]: ResultOf<Parts[Name]>};

export const all = <const Parts extends readonly unknown[] | Record<string, unknown>>(
  parts: Parts,
): Step<ResultsOf<Parts>> => step(effects.all(parts as any));
export const race = <const Parts extends readonly unknown[] | Record<string, unknown>>(
  parts: Parts,
): Step<Partial<ResultsOf<Parts>>> => step(effects.race(parts as any));

export const takeEvery = (pattern: ActionPattern, run: AnyFunction): Step<Task> =>
  step(effects.takeEvery(pattern, run));
export const takeLatest = (pattern: ActionPattern, run: AnyFunction): Step<Task> =>
  step(effects.takeLatest(pattern, run));
export const throttle = (ms: number, pattern: ActionPattern, run: AnyFunction): Step<Task> =>
  step(effects.throttle(ms, pattern, run));
