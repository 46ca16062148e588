// The kit's page: the components of src/ui-kit in all states. `npm run kit` serves it; `--build` writes it to dist/kit.
import {exportApp} from './exportApp.mjs';
import {appServer, serve, takePort, untilUp} from './servers.mjs';
import {installPackages} from './setup.mjs';

const kit = {EXPO_OVERRIDE_METRO_CONFIG: 'scripts/kit.metro.cjs'};

installPackages();
if (process.argv.includes('--build')) process.exit(exportApp('web', 'kit', kit) ? 0 : 1);

const port = await takePort('KIT_PORT', '8082');
serve(appServer(port, kit));
const address = `http://127.0.0.1:${port}`;
await untilUp(address);
console.log(`\nThe kit's page: ${address}   Stop with Ctrl+C.\n`);
