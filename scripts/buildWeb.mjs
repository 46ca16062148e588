import {existsSync, readdirSync, statSync} from 'node:fs';
import {join} from 'node:path';

import {quietExpo, root, runPackage} from './setup.mjs';

const sources = ['src', 'index.ts', 'app.config.ts', 'babel.config.js', 'metro.config.js', 'package-lock.json'];

const newest = (path) => {
  if (!existsSync(path)) return 0;
  const stat = statSync(path);
  if (!stat.isDirectory()) return stat.mtimeMs;
  return Math.max(0, ...readdirSync(path).map((name) => newest(join(path, name))));
};

/** Exports one of the app's targets to `dist/<folder>`. */
export const exportTarget = (platform, folder, env = {}) =>
  runPackage('expo/bin/cli', ['export', '--platform', platform, '--output-dir', `dist/${folder}`], {
    env: {...quietExpo, ...env},
  });

/** Builds the browser app unless `dist/web` is newer than every source. */
export const buildWeb = () => {
  const built = join(root, 'dist/web/index.html');
  const isFresh =
    existsSync(built) && statSync(built).mtimeMs > Math.max(...sources.map((name) => newest(join(root, name))));
  return isFresh || exportTarget('web', 'web');
};
