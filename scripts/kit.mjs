// The kit's page: every member of src/ui-kit in its states. `npm run kit` serves it; `--build` writes it to dist/kit.
import {spawn} from 'node:child_process';

import {exportTarget} from './buildWeb.mjs';
import {installPackages, quietExpo, root} from './setup.mjs';

const kit = {EXPO_OVERRIDE_METRO_CONFIG: 'scripts/kit.metro.cjs'};

installPackages();
if (process.argv.includes('--build')) process.exit(exportTarget('web', 'kit', kit) ? 0 : 1);

const port = process.env.KIT_PORT ?? '8082';
const server = spawn('npx', ['expo', 'start', '--web', '--port', port], {
  cwd: root,
  stdio: 'inherit',
  env: {...quietExpo, ...kit, BROWSER: 'none'},
});
process.on('SIGINT', () => server.kill());
process.on('SIGTERM', () => server.kill());
console.log(`The kit's page: http://127.0.0.1:${port}   Stop with Ctrl+C.`);
