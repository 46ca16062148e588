import {spawnSync} from 'node:child_process';
import {join} from 'node:path';

import {quickenStart} from './quickStart.mjs';
import {quietExpo, root} from './setup.mjs';

// Without live bindings each export is read only once, which makes the start faster. So exports must never be
// reassigned: the linter checks that for the app's own code, and no package in the browser app does it.
const forPlatform = {web: {EXPO_UNSTABLE_LIVE_BINDINGS: '0'}};

/** Exports one of the app's targets to `dist/<folder>`. Shows the bundler's output only if it fails. */
export const exportApp = (platform, folder = platform, env = {}) => {
  console.log(`Building dist/${folder} …`);
  const {status, stdout, stderr} = spawnSync(
    process.execPath,
    ['node_modules/expo/bin/cli', 'export', '--platform', platform, '--output-dir', `dist/${folder}`],
    {cwd: root, encoding: 'utf8', maxBuffer: Infinity, env: {...quietExpo, ...forPlatform[platform], ...env}},
  );
  if (status !== 0) console.error(stdout + stderr);
  else if (platform === 'web') quickenStart(join(root, 'dist', folder));
  return status === 0;
};
