const {writeFileSync} = require('node:fs');
const {relative} = require('node:path');

const SHOWN = 5;

/**
 * Jest reporter for `npm test`: prints each failure as soon as it happens and, at the end, the slowest files. Of the
 * tests that passed it only writes the number.
 */
module.exports = class {
  files = [];

  onTestResult({path}, {failureMessage, perfStats}) {
    this.files.push({name: relative(process.cwd(), path), seconds: Math.round(perfStats.runtime / 1000)});
    if (failureMessage) console.error(`\n✗ ${relative(process.cwd(), path)}\n\n${failureMessage}`);
  }

  onRunComplete(_, {startTime, numPassedTests, numFailedTests, numFailedTestSuites}) {
    const longest = this.files.sort((a, b) => b.seconds - a.seconds).slice(0, SHOWN);
    const total = Math.round((Date.now() - startTime) / 1000);
    console.error(`  ${total} s; longest: ${longest.map(({name, seconds}) => `${name} ${seconds} s`).join(', ')}`);

    // A test file that fails to load has no failed tests, but counts as one.
    const counts = {passed: numPassedTests, failed: Math.max(numFailedTests, numFailedTestSuites)};
    writeFileSync(process.env.COUNTS_FILE, JSON.stringify(counts));
  }
};
