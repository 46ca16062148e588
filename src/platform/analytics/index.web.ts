import {standIn} from '../standIn';
import type {Analytics} from './types';

const state = standIn('analytics', {screens: [] as string[], userId: '', properties: {} as Record<string, string>});

export const analytics: Analytics = {
  setCurrentScreen: (name) => void state.screens.push(name),
  setUserId: (id) => {
    state.userId = id;
  },
  setUserProperty: (name, value) => {
    state.properties[name] = value;
  },
};
