import {readdirSync, statSync} from 'node:fs';
import {join} from 'node:path';

const filesBelow = (folder: string): string[] =>
  readdirSync(folder, {withFileTypes: true}).flatMap((entry) =>
    entry.isDirectory() ? filesBelow(join(folder, entry.name)) : [join(folder, entry.name)],
  );

const megabytes = (bytes: number) => `${(bytes / 1024 / 1024).toFixed(2)} MB`;

/** Measures the code of each target. Pictures and fonts are the same for all. */
export const measureSizes = (): [string, string][] =>
  ['web', 'android', 'ios'].map((target) => {
    const code = filesBelow(join('dist', target)).filter((file) => /\.(js|hbc)$/.test(file));
    const sizes = code.map((file) => statSync(file).size);
    const total = sizes.reduce((sum, size) => sum + size, 0);
    const start = target === 'web' ? `, of which ${megabytes(Math.max(...sizes))} at the start` : '';
    return [target, megabytes(total) + start];
  });
