import {standIn} from '../standIn';
import type {AddressBook, AddressBookEntry, AddressBookPermission} from './types';

/** Off unless a test sets `isAvailable`, since the app must not say that it has added somebody to this device. */
const state = standIn('addressBook', {
  isAvailable: false,
  permission: 'undetermined' as AddressBookPermission,
  /** The user's answer to the permission request. */
  answer: 'granted' as AddressBookPermission,
  entries: [] as (AddressBookEntry & {id: string})[],
});

const find = (id: string) => state.entries.find((entry) => entry.id === id);

export const addressBook: AddressBook = {
  get isAvailable() {
    return state.isAvailable;
  },
  getPermission: async () => state.permission,
  requestPermission: async () => {
    if (state.permission === 'undetermined') state.permission = state.answer;
    return state.permission;
  },
  getAll: async () => [...state.entries],
  getById: async (id) => find(id) ?? null,
  add: async (entry) => {
    const id = String(1 + Math.max(0, ...state.entries.map((other) => Number(other.id) || 0)));
    state.entries.push({...entry, id});
    return id;
  },
  update: async (entry) => {
    const existing = find(entry.id);
    if (!existing) throw new Error(`The address book has no entry ${entry.id}`);
    Object.assign(existing, entry);
  },
  remove: async (id) => {
    state.entries = state.entries.filter((entry) => entry.id !== id);
  },
};
