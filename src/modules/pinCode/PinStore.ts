import {NativeUtils} from '#/core/utils/NativeUtils';
import {secureStorage} from '#/platform/secureStorage';
import {slowHash} from '#/platform/slowHash';
import {storage} from '#/platform/storage';

const PIN = 'pinCode';
const ATTEMPTS = 'pinAttemptsRNPin';
const LOCKED_AT = 'timePinLockedRNPin';
/** The same moment in milliseconds since the phone started, by a clock that can't be changed. */
const LOCKED_UPTIME = 'uptimePinLocked';

const MAX_ATTEMPTS = 3;
export const PIN_LOCK_MS = 300_000;

/**
 * Stores the PIN and its failed tries. The PIN is only kept as a slow hash, in the phone's credential store. The tries
 * and the time of the lock are in the normal storage, as they reveal nothing about it.
 */
export const PinStore = {
  hasUserSetPinCode: async () => Boolean(await secureStorage.getItem(PIN)),

  setUserPinCode: async (pin: string) => secureStorage.setItem(PIN, await slowHash.create(pin)),

  /**
   * Counts the try before comparing, and doesn't compare if that fails: with a full storage, tries would be unlimited.
   */
  isUserPinCode: async (pin: string) => {
    // Another browser window may have locked the entry.
    if (await PinStore.getLockLeft()) return false;
    const hash = await secureStorage.getItem(PIN);
    await PinStore.addTry();
    return hash !== null && slowHash.matches(pin, hash);
  },

  deleteUserPinCode: () => secureStorage.removeItem(PIN),

  /** The third try locks the entry. If it was right, the lock is reset. */
  addTry: async () => {
    const tries = (Number(await storage.getItem(ATTEMPTS)) || 0) + 1;
    // The lock first: if the app is killed in between, it has to start locked.
    if (tries >= MAX_ATTEMPTS) await PinStore.lock();
    await storage.setItem(ATTEMPTS, String(tries));
  },

  lock: async () => {
    await storage.setItem(LOCKED_AT, new Date().toISOString());
    await storage.setItem(LOCKED_UPTIME, String(await NativeUtils.getMillisecondsSinceBoot()));
  },

  /**
   * Returns how long the entry is still locked, in milliseconds. Changing the phone's clock doesn't shorten it. When
   * the lock is over, the failed tries are reset.
   */
  getLockLeft: async (): Promise<number> => {
    const lockedAt = Date.parse((await storage.getItem(LOCKED_AT)) ?? '');
    if (Number.isNaN(lockedAt)) return 0;
    const uptime = await NativeUtils.getMillisecondsSinceBoot();
    let passed = uptime - Number((await storage.getItem(LOCKED_UPTIME)) ?? Infinity);
    // After a restart, only the time since then is certain.
    if (passed < 0) passed = Math.min(uptime, Date.now() - lockedAt);
    // The clock was set back, so the remaining time is unknown and the lock starts again.
    if (passed < 0) await PinStore.lock();
    if (passed >= PIN_LOCK_MS) await PinStore.resetPinCodeInternalStates();
    return Math.max(0, PIN_LOCK_MS - Math.max(0, passed));
  },

  /** Resets the failed tries and the lock. */
  resetPinCodeInternalStates: async () => {
    await storage.removeItem(ATTEMPTS);
    await storage.removeItem(LOCKED_AT);
    await storage.removeItem(LOCKED_UPTIME);
  },
};
