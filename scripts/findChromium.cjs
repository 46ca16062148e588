// In a file of its own, as the browser tests can't import ES modules such as setup.mjs.
const {existsSync} = require('node:fs');
const {delimiter, join} = require('node:path');

const fullBrowsers = ['chromium', 'chromium-browser', 'google-chrome', 'google-chrome-stable', 'chrome'];
const browserFiles = [
  '/Applications/Google Chrome.app/Contents/MacOS/Google Chrome',
  '/Applications/Chromium.app/Contents/MacOS/Chromium',
  `${process.env.PROGRAMFILES}\\Google\\Chrome\\Application\\chrome.exe`,
];

/** Returns the path of an installed Chromium or Chrome, by default from the environment variable `CHROMIUM`. */
exports.findChromium = ({isForBench = false} = {}) => {
  if (process.env.CHROMIUM) return process.env.CHROMIUM;
  const folders = (process.env.PATH ?? '').split(delimiter);
  const inPath = (names) => names.flatMap((name) => folders.map((folder) => join(folder, name)));
  const full = [...inPath(fullBrowsers), ...browserFiles];
  const shell = inPath(['chromium-headless-shell']);
  // The headless shell has no user interface, so the browser tests take little more than half the time in it. The
  // benchmarks prefer the browser that users have, in which the app is blocked for less time.
  return (isForBench ? [...full, ...shell] : [...shell, ...full]).find(existsSync);
};

exports.missingChromium =
  'The browser tests need Chromium or Chrome. Install one (Debian: sudo apt-get install chromium-headless-shell), ' +
  'or set the environment variable CHROMIUM to its path.';
