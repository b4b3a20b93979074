import type * as Env from './env';

/** The environment module of a build that was given these addresses. */
function build(addresses: Record<string, string>): typeof Env {
  Object.assign(process.env, addresses);
  jest.resetModules();
  return jest.requireActual('./env');
}

test.each([
  ['test', 'test', 'https://test.example.com/api/'],
  ['', 'prod', 'https://prod.example.com/api/'],
])('a build for "%s" begins with %s', (name, built, address) => {
  const env = build({
    EXPO_PUBLIC_ENV: name,
    EXPO_PUBLIC_GATEWAY_URL_PROD: 'https://prod.example.com/api/',
    EXPO_PUBLIC_GATEWAY_URL_TEST: 'https://test.example.com/api/',
  });
  expect([env.env, env.BASE_URL]).toEqual([built, address]);
  delete process.env.EXPO_PUBLIC_GATEWAY_URL_TEST;
});

test('a build keeps its environment when it has no address of the other one', () => {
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
