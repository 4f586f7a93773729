const Environment = require(require('jest-expo/jest-preset').testEnvironment);

// Jest stops listening to a worker that should end. Timers of the app would keep it alive, and Jest would warn of them
process.on('removeListener', (name) => name === 'message' && process.exit());

/** Restores Node's `fetch`, which the preset replaces by a stub, because tests use real local servers. */
module.exports = class extends Environment {
  constructor(...args) {
    super(...args);
    this.global.nodeFetch = fetch;
  }
};
