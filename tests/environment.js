const { TestEnvironment } = require('jest-environment-jsdom');

const tidyRequests = require('./tidyRequests');

/** A browser page that, as real ones do, can also `fetch`. */
module.exports = class extends TestEnvironment {
  async setup() {
    await super.setup();
    // Node's `fetch` knows only signals of its own kind.
    Object.assign(this.global, { fetch, Response, AbortController, AbortSignal, TextDecoder });
    tidyRequests(this.global);
  }
};
