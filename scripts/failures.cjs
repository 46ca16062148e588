const {relative} = require('node:path');

/** Jest's reporter for `npm test`: tells what failed and why, as soon as it has, and nothing of what passed. */
module.exports = class {
  onTestResult({path}, {failureMessage}) {
    if (failureMessage) console.error(`\n✗ ${relative(process.cwd(), path)}\n\n${failureMessage}`);
  }
};
