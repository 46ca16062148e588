// Runs the app and a demo site, to try it and to develop it: `npm start`.
import {appServer, serve, takePort, untilUp} from './servers.mjs';
import {installPackages} from './setup.mjs';

installPackages();

const appPort = await takePort('APP_PORT', '8081');
const sitePort = await takePort('SITE_PORT', '8090');
const appAddress = `http://127.0.0.1:${appPort}`;
const siteAddress = `http://127.0.0.1:${sitePort}`;

serve(
  [['--import', 'tsx', 'demo-site/main.ts', '--port', sitePort], {stdio: ['ignore', 'ignore', 'inherit']}],
  // The app's Demo Site link leads to this site, whatever its port.
  appServer(appPort, {EXPO_PUBLIC_DEMO_DOMAIN: siteAddress}),
);
await Promise.all([untilUp(siteAddress), untilUp(appAddress)]);

console.log(`
  Open       ${appAddress}
  Site       ${siteAddress}   (or tap Demo Site)
  Login      staff   (by the icon at the top right)
  Password   fernhop-demo

  More accounts for trying other cases: demo-site/README.md. Stop with Ctrl+C.
`);
