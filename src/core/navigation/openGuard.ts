import type {OpenOptions, PageId} from './types';

type OpenGuardOptions = {
  anyWithin: number;
  sameWithin: number;
  /** Whether a page is still open. A closed page may be opened again immediately. */
  isOpen: (page: PageId) => boolean;
};

const NOTHING = {time: 0, what: '', page: ''};

/**
 * Drops accidental second taps: on the same screen for `sameWithin` milliseconds, on any screen for `anyWithin`. A
 * dropped tap doesn't restart the time.
 */
export const makeOpenGuard = ({anyWithin, sameWithin, isOpen}: OpenGuardOptions) => {
  let last = NOTHING;
  const passed = () => Date.now() - last.time;
  const describe = (screenId: string, {passProps}: OpenOptions) => `${screenId} ${toJson(passProps, withoutPasswords)}`;

  /** Whether the page that was opened last has this screen and these properties, and is still open. */
  const isAlreadyOpen = (screenId: string, options: OpenOptions) =>
    describe(screenId, options) === last.what && isOpen(last.page);
  const waitingTime = (screenId: string, options: OpenOptions): number => {
    // After the clock was set back, every screen would otherwise be refused until it has caught up.
    if (passed() < 0 || !isOpen(last.page)) return 0;
    return Math.max(0, (isAlreadyOpen(screenId, options) ? sameWithin : anyWithin) - passed());
  };

  return {
    isAlreadyOpen,
    waitingTime,
    allows: (screenId: string, options: OpenOptions) =>
      options.isAutomatic ? !isAlreadyOpen(screenId, options) : waitingTime(screenId, options) === 0,
    rememberOpened(screenId: string, options: OpenOptions, page: PageId) {
      last = {time: Date.now(), what: describe(screenId, options), page};
    },
    /** Called when the root is replaced, so that nothing of a former user is kept. */
    forget() {
      last = NOTHING;
    },
  };
};

export type OpenGuard = ReturnType<typeof makeOpenGuard>;

/** Leaves out passwords, since the description of the last page is kept in memory. */
const withoutPasswords = (name: string, value: unknown) => (/password/i.test(name) ? undefined : value);

/** Returns a placeholder for properties that can't be converted, such as records with circular references. */
const toJson = (value: unknown, replacer: typeof withoutPasswords) => {
  try {
    return JSON.stringify(value, replacer) ?? '';
  } catch {
    return '…';
  }
};
