const PhoneEnvironment = require('@react-native/jest-preset/jest/react-native-env');
const { JSDOM } = require('jsdom');
const { runInNewContext } = require('node:vm');

const quietConsole = require('../quietConsole');
const tidyRequests = require('../tidyRequests');
const { engine, builtIns } = require('./engine.json');

const wanted = require('react-native/package.json').dependencies['hermes-compiler'];
if (wanted !== engine)
  throw new Error(`engine.json lists what the phones' script engine ${engine} has, but they run ${wanted}`);

/**
 * Removes the language features that Node has and the phones' script engine lacks: using one has to fail here
 * too.
 */
function takeAway(global) {
  // The preset finds its mocks by the origin of errors, which Node leaves out without `stackTraceLimit`.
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

/** The phones' script engine calls whatever `finally` is given: `undefined`, which Node allows, rejects there. */
function checkFinally({ prototype }) {
  const { finally: settle } = prototype;
  prototype.finally = function (end) {
    return settle.call(this, () => end());
  };
}

/** Simulated phone that can send requests, which the preset's can't. */
module.exports = class extends quietConsole(PhoneEnvironment) {
  async setup() {
    await super.setup();
    this.page = new JSDOM('', { url: 'http://localhost' });
    tidyRequests(this.page.window);
    this.global.XMLHttpRequest = this.page.window.XMLHttpRequest;
    this.global.self = this.global;
    takeAway(this.global);
    checkFinally(this.global.Promise);
  }

  async teardown() {
    this.page.window.close();
    await super.teardown();
  }
};
