import {spawnSync} from 'node:child_process';

import {quietExpo, root} from './setup.mjs';

// Modules name what they export a second time for the case that it changes later. Nothing in the browser app does, and
// without these names its first screen is there sooner.
const forPlatform = {web: {EXPO_UNSTABLE_LIVE_BINDINGS: '0'}};

/** Exports one of the app's targets to `dist/<folder>`. What the bundler says is shown when it fails. */
export const exportApp = (platform, folder = platform, env = {}) => {
  console.log(`Building dist/${folder} …`);
  const {status, stdout, stderr} = spawnSync(
    process.execPath,
    ['node_modules/expo/bin/cli', 'export', '--platform', platform, '--output-dir', `dist/${folder}`],
    {cwd: root, encoding: 'utf8', maxBuffer: Infinity, env: {...quietExpo, ...forPlatform[platform], ...env}},
  );
  if (status !== 0) console.error(stdout + stderr);
  return status === 0;
};
