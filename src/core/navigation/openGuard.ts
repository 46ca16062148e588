import type {OpenOptions} from './types';

/**
 * Drops the second tap of a hurried finger: the same screen within `sameWithin` milliseconds, any screen within
 * `anyWithin`. A refusal does not renew the time.
 */
export const makeOpenGuard = ({anyWithin, sameWithin}: {anyWithin: number; sameWithin: number}) => {
  let last = {time: 0, what: ''};
  return (screenId: string, options: OpenOptions) => {
    const now = Date.now();
    const what = `${screenId} ${toJson(options, withoutPasswords)}`;
    const passed = now - last.time;
    // A clock that was set back meanwhile would close every screen until it has caught up.
    const isHurried = passed >= 0 && (passed < anyWithin || (passed < sameWithin && what === last.what));
    if (isHurried) return false;
    last = {time: now, what};
    return true;
  };
};

/** What was opened last is remembered for long: longer than a password may be. */
const withoutPasswords = (name: string, value: unknown) => (/password/i.test(name) ? undefined : value);

/** Properties may hold anything, a component or a record that refers to itself too. */
const toJson = (value: unknown, replacer?: typeof withoutPasswords) => {
  try {
    return JSON.stringify(value, replacer) ?? '';
  } catch {
    return '…';
  }
};

const isSecret = /password|token|api_?key|site_?key|^key$|^code$/i;

/** Properties for the crash log: without secrets, and addresses without their query part, which holds keys. */
export const describeProps = (props: Record<string, unknown>): string => {
  const kept = Object.entries(props).filter(([name]) => !isSecret.test(name));
  return toJson(Object.fromEntries(kept)).replace(/(https?:\/\/[^"?#\s]*)[?#][^"\s]*/g, '$1');
};
