import {standIn} from '../standIn';
import type {Biometrics} from './types';

const state = standIn('biometrics', {isAvailable: false, succeeds: true});

export const biometrics: Biometrics = {
  isAvailable: async () => state.isAvailable,
  authenticate: async () => state.succeeds,
};
