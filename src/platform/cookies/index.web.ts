import {standIn} from '../standIn';
import type {Cookies} from './types';

// Only recorded, as a page can't set another site's cookies.
const state = standIn('cookies', {sites: {} as Record<string, Record<string, string>>});

export const cookies: Cookies = {
  set: async (site, name, value) => {
    state.sites[site] = {...state.sites[site], [name]: value};
  },
  clearAll: async () => {
    state.sites = {};
  },
};
