import { configEnvMap } from '@/config/env';

jest.mock('expo/metro-config', () => ({
  getDefaultConfig: () => ({ transformer: {}, resolver: { blockList: [] } }),
}));

/** The environment that the bundler fills in when a build is asked for this one. */
function builtFor(name: string): string | undefined {
  process.env.EXPO_PUBLIC_ENV = name;
  jest.isolateModules(() => void jest.requireActual('../metro.config.js'));
  return process.env.EXPO_PUBLIC_ENV;
}

test('an environment is meant in any letters; a word that names none is refused', () => {
  const names = Object.keys(configEnvMap);
  expect(names.map(name => builtFor(name.toUpperCase()))).toEqual(names);
  expect(builtFor('')).toBe('prod');
  expect(() => builtFor('staging')).toThrow('EXPO_PUBLIC_ENV');
});
