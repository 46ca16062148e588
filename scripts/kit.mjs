// The kit's page: every member of src/ui-kit in its states. `npm run kit` serves it; `--build` writes it to dist/kit.
import {spawn} from 'node:child_process';

import {exportTarget} from './buildWeb.mjs';
import {installPackages, quietExpo, root} from './setup.mjs';

const kit = {EXPO_OVERRIDE_METRO_CONFIG: 'scripts/kit.metro.cjs'};

installPackages();
if (process.argv.includes('--build')) process.exit(exportTarget('web', 'kit', kit) ? 0 : 1);

// In CI mode the page wouldn't follow what is edited.
const {CI: _ci, ...environment} = quietExpo;
const port = process.env.KIT_PORT ?? '8082';
// Not by npx, which would leave it running when it is stopped itself.
const server = spawn(process.execPath, ['node_modules/expo/bin/cli', 'start', '--web', '--port', port], {
  cwd: root,
  stdio: 'inherit',
  env: {...environment, ...kit, BROWSER: 'none'},
});
process.on('SIGINT', () => server.kill());
process.on('SIGTERM', () => server.kill());
console.log(`The kit's page: http://127.0.0.1:${port}   Stop with Ctrl+C.`);
