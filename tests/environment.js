const { TestEnvironment } = require('jest-environment-jsdom');

const quietConsole = require('./quietConsole');
const tidyRequests = require('./tidyRequests');

/** jsdom page that can also `fetch`, as real browsers do. */
module.exports = class extends quietConsole(TestEnvironment) {
  async setup() {
    await super.setup();
    // Node's `fetch` only accepts Node's own abort signals.
    Object.assign(this.global, { fetch, Response, AbortController, AbortSignal, TextDecoder });
    tidyRequests(this.global);
  }
};
