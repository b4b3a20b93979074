const { TestEnvironment } = require('jest-environment-jsdom');

/** A browser's window for the platform folder, while packages resolve as on a phone. */
module.exports = class extends TestEnvironment {
  async setup() {
    await super.setup();
    Object.assign(this.global, {
      innerWidth: 375,
      innerHeight: 812,
      // What phones and browsers have and this window lacks.
      setImmediate,
      clearImmediate,
      TextEncoder,
      TextDecoder,
      Uint8Array,
      isSecureContext: true,
    });
  }

  exportConditions() {
    return ['require', 'react-native'];
  }
};
