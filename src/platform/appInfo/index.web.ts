import {standIn} from '../standIn';
import type {AppInfo} from './types';
import version from './version.json';

const state = standIn('appInfo', {isObscured: false, openedSettings: 0});

export const appInfo: AppInfo = {
  ...version,
  restart: () => location.reload(),
  openSettings: async () => {
    state.openedSettings++;
  },
  obscureInTaskSwitcher: (on) => {
    state.isObscured = on;
  },
};
