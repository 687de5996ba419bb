const PhoneEnvironment = require('@react-native/jest-preset/jest/react-native-env');
const { JSDOM } = require('jsdom');

const tidyRequests = require('../tidyRequests');

/** A phone that can send requests, which the preset's can't. */
module.exports = class extends PhoneEnvironment {
  async setup() {
    await super.setup();
    this.page = new JSDOM('', { url: 'http://localhost' });
    tidyRequests(this.page.window);
    this.global.XMLHttpRequest = this.page.window.XMLHttpRequest;
    this.global.self = this.global;
  }

  async teardown() {
    this.page.window.close();
    await super.teardown();
  }
};
