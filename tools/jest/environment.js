const Environment = require(require('jest-expo/jest-preset').testEnvironment);

/** Tests speak to real servers on this machine: they get Node's own `fetch`, where the preset has one that does nothing. */
module.exports = class extends Environment {
  constructor(...args) {
    super(...args);
    this.global.nodeFetch = fetch;
  }
};
