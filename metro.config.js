const { getDefaultConfig } = require('expo/metro-config');

const config = getDefaultConfig(__dirname);

/** As app/config/settings.ts has them. */
const ENVIRONMENTS = ['dev', 'test', 'test1', 'test2', 'test3', 'test4', 'test5', 'pre', 'pre2', 'prod'];

/** The app would take a word that it doesn't know for production, and "PROD" for a build that is tested. */
const environment = (process.env.EXPO_PUBLIC_ENV || 'prod').toLowerCase();
if (!ENVIRONMENTS.includes(environment)) {
  throw new Error(`EXPO_PUBLIC_ENV is one of ${ENVIRONMENTS.join(', ')}, not "${environment}"`);
}
process.env.EXPO_PUBLIC_ENV = environment;

/** A phone would send the login to whatever answers on its own port 8080, and trust pages from there. */
function checkRelease({ dev, platform }) {
  const isMissing = ['GATEWAY', 'WEB']
    .map(site => `EXPO_PUBLIC_${site}_URL_${environment.toUpperCase()}`)
    .find(name => !process.env[name]);
  if (isMissing && !dev && platform !== 'web')
    throw new Error(`A release needs ${isMissing}, see .env.example`);
}

config.transformer.getTransformOptions = async (_entries, options) => {
  checkRelease(options);
  // A module runs when it is first used, not all of them before the first screen.
  return { transform: { experimentalImportSupport: false, inlineRequires: true } };
};

config.transformer.asyncRequireModulePath = require.resolve('./app/platform/importLater.js');

// The settings are those that the bundler was started with. It would also take .env itself, once that is edited.
config.resolver.blockList.push(/[\\/]\.env[^\\/]*$/);

// What the bundler keeps of each file has these values in it, and would hand on those of the last build.
const settings = Object.entries(process.env).filter(([name]) => name.startsWith('EXPO_PUBLIC_'));
config.cacheVersion = JSON.stringify(settings.sort());

module.exports = config;
