import type * as Env from './env';

/** Loads the environment module as in a build with these addresses. */
function build(addresses: Record<string, string>): typeof Env {
  Object.assign(process.env, addresses);
  jest.resetModules();
  return jest.requireActual('./env');
}

test.each([
  ['test', 'test', 'https://test.example.com/api/'],
  ['', 'prod', 'https://prod.example.com/api/'],
])('a build for "%s" starts in the environment %s', (name, built, address) => {
  const env = build({
    EXPO_PUBLIC_ENV: name,
    EXPO_PUBLIC_GATEWAY_URL_PROD: 'https://prod.example.com/api/',
    EXPO_PUBLIC_GATEWAY_URL_TEST: 'https://test.example.com/api/',
  });
  expect([env.env, env.BASE_URL]).toEqual([built, address]);
  delete process.env.EXPO_PUBLIC_GATEWAY_URL_TEST;
});

test('doesn’t switch to an environment whose addresses the build lacks', () => {
  const env = build({
    EXPO_PUBLIC_GATEWAY_URL_PROD: 'https://prod.example.com/api/',
    EXPO_PUBLIC_WEB_URL_PROD: 'https://prod.example.com',
    EXPO_PUBLIC_GATEWAY_URL_PRE: 'https://pre.example.com/api/',
    EXPO_PUBLIC_WEB_URL_PRE: 'https://pre.example.com',
  });
  env.setEnv('test');
  expect(env.BASE_URL).toBe('https://prod.example.com/api/');
  env.setEnv('pre');
  expect(env.BASE_URL).toBe('https://pre.example.com/api/');
  env.setEnv('toString');
  expect(env.WEB_BASE_URL).toBe('https://pre.example.com');
});
