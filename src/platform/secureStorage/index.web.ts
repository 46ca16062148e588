import {createStore, del, get, set, type UseStore} from 'idb-keyval';

import type {SecureStorage} from './types';

type SealedText = {iv: Uint8Array<ArrayBuffer>; data: ArrayBuffer};

const KEY = ' key';

// A separate database, so that credentials survive the clearing of the app's storage, as on phones.
let store: UseStore | undefined;
const openStore = () => (store ??= createStore('fernhop-secure', 'entries'));

/** The browser never reveals this key's bytes, so the entries can't be decrypted outside this browser. */
const getKey = async (): Promise<CryptoKey> => {
  const existing = await get<CryptoKey>(KEY, openStore());
  if (existing) return existing;
  const created = await crypto.subtle.generateKey({name: 'AES-GCM', length: 256}, false, ['encrypt', 'decrypt']);
  await set(KEY, created, openStore());
  return created;
};

const sealedStorage: SecureStorage = {
  getItem: async (key) => {
    const sealed = await get<SealedText>(key, openStore());
    if (!sealed) return null;
    const bytes = await crypto.subtle.decrypt({name: 'AES-GCM', iv: sealed.iv}, await getKey(), sealed.data);
    return new TextDecoder().decode(bytes);
  },
  setItem: async (key, value) => {
    const iv = crypto.getRandomValues(new Uint8Array(12));
    const data = await crypto.subtle.encrypt({name: 'AES-GCM', iv}, await getKey(), new TextEncoder().encode(value));
    await set(key, {iv, data}, openStore());
  },
  removeItem: (key) => del(key, openStore()),
};

const createMemoryStorage = (): SecureStorage => {
  const entries = new Map<string, string>();
  return {
    getItem: async (key) => entries.get(key) ?? null,
    setItem: async (key, value) => void entries.set(key, value),
    removeItem: async (key) => void entries.delete(key),
  };
};

export const secureStorage = typeof indexedDB === 'undefined' ? createMemoryStorage() : sealedStorage;
