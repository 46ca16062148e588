import {all, call} from './effects';

type Operation = (request: any) => Generator<any, unknown, any>;

/**
 * Runs the operations in parallel. If one fails, the others still finish, so that their results are shown; then the
 * first error is thrown.
 */
export function* settleAll(parts: Operation[]) {
  const failures: unknown[] = [];
  const guard = function* (part: Operation) {
    try {
      yield* part({});
    } catch (error) {
      failures.push(error);
    }
  };
  yield* all(parts.map((part) => call(guard, part)));
  if (failures.length) throw failures[0];
}
