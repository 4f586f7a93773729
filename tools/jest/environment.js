const Environment = require(require('jest-expo/jest-preset').testEnvironment);

/** Restores Node's `fetch`, which the preset replaces by a stub, because tests use real local servers. */
module.exports = class extends Environment {
  constructor(...args) {
    super(...args);
    this.global.nodeFetch = fetch;
  }
};
