// Installs what a fresh clone lacks: packages, and a browser for the tests. Uses only Node's own modules, since no
// packages may be installed yet.
import {spawnSync} from 'node:child_process';
import {existsSync, statSync} from 'node:fs';
import {dirname, join} from 'node:path';
import {fileURLToPath} from 'node:url';

import {findChromium, missingChromium} from './findChromium.cjs';

export const root = dirname(dirname(fileURLToPath(import.meta.url)));

const modified = (file) => (existsSync(join(root, file)) ? statSync(join(root, file)).mtimeMs : 0);

export const run = (command, args, options = {}) => {
  const {status, error} = spawnSync(command, args, {cwd: root, stdio: 'inherit', ...options});
  if (error) throw error;
  return status === 0;
};

/** Runs a package's program. Not by npx, which on Windows is a script and can't be started directly. */
export const runPackage = (program, args, options) =>
  run(process.execPath, [join('node_modules', program), ...args], options);

/** Environment variables that keep Expo's tools from prompting, sending telemetry and checking for new versions. */
export const quietExpo = {...process.env, EXPO_OFFLINE: '1', EXPO_NO_TELEMETRY: '1', CI: '1'};

export const installPackages = () => {
  const [major, minor] = process.versions.node.split('.').map(Number);
  if (major < 20 || (major === 20 && minor < 19)) {
    console.error(`Fernhop needs Node.js 20.19 or later; this is ${process.versions.node}.`);
    process.exit(1);
  }
  if (modified('node_modules/.package-lock.json') >= modified('package-lock.json')) return;
  console.log('Installing packages …');
  // On Windows npm is a script, which only a shell can start.
  if (!run('npm ci', [], {shell: true})) process.exit(1);
};

/** Returns the path of Chromium, after installing it if this user may. Otherwise prints how to install it. */
export const getChromium = (options) => {
  const found = findChromium(options);
  if (found) return found;
  const canInstall = process.getuid?.() === 0 && existsSync('/usr/bin/apt-get');
  if (canInstall) {
    console.log('Installing Chromium for the browser tests …');
    const quiet = {stdio: 'ignore', env: {...process.env, DEBIAN_FRONTEND: 'noninteractive'}};
    run('apt-get', ['update', '-q'], quiet);
    ['chromium-headless-shell', 'chromium'].some((name) => run('apt-get', ['install', '-y', '-q', name], quiet));
  }
  const installed = findChromium(options);
  if (!installed) console.error(missingChromium);
  return installed;
};
