const { TestEnvironment } = require('jest-environment-jsdom');

/** A browser page that, as real ones do, can also `fetch`. */
module.exports = class extends TestEnvironment {
  async setup() {
    await super.setup();
    Object.assign(this.global, { fetch, Response });
  }
};
