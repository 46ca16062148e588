// Servers that run until they are stopped: `npm start`, `npm run kit`.
import {spawn} from 'node:child_process';
import {connect} from 'node:net';

import {quietExpo, root} from './setup.mjs';

const isTaken = (port) =>
  new Promise((resolve) => {
    const socket = connect({port, host: '127.0.0.1'});
    socket.on('error', () => resolve(false));
    socket.on('connect', () => {
      socket.destroy();
      resolve(true);
    });
  });

/** Returns the port from the environment variable `setting`, or the usual one. Exits if another program uses it. */
export const takePort = async (setting, usual) => {
  const port = process.env[setting] ?? usual;
  if (await isTaken(port)) {
    console.error(
      `Port ${port} is in use, perhaps by another Fernhop. Set the environment variable ${setting} to a free one.`,
    );
    process.exit(1);
  }
  return port;
};

// In CI mode Metro wouldn't notice edited files.
const {CI: _ci, ...environment} = quietExpo;

/** The browser app's development server, to be run by `serve`. Only this computer can reach it. */
export const appServer = (port, env = {}) => [
  ['node_modules/expo/bin/cli', 'start', '--web', '--localhost', '--port', port],
  {
    stdio: ['ignore', 'inherit', 'inherit'],
    // Headless, so that Expo doesn't download the phones' debugger.
    env: {...environment, BROWSER: 'none', EXPO_UNSTABLE_HEADLESS: '1', EXPO_NO_WEB_SETUP: '0', ...env},
  },
];

/** Runs Node programs until one of them exits or this command is stopped, and then stops them all. */
export const serve = (...programs) => {
  const children = programs.map(([args, options]) => spawn(process.execPath, args, {cwd: root, ...options}));
  const stop = (status) => {
    children.forEach((child) => child.kill());
    process.exit(status);
  };
  for (const signal of ['SIGINT', 'SIGTERM', 'SIGHUP']) process.on(signal, () => stop(0));
  children.forEach((child) => child.on('exit', () => stop(1)));
  // npm doesn't pass on every signal that ends it.
  const parent = process.ppid;
  setInterval(() => process.ppid === parent || stop(0), 1000);
};

export const untilUp = async (address) => {
  const isUp = () =>
    fetch(address).then(
      ({ok}) => ok,
      () => false,
    );
  while (!(await isUp())) await new Promise((end) => setTimeout(end, 300));
};
