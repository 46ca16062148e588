import type {OpenOptions, PageId} from './types';

type OpenGuardOptions = {
  anyWithin: number;
  sameWithin: number;
  /** Whether a page that was opened stands still. One that was closed may be opened again at once. */
  isOpen: (page: PageId) => boolean;
};

const NOTHING = {time: 0, what: '', page: ''};

/**
 * Drops the second tap of a hurried finger: the same screen within `sameWithin` milliseconds, any screen within
 * `anyWithin`. A refusal does not renew the time.
 */
export const makeOpenGuard = ({anyWithin, sameWithin, isOpen}: OpenGuardOptions) => {
  let last = NOTHING;
  const passed = () => Date.now() - last.time;
  const describe = (screenId: string, {passProps}: OpenOptions) => `${screenId} ${toJson(passProps, withoutPasswords)}`;

  /** The last page that was opened is this screen with these properties, and hasn't been closed. */
  const isStanding = (screenId: string, options: OpenOptions) =>
    describe(screenId, options) === last.what && isOpen(last.page);
  const waitingTime = (screenId: string, options: OpenOptions): number => {
    // A clock that was set back meanwhile would close every screen until it has caught up.
    if (passed() < 0 || !isOpen(last.page)) return 0;
    return Math.max(0, (isStanding(screenId, options) ? sameWithin : anyWithin) - passed());
  };

  return {
    isStanding,
    waitingTime,
    allows: (screenId: string, options: OpenOptions) =>
      options.isAnswer ? !isStanding(screenId, options) : waitingTime(screenId, options) === 0,
    noteOpened(screenId: string, options: OpenOptions, page: PageId) {
      last = {time: Date.now(), what: describe(screenId, options), page};
    },
    /** When the user changes, what the last page was opened with is nobody's business any more. */
    forget() {
      last = NOTHING;
    },
  };
};

export type OpenGuard = ReturnType<typeof makeOpenGuard>;

/** What was opened last is remembered for long: longer than a password may be. */
const withoutPasswords = (name: string, value: unknown) => (/password/i.test(name) ? undefined : value);

/** Properties may hold anything, a component or a record that refers to itself too. */
const toJson = (value: unknown, replacer: typeof withoutPasswords) => {
  try {
    return JSON.stringify(value, replacer) ?? '';
  } catch {
    return '…';
  }
};
