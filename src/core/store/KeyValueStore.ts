import {buildSettings} from '#/core/config/buildSettings';
import {createKeyedQueue} from '#/core/utils/createKeyedQueue';
import {describeError} from '#/core/utils/describeError';
import {isRecord} from '#/core/utils/values';
import {cipher} from '#/platform/cipher';
import {otherWindows} from '#/platform/otherWindows';
import {storage} from '#/platform/storage';

import {parseInPieces, stringifyInPieces} from './jsonInPieces';

/** Operations on the same key run one after the other, so that a slow save can't undo a later deletion. */
const {inTurn, lastOfKey} = createKeyedQueue();

const read = async (key: string): Promise<any> => {
  try {
    const text = await storage.getItem(key);
    if (!text) return null;
    return await parseInPieces(await cipher.decrypt(text, KeyValueStore.secretKey));
  } catch (error) {
    console.warn(`ERROR RETRIEVING DATA FROM STORAGE: ${key}: ${describeError(error)}`);
    return undefined;
  }
};

const write = async (key: string, value: unknown, isWanted = () => true) => {
  try {
    // Falsy values are stored unencrypted; `get` returns null or undefined for them.
    const text = value
      ? await cipher.encrypt(await stringifyInPieces(value), KeyValueStore.secretKey)
      : String(value ?? '');
    if (isWanted()) await storage.setItem(key, text);
  } catch (error) {
    console.warn(`ERROR SAVING DATA TO STORAGE: ${key}: ${describeError(error)}`);
  }
};

/** Deletes an entry. If that fails, clears the whole storage, since no data may remain after a logout. */
const remove = async (key: string) => {
  try {
    await storage.removeItem(key);
  } catch (error) {
    console.warn(`ERROR DELETING DATA FROM STORAGE: ${key}: ${describeError(error)}`);
    destroying ??= storage.destroy().finally(() => {
      destroying = undefined;
    });
    await destroying;
  }
};
let destroying: Promise<void> | undefined;

/** Encrypted storage on the device. The methods don't use `this`, so they can be passed as callbacks. */
export class KeyValueStore {
  static secretKey = buildSettings.storagePassphrase;

  /** Returns the stored value: null if there is none, undefined if it can't be read. Never rejects. */
  static get(key: string): Promise<any> {
    return inTurn(key, () => read(key));
  }

  /**
   * Resolves when the value is stored. Never rejects: the old value stays if the storage is full, or if the user was
   * changed in another window of the browser.
   */
  static save(key: string, value: unknown): Promise<void> {
    return inTurn(key, () => write(key, value, () => !otherWindows.isReplaced()));
  }

  /** Merges a record into the stored one; a string replaces the stored value. */
  static update(key: string, value: string | object): Promise<void> {
    return inTurn(key, async () => {
      if (typeof value === 'string') return write(key, value);
      const stored = await read(key);
      return write(key, {...(isRecord(stored) ? stored : {}), ...value});
    });
  }

  /** Resolves when the entry is gone. Rejects only if the storage can't be cleared either. */
  static delete(key: string): Promise<void> {
    return inTurn(key, () => remove(key));
  }

  /** Waits until everything is written, at most `timeout` milliseconds. Called before the app restarts itself. */
  static async whenSaved(timeout: number): Promise<void> {
    let isLate = false;
    let timer: ReturnType<typeof setTimeout>;
    const late = new Promise<void>((resolve) => {
      timer = setTimeout(() => {
        isLate = true;
        resolve();
      }, timeout);
    });
    // New saves may begin during the wait.
    while (lastOfKey.size && !isLate) await Promise.race([Promise.allSettled([...lastOfKey.values()]), late]);
    clearTimeout(timer!);
  }
}
