const PhoneEnvironment = require('@react-native/jest-preset/jest/react-native-env');
const { JSDOM } = require('jsdom');
const { runInNewContext } = require('node:vm');

const tidyRequests = require('../tidyRequests');
const { engine, builtIns } = require('./engine.json');

const wanted = require('react-native/package.json').dependencies['hermes-compiler'];
if (wanted !== engine)
  throw new Error(`engine.json lists what the phones' script engine ${engine} has, but they run ${wanted}`);

/** What Node has of the language and the phones' script engine lacks: a call of it has to fail here as there. */
function takeAway(global) {
  // Without that limit Node's errors don't tell where they come from, by which the preset finds its mocks.
  const keep = ['length', 'name', 'prototype', 'stackTraceLimit'];
  const without = (held, names) => {
    for (const name of Object.getOwnPropertyNames(held)) if (!names.includes(name)) delete held[name];
  };
  for (const name of runInNewContext('Object.getOwnPropertyNames(globalThis)')) {
    const held = global[name];
    if (!(held instanceof global.Object)) continue;
    if (name in builtIns) {
      without(held, [...keep, ...builtIns[name].own]);
      if (held.prototype) without(held.prototype, builtIns[name].prototype);
    } else if (!['globalThis', 'console', 'Intl'].includes(name)) delete global[name];
  }
}

/** A phone that can send requests, which the preset's can't. */
module.exports = class extends PhoneEnvironment {
  async setup() {
    await super.setup();
    this.page = new JSDOM('', { url: 'http://localhost' });
    tidyRequests(this.page.window);
    this.global.XMLHttpRequest = this.page.window.XMLHttpRequest;
    this.global.self = this.global;
    takeAway(this.global);
  }

  async teardown() {
    this.page.window.close();
    await super.teardown();
  }
};
