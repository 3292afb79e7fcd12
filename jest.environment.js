const PhoneEnvironment = require(require('jest-expo/jest-preset').testEnvironment);

/**
 * A store's workers run for the life of the app, and so would their timers: the poll for pushes, the time-out of a
 * request that a test never answers. Here they end with their test file, or Jest's workers could not exit.
 */
module.exports = class extends PhoneEnvironment {
  timers = [];

  async setup() {
    await super.setup();
    for (const name of ['setTimeout', 'setInterval']) {
      this.global[name] = new Proxy(this.global[name], {
        apply: (start, _, args) => {
          const timer = start(...args);
          // A late answer can still start one.
          if (this.timers) this.timers.push(timer);
          else clearTimeout(timer);
          return timer;
        },
      });
    }
  }

  async teardown() {
    this.timers.forEach(timer => clearTimeout(timer));
    this.timers = null;
    await super.teardown();
  }
};
