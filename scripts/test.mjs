// All checks: types, lint, logic, components, the phones' code, then the built app in a browser.
import {mkdtempSync, readFileSync, rmSync} from 'node:fs';
import {tmpdir} from 'node:os';
import {join} from 'node:path';

import {buildWeb} from './buildWeb.mjs';
import {getChromium, installPackages, run} from './setup.mjs';

installPackages();
const chromium = getChromium();
const folder = mkdtempSync(join(tmpdir(), 'fernhop-test-'));
const total = {passed: 0, failed: 0};

const check = (name, isPassed) => {
  total[isPassed ? 'passed' : 'failed']++;
  if (!isPassed) console.error(`✗ ${name}`);
};

const jest = (projects, env = {}) => {
  const report = join(folder, `${projects.join('-')}.json`);
  const args = ['jest', '--selectProjects', ...projects, '--json', `--outputFile=${report}`];
  const isPassed = run('npx', args, {stdio: ['ignore', 'ignore', 'inherit'], env: {...process.env, ...env}});
  try {
    const {numPassedTests, numFailedTests, numFailedTestSuites} = JSON.parse(readFileSync(report, 'utf8'));
    total.passed += numPassedTests;
    // A test file that doesn't even load fails no test, but it fails.
    total.failed += Math.max(numFailedTests, numFailedTestSuites, isPassed ? 0 : 1);
  } catch {
    total.failed++;
  }
};

check('types', run('npx', ['tsc', '--noEmit']));
check('lint', run('npx', ['eslint', '.', '--cache', '--max-warnings', '0']));
jest(['logic', 'components', 'phones']);
if (chromium && buildWeb()) jest(['browser'], {CHROMIUM: chromium});
else check('browser tests', false);

rmSync(folder, {recursive: true, force: true});
console.log(`\n${total.passed} passed, ${total.failed} failed`);
process.exit(total.failed ? 1 : 0);
