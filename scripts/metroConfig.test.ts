import { configEnvMap } from '@/config/env';

jest.mock('expo/metro-config', () => ({
  getDefaultConfig: () => ({ transformer: {}, resolver: { blockList: [] } }),
}));

/** The environment that the bundler sets if EXPO_PUBLIC_ENV has this value. */
function builtFor(name: string): string | undefined {
  process.env.EXPO_PUBLIC_ENV = name;
  jest.isolateModules(() => void jest.requireActual('../metro.config.js'));
  return process.env.EXPO_PUBLIC_ENV;
}

test('the name of an environment may be in upper case; an unknown name is refused', () => {
  const names = Object.keys(configEnvMap);
  expect(names.map(name => builtFor(name.toUpperCase()))).toEqual(names);
  expect(builtFor('')).toBe('prod');
  expect(() => builtFor('staging')).toThrow('EXPO_PUBLIC_ENV');
});
