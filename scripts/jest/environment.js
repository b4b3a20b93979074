const { TestEnvironment } = require('jest-environment-jsdom');

/** Provides a browser window for the browser versions in app/platform, but resolves packages as on a phone. */
module.exports = class extends TestEnvironment {
  async setup() {
    await super.setup();
    Object.assign(this.global, {
      innerWidth: 375,
      innerHeight: 812,
      // Phones and browsers have these, but jsdom doesn't.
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
