// Measures speed and size of the built app: `npm run bench`.
import {exportApp} from './exportApp.mjs';
import {getChromium, installPackages, run} from './setup.mjs';

const output = 'node_modules/.cache/bench.cjs';

/** Bundles the benchmarks for Node. They create stored states with the app's own code, in its browser version. */
const bundleForNode = async (entryPoint, outfile) => {
  const {build} = await import('esbuild');
  const {errors} = await build({
    entryPoints: [entryPoint],
    outfile,
    bundle: true,
    platform: 'node',
    external: ['playwright-core'],
    alias: {'react-native': 'react-native-web'},
    resolveExtensions: ['.web.tsx', '.web.ts', '.tsx', '.ts', '.js', '.json'],
    loader: {'.png': 'dataurl', '.js': 'jsx'},
    jsx: 'automatic',
    logLevel: 'error',
  });
  return errors.length === 0;
};

installPackages();
const CHROMIUM = getChromium({isForBench: true});
const ok =
  CHROMIUM &&
  ['web', 'android', 'ios'].every((platform) => exportApp(platform)) &&
  (await bundleForNode('bench/main.ts', output)) &&
  run(process.execPath, [output], {env: {...process.env, CHROMIUM}});
process.exit(ok ? 0 : 1);
