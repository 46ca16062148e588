import {standIn} from '../standIn';
import type {CrashLog} from './types';

const MAX_LINES = 200;

const state = standIn('crashLog', {
  apiKey: '',
  lines: [] as string[],
  attributes: {} as Record<string, string>,
  userId: '',
  errors: [] as {code: number; message: string}[],
});

export const crashLog: CrashLog = {
  start: (apiKey) => {
    state.apiKey = apiKey;
  },
  log: (line) => {
    state.lines.push(line);
    if (state.lines.length > MAX_LINES) state.lines.shift();
  },
  setAttribute: (name, value) => {
    state.attributes[name] = value;
  },
  setUserId: (id) => {
    state.userId = id;
  },
  recordError: (code, message) => void state.errors.push({code, message}),
};
