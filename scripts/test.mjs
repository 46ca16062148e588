// All checks: types, lint, format, logic, components, the phones' code, then the built app in a browser.
import {existsSync, mkdtempSync, readFileSync, rmSync} from 'node:fs';
import {tmpdir} from 'node:os';
import {join} from 'node:path';

import {exportApp} from './exportApp.mjs';
import {getChromium, installPackages, runPackage} from './setup.mjs';

// Has to come first, as the checks below run programs from `node_modules`.
installPackages();
const chromium = getChromium();
const folder = mkdtempSync(join(tmpdir(), 'fernhop-test-'));
const total = {passed: 0, failed: 0};

const begin = (name) => console.log(`${name} …`);

/**
 * Counts a whole step, such as the linter's run, as one test.
 */
const count = (isPassed) => total[isPassed ? 'passed' : 'failed']++;

/**
 * Runs some of Jest's projects and adds their results to `total`. Jest's own output is dropped;
 * the reporter prints to stderr and passes the numbers back through the file named in
 * `COUNTS_FILE`.
 */
const jest = (projects) => {
  const file = join(folder, `${projects.join('-')}.json`);
  const args = ['--selectProjects', ...projects, '--reporters', './scripts/reporter.cjs'];
  const isPassed = runPackage('jest/bin/jest.js', args, {
    stdio: ['ignore', 'ignore', 'inherit'],
    // Newer Node.js versions warn whenever Jest looks at their `localStorage`.
    env: {
      ...process.env,
      COUNTS_FILE: file,
      NODE_OPTIONS: `${process.env.NODE_OPTIONS ?? ''} --disable-warning=ExperimentalWarning`,
    },
  });
  // The reporter writes the file when the run completes, so it's missing if Jest stops earlier.
  const {passed, failed} = existsSync(file) ? JSON.parse(readFileSync(file, 'utf8')) : {passed: 0, failed: 0};
  total.passed += passed;
  // A run that fails without a counted failure still adds one: 0 failed with a bad exit status
  // becomes 1.
  total.failed += isPassed ? failed : Math.max(failed, 1);
};

begin('Types');
count(runPackage('typescript/bin/tsc', ['--noEmit']));
begin('Lint');
count(runPackage('eslint/bin/eslint.js', ['.', '--cache', '--max-warnings', '0']));
begin('Format');
count(runPackage('prettier/bin/prettier.cjs', ['.', '--check', '--cache', '--log-level', 'warn']));
begin("Logic, components and the phones' code");
jest(['logic', 'components', 'phones']);
// Without a browser or a build the browser tests can't run, which counts as one failure, so the
// command can't succeed without them.
if (chromium && exportApp('web')) {
  begin('The app in a browser');
  jest(['browser']);
} else count(false);

rmSync(folder, {recursive: true, force: true});
console.log(`\n${total.passed} passed, ${total.failed} failed`);
process.exit(total.failed ? 1 : 0);
