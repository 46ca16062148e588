import {buildSettings} from '#/core/config/buildSettings';
import {createTurns} from '#/core/utils/createTurns';
import {describeError} from '#/core/utils/describeError';
import {isRecord} from '#/core/utils/values';
import {cipher} from '#/platform/cipher';
import {otherWindows} from '#/platform/otherWindows';
import {storage} from '#/platform/storage';

import {parseInPieces, stringifyInPieces} from './jsonInPieces';

/** A deletion must not be overtaken by the large save that began before it. */
const {inTurn, lastOfKey} = createTurns();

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
    // An empty value is stored as it is; reading gives nothing for it.
    const text = value
      ? await cipher.encrypt(await stringifyInPieces(value), KeyValueStore.secretKey)
      : String(value ?? '');
    if (isWanted()) await storage.setItem(key, text);
  } catch (error) {
    console.warn(`ERROR SAVING DATA TO STORAGE: ${key}: ${describeError(error)}`);
  }
};

/** Entries are deleted when a user leaves. If that fails for one, the whole storage is emptied: nothing may stay. */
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

/** Values that outlive the app's end, encrypted. The operations need no `this`, so they can be handed around. */
export class KeyValueStore {
  static secretKey = buildSettings.storagePassphrase;

  /** The stored value: null when there is none, undefined when it can't be read. Never fails. */
  static get(key: string): Promise<any> {
    return inTurn(key, () => read(key));
  }

  /**
   * Ends when the value is stored. Never fails: what stood there stays when the storage is full, or when another window of
   * the browser has put another user's data there.
   */
  static save(key: string, value: unknown): Promise<void> {
    return inTurn(key, () => write(key, value, () => !otherWindows.isReplaced()));
  }

  /** Merges a record into the stored one; a text replaces the stored value. */
  static update(key: string, value: string | object): Promise<void> {
    return inTurn(key, async () => {
      if (typeof value === 'string') return write(key, value);
      const stored = await read(key);
      return write(key, {...(isRecord(stored) ? stored : {}), ...value});
    });
  }

  /** Ends when the entry is gone, if need be with all others. */
  static delete(key: string): Promise<void> {
    return inTurn(key, () => remove(key));
  }

  /** Ends when nothing is left to be written, or after `longestWait` milliseconds: before the app restarts itself. */
  static async whenSaved(longestWait: number): Promise<void> {
    let isLate = false;
    let timer: ReturnType<typeof setTimeout>;
    const late = new Promise<void>((end) => {
      timer = setTimeout(() => {
        isLate = true;
        end();
      }, longestWait);
    });
    // While one entry is being written, another save may begin.
    while (lastOfKey.size && !isLate) await Promise.race([Promise.allSettled([...lastOfKey.values()]), late]);
    clearTimeout(timer!);
  }
}
