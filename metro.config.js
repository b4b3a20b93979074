const { getDefaultConfig } = require('expo/metro-config');

const config = getDefaultConfig(__dirname);

/** The environments in app/config/settings.ts. */
const ENVIRONMENTS = ['dev', 'test', 'test1', 'test2', 'test3', 'test4', 'test5', 'pre', 'pre2', 'prod'];

/** Unknown names are refused, as the app would take them for production. Upper case is accepted: PROD means prod. */
const environment = (process.env.EXPO_PUBLIC_ENV || 'prod').toLowerCase();
if (!ENVIRONMENTS.includes(environment)) {
  throw new Error(`EXPO_PUBLIC_ENV is one of ${ENVIRONMENTS.join(', ')}, not "${environment}"`);
}
process.env.EXPO_PUBLIC_ENV = environment;

/**
 * Without the addresses of our servers, a phone would send the login to any program on its own port 8080, and trust it.
 */
function checkRelease({ dev, platform }) {
  const isMissing = ['GATEWAY', 'WEB']
    .map(site => `EXPO_PUBLIC_${site}_URL_${environment.toUpperCase()}`)
    .find(name => !process.env[name]);
  if (isMissing && !dev && platform !== 'web')
    throw new Error(`A release needs ${isMissing}, see .env.example`);
}

config.transformer.getTransformOptions = async (_entries, options) => {
  checkRelease(options);
  // Runs each module when it is first used, instead of all modules before the first screen.
  return { transform: { experimentalImportSupport: false, inlineRequires: true } };
};

config.transformer.asyncRequireModulePath = require.resolve('./app/platform/importLater.js');

// Keeps the settings that the bundler was started with. Otherwise it would also use a .env that is edited later.
config.resolver.blockList.push(/[\\/]\.env[^\\/]*$/);

// The bundler's cache contains these values. Without this, a build could get those of the previous one.
const settings = Object.entries(process.env).filter(([name]) => name.startsWith('EXPO_PUBLIC_'));
config.cacheVersion = JSON.stringify(settings.sort());

module.exports = config;
