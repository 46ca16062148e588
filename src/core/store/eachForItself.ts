import {all, call} from '#/core/store/effects';

type Operation = (request: any) => Generator<any, unknown, any>;

/**
 * Runs the parts side by side, so that one which the site refuses keeps no other from being shown. When all have ended, the
 * first failure is told: to whoever follows the request, and by the worker's frame in the debug log.
 */
export function* eachForItself(parts: Operation[]) {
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
