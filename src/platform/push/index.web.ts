import {standIn} from '../standIn';
import type {Push, PushMessage} from './types';

type Listener<Value> = (value: Value) => void;

const createEvent = <Value>() => {
  const listeners = new Set<Listener<Value>>();
  return {
    emit: (value: Value) => listeners.forEach((listener) => listener(value)),
    subscribe: (listener: Listener<Value>) => {
      listeners.add(listener);
      return () => void listeners.delete(listener);
    },
  };
};

const received = createEvent<PushMessage>();
const opened = createEvent<PushMessage>();
const refreshed = createEvent<string>();

/**
 * Off unless a test has set `window.fernhopPlatform = {push: {isAvailable: true}}` before the app starts, since a site
 * must not get tokens that lead nowhere. `receive`, `open` and `refreshToken` then simulate the push service.
 */
const state = standIn('push', {
  isAvailable: false,
  permission: 'undetermined' as 'undetermined' | 'granted' | 'denied',
  /** The user's answer to the permission request. */
  answer: 'granted' as 'granted' | 'denied',
  token: 'browser-token',
  channels: [] as string[],
  shown: [] as PushMessage[],
  initial: null as PushMessage | null,
  receive: received.emit,
  open: opened.emit,
  refreshToken: refreshed.emit,
});

export const push: Push = {
  get isAvailable() {
    return state.isAvailable;
  },
  hasPermission: async () => state.permission === 'granted',
  requestPermission: async () => {
    if (state.permission === 'undetermined') state.permission = state.answer;
    if (state.permission !== 'granted') throw new Error('Failed to grant permission');
  },
  getToken: async () => state.token,
  onTokenRefresh: refreshed.subscribe,
  createChannel: async ({id}) => void state.channels.push(id),
  show: async (message) => void state.shown.push(message),
  clear: async () => void state.shown.splice(0),
  onReceived: received.subscribe,
  onOpened: opened.subscribe,
  getInitial: async () => state.initial,
};
