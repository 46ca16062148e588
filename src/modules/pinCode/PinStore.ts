import {NativeUtils} from '#/core/utils/NativeUtils';
import {secureStorage} from '#/platform/secureStorage';
import {slowHash} from '#/platform/slowHash';
import {storage} from '#/platform/storage';

const PIN = 'pinCode';
const ATTEMPTS = 'pinAttemptsRNPin';
const LOCKED_AT = 'timePinLockedRNPin';
/** The same moment by the clock that nobody can set, in milliseconds since the phone started. */
const LOCKED_UPTIME = 'uptimePinLocked';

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
    // Another window of the browser may have locked it.
    if (await PinStore.getLockLeft()) return false;
    const hash = await secureStorage.getItem(PIN);
    await PinStore.addTry();
    return hash !== null && slowHash.matches(pin, hash);
  },

  deleteUserPinCode: () => secureStorage.removeItem(PIN),

  /** The third one locks the entry, unless it is right and all are forgotten. */
  addTry: async () => {
    const tries = (Number(await storage.getItem(ATTEMPTS)) || 0) + 1;
    // The lock first: an app that is ended in between must not come back with tries that nobody counts any more.
    if (tries >= MAX_ATTEMPTS) await PinStore.lock();
    await storage.setItem(ATTEMPTS, String(tries));
  },

  lock: async () => {
    await storage.setItem(LOCKED_AT, new Date().toISOString());
    await storage.setItem(LOCKED_UPTIME, String(await NativeUtils.getMillisecondsSinceBoot()));
  },

  /**
   * For how long entry is still locked, in milliseconds. Setting the phone's clock shortens nothing. A lock that is over
   * takes the failed tries with it.
   */
  getLockLeft: async (): Promise<number> => {
    const lockedAt = Date.parse((await storage.getItem(LOCKED_AT)) ?? '');
    if (Number.isNaN(lockedAt)) return 0;
    const uptime = await NativeUtils.getMillisecondsSinceBoot();
    let passed = uptime - Number((await storage.getItem(LOCKED_UPTIME)) ?? Infinity);
    // After a restart the phone can vouch for the time since then only.
    if (passed < 0) passed = Math.min(uptime, Date.now() - lockedAt);
    // The clock was set back meanwhile: nobody knows how much is left, so the lock begins anew.
    if (passed < 0) await PinStore.lock();
    if (passed >= PIN_LOCK_MS) await PinStore.resetPinCodeInternalStates();
    return Math.max(0, PIN_LOCK_MS - Math.max(0, passed));
  },

  /** Forgets the failed tries and the lock. */
  resetPinCodeInternalStates: async () => {
    await storage.removeItem(ATTEMPTS);
    await storage.removeItem(LOCKED_AT);
    await storage.removeItem(LOCKED_UPTIME);
  },
};
