const { DefaultReporter, VerboseReporter } = require('@jest/reporters');

/** Leaves out what the tests of a file log, unless one of them fails. */
class QuietReporter extends DefaultReporter {
  printTestFileHeader(path, config, result) {
    super.printTestFileHeader(path, config, result.numFailingTests ? result : { ...result, console: null });
  }
}

/** Jest is verbose when only one file is tested. */
module.exports = function createReporter(globalConfig) {
  return new (globalConfig.verbose ? VerboseReporter : QuietReporter)(globalConfig);
};
