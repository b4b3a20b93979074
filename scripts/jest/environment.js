const { TestEnvironment } = require('jest-environment-jsdom');

/** A browser's window for the platform folder, while packages resolve as on a phone. */
module.exports = class extends TestEnvironment {
  exportConditions() {
    return ['require', 'react-native'];
  }
};
