const LEVELS = ['debug', 'log', 'info', 'warn', 'error'];

/**
 * Test environment that prints what a test has logged only if that test fails: faults aren't lost among messages that
 * are expected. Messages from requests that end after the last test are dropped.
 */
module.exports = Environment =>
  class extends Environment {
    constructor(config, context) {
      const messages = [];
      const keeps = level => [level, (...message) => void messages.push([level, message])];
      const quiet = Object.assign(Object.create(context.console), Object.fromEntries(LEVELS.map(keeps)));
      super(config, { ...context, console: quiet });
      this.console = quiet;
      this.endTest = hasFailed => {
        for (const [level, message] of messages.splice(0)) if (hasFailed) context.console[level](...message);
      };
    }

    async setup() {
      await super.setup();
      this.global.console = this.console;
    }

    async handleTestEvent(event, state) {
      await super.handleTestEvent?.(event, state);
      if (event.name === 'test_done') this.endTest(event.test.errors.length > 0);
      if (event.name === 'run_finish') this.endTest(state.unhandledErrors.length > 0);
    }
  };
