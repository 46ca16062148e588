const {writeFileSync} = require('node:fs');
const {relative} = require('node:path');

/** Jest's reporter for `npm test`: tells what failed and why, as soon as it has, and of what passed the number only. */
module.exports = class {
  onTestResult({path}, {failureMessage}) {
    if (failureMessage) console.error(`\n✗ ${relative(process.cwd(), path)}\n\n${failureMessage}`);
  }

  onRunComplete(_, {numPassedTests, numFailedTests, numFailedTestSuites}) {
    // A test file that doesn't even load fails no test, but it fails.
    const counts = {passed: numPassedTests, failed: Math.max(numFailedTests, numFailedTestSuites)};
    writeFileSync(process.env.COUNTS_FILE, JSON.stringify(counts));
  }
};
