const { getDefaultConfig } = require('expo/metro-config');

const config = getDefaultConfig(__dirname);

/** A phone would send the login to whatever answers on its own port 8080, and trust pages from there. */
function checkRelease({ dev, platform }) {
  const isMissing = ['EXPO_PUBLIC_GATEWAY_URL_PROD', 'EXPO_PUBLIC_WEB_URL_PROD'].find(
    name => !process.env[name],
  );
  if (isMissing && !dev && platform !== 'web')
    throw new Error(`A release needs ${isMissing}, see .env.example`);
}

config.transformer.getTransformOptions = async (_entries, options) => {
  checkRelease(options);
  // A module runs when it is first used, not all of them before the first screen.
  return { transform: { experimentalImportSupport: false, inlineRequires: true } };
};

config.transformer.asyncRequireModulePath = require.resolve('./app/platform/importLater.js');

module.exports = config;
