import {secureStorage} from '#/platform/secureStorage';
import {slowHash} from '#/platform/slowHash';
import {storage} from '#/platform/storage';

const PIN = 'pinCode';
const ATTEMPTS = 'pinAttemptsRNPin';
const LOCKED_AT = 'timePinLockedRNPin';

const MAX_ATTEMPTS = 3;
export const PIN_LOCK_MS = 300_000;

/**
 * The PIN and its failed tries, which outlive the app's end. Of the PIN only a slow hash is kept, and in the phone's
 * credential store alone; the tries and the time of the lock tell nothing about it.
 */
export const PinStore = {
  hasUserSetPinCode: async () => Boolean(await secureStorage.getItem(PIN)),

  setUserPinCode: async (pin: string) => secureStorage.setItem(PIN, await slowHash.create(pin)),

  /**
   * A try is counted before it is compared, and one that can't be counted isn't compared: with a full storage the others
   * would be free.
   */
  isUserPinCode: async (pin: string) => {
    const hash = await secureStorage.getItem(PIN);
    await PinStore.addTry();
    return hash !== null && slowHash.matches(pin, hash);
  },

  deleteUserPinCode: () => secureStorage.removeItem(PIN),

  /** The third one locks the entry, unless it is right and all are forgotten. */
  addTry: async () => {
    const tries = (Number(await storage.getItem(ATTEMPTS)) || 0) + 1;
    // The lock first: an app that is ended in between must not come back with tries that nobody counts any more.
    if (tries >= MAX_ATTEMPTS) await storage.setItem(LOCKED_AT, new Date().toISOString());
    await storage.setItem(ATTEMPTS, String(tries));
  },

  /** When entry is possible again, in milliseconds since 1970; 0 while it isn't locked. */
  getLockEnd: async (): Promise<number> => {
    const lockedAt = Date.parse((await storage.getItem(LOCKED_AT)) ?? '');
    return Number.isNaN(lockedAt) ? 0 : lockedAt + PIN_LOCK_MS;
  },

  /** Forgets the failed tries and the lock. */
  resetPinCodeInternalStates: async () => {
    await storage.removeItem(ATTEMPTS);
    await storage.removeItem(LOCKED_AT);
  },
};
