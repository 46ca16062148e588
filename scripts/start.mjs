// The app and a demo site beside it, for trying and developing: `npm start`.
import {spawn} from 'node:child_process';

import {installPackages, root} from './setup.mjs';

const appPort = process.env.APP_PORT ?? '8081';
const sitePort = process.env.SITE_PORT ?? '8090';

installPackages();

// Not by npx, which would leave them running when it is stopped itself.
const node = process.execPath;
const children = [
  spawn(node, ['--import', 'tsx', 'demo-site/main.ts', '--port', sitePort], {
    cwd: root,
    stdio: ['ignore', 'ignore', 'inherit'],
  }),
  spawn(node, ['node_modules/expo/bin/cli', 'start', '--web', '--port', appPort], {
    cwd: root,
    stdio: ['ignore', 'inherit', 'inherit'],
    env: {...process.env, BROWSER: 'none', EXPO_NO_TELEMETRY: '1', EXPO_OFFLINE: '1'},
  }),
];
const stop = (status) => {
  children.forEach((child) => child.kill());
  process.exit(status);
};
process.on('SIGINT', () => stop(0));
process.on('SIGTERM', () => stop(0));
// One without the other is of no use.
children.forEach((child) => child.on('exit', () => stop(1)));

const isUp = async (address) => {
  try {
    return (await fetch(address)).ok;
  } catch {
    return false;
  }
};
const appAddress = `http://127.0.0.1:${appPort}`;
while (!(await isUp(appAddress))) await new Promise((end) => setTimeout(end, 300));

console.log(`
  Open       ${appAddress}
  Site       http://127.0.0.1:${sitePort}   (type it into the app)
  Login      staff
  Password   fernhop-demo

  More accounts for trying other cases: demo-site/README.md. Stop with Ctrl+C.
`);
