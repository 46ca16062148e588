// Redraws the app's bitmaps from scripts/drawings and the icons. Run it after changing those:
//
//   node scripts/draw-assets.mjs          all of them
//   node scripts/draw-assets.mjs tabs/    those with this text in their path

import {build} from 'esbuild';
import {mkdir} from 'node:fs/promises';
import {createRequire} from 'node:module';
import {dirname, join} from 'node:path';
import {chromium} from 'playwright-core';

import {getChromium, root} from './setup.mjs';

const bundle = join(root, 'node_modules/.cache/drawings.cjs');
const wanted = process.argv[2] ?? '';

// The drawings are components of the app, so they are bundled as for a browser.
await build({
  entryPoints: [join(root, 'scripts/drawings/index.tsx')],
  outfile: bundle,
  bundle: true,
  platform: 'node',
  mainFields: ['module', 'main'],
  alias: {'react-native': 'react-native-web'},
  resolveExtensions: ['.web.tsx', '.web.ts', '.web.js', '.tsx', '.ts', '.js'],
  loader: {'.js': 'jsx'},
  jsx: 'automatic',
  define: {__DEV__: 'false', 'process.env.NODE_ENV': '"production"'},
});
const {bitmaps} = createRequire(import.meta.url)(bundle);

const browser = await chromium.launch({executablePath: getChromium()});
try {
  for (const scale of [1, 2, 3]) {
    const page = await browser.newPage({deviceScaleFactor: scale, viewport: {width: 1024, height: 1024}});
    for (const {file, svg, scales} of bitmaps) {
      if (!scales.includes(scale) || !file.includes(wanted)) continue;
      const path = join(root, `${file}${scale === 1 ? '' : `@${scale}x`}.png`);
      await mkdir(dirname(path), {recursive: true});
      await page.setContent(`<body style="margin:0">${svg.replace('<svg', '<svg id="drawing" display="block"')}`);
      await page.locator('#drawing').screenshot({path, omitBackground: true});
    }
    await page.close();
  }
} finally {
  await browser.close();
}
