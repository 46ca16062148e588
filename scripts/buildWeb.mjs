import {spawnSync} from 'node:child_process';
import {existsSync, readdirSync, statSync} from 'node:fs';
import {join} from 'node:path';

import {quietExpo, root} from './setup.mjs';

const sources = ['src', 'index.ts', 'app.config.ts', 'babel.config.js', 'metro.config.js', 'package-lock.json'];

const newest = (path) => {
  if (!existsSync(path)) return 0;
  const stat = statSync(path);
  if (!stat.isDirectory()) return stat.mtimeMs;
  return Math.max(0, ...readdirSync(path).map((name) => newest(join(path, name))));
};

/** Exports one of the app's targets to `dist/<folder>`. What the bundler says is shown when it fails. */
export const exportTarget = (platform, folder, env = {}) => {
  console.log(`Building dist/${folder} …`);
  const {status, stdout, stderr} = spawnSync(
    process.execPath,
    ['node_modules/expo/bin/cli', 'export', '--platform', platform, '--output-dir', `dist/${folder}`],
    {cwd: root, encoding: 'utf8', maxBuffer: Infinity, env: {...quietExpo, ...env}},
  );
  if (status !== 0) console.error(stdout + stderr);
  return status === 0;
};

/** Builds the browser app unless `dist/web` is newer than every source. */
export const buildWeb = () => {
  const built = join(root, 'dist/web/index.html');
  const isFresh =
    existsSync(built) && statSync(built).mtimeMs > Math.max(...sources.map((name) => newest(join(root, name))));
  return isFresh || exportTarget('web', 'web');
};
