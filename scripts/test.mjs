// All checks: types, lint, logic, components, the phones' code, then the built app in a browser.
import {mkdtempSync, readFileSync, rmSync} from 'node:fs';
import {tmpdir} from 'node:os';
import {join} from 'node:path';

import {exportApp} from './exportApp.mjs';
import {getChromium, installPackages, runPackage} from './setup.mjs';

installPackages();
const chromium = getChromium();
const folder = mkdtempSync(join(tmpdir(), 'fernhop-test-'));
const total = {passed: 0, failed: 0};

const begin = (name) => console.log(`${name} …`);

const count = (isPassed) => total[isPassed ? 'passed' : 'failed']++;

const jest = (projects, env = {}) => {
  const report = join(folder, `${projects.join('-')}.json`);
  const args = ['--selectProjects', ...projects, '--reporters', './scripts/failures.cjs'];
  const isPassed = runPackage('jest/bin/jest.js', [...args, '--json', `--outputFile=${report}`], {
    stdio: ['ignore', 'ignore', 'inherit'],
    env: {...process.env, ...env},
  });
  try {
    const {numPassedTests, numFailedTests, numFailedTestSuites} = JSON.parse(readFileSync(report, 'utf8'));
    total.passed += numPassedTests;
    // A test file that doesn't even load fails no test, but it fails.
    total.failed += Math.max(numFailedTests, numFailedTestSuites, isPassed ? 0 : 1);
  } catch {
    total.failed++;
  }
};

begin('Types');
count(runPackage('typescript/bin/tsc', ['--noEmit']));
begin('Lint');
count(runPackage('eslint/bin/eslint.js', ['.', '--cache', '--max-warnings', '0']));
begin("Logic, components and the phones' code");
jest(['logic', 'components', 'phones']);
if (chromium && exportApp('web')) {
  begin('The app in a browser');
  jest(['browser'], {CHROMIUM: chromium});
} else count(false);

rmSync(folder, {recursive: true, force: true});
console.log(`\n${total.passed} passed, ${total.failed} failed`);
process.exit(total.failed ? 1 : 0);
