import { createHash } from 'node:crypto';
import axios, { AxiosError, type InternalAxiosRequestConfig } from 'axios';
import { device } from '@/platform/device';
import { RemoteConfig } from './RemoteConfig';
import { StorageUtil } from '../phone/StorageUtil';

const md5 = (text: string) => createHash('md5').update(text).digest('hex');

/** An entry of the configuration with the digest of the given text, even if that isn't its content. */
const entry = (config: object, extra: object[] | undefined, text: string) => ({
  namespace: 'CRM_APP',
  group: 'DEFAULT_GROUP',
  dataId: 'env',
  config: { config, extra, hash: md5(text) },
});
const everywhere = (env: string) => entry({ env }, undefined, `{"config":{"env":"${env}"}}`);

let sent: InternalAxiosRequestConfig;

/** Loads the configuration from a service with this response. Returns the resulting environment. */
async function load(answer?: object): Promise<string> {
  axios.defaults.adapter = config => {
    sent = config;
    if (!answer) return Promise.reject(new AxiosError('timeout of 1000ms exceeded'));
    return Promise.resolve({ status: 200, statusText: '', headers: {}, config, data: answer });
  };
  let env = '';
  await RemoteConfig.loadConfig(() => RemoteConfig.getEnv(name => (env = name)));
  return env;
}
const received = (...configs: unknown[]) => ({ success: true, data: { configs } });

test('uses the environment of the last complete configuration', async () => {
  expect(await load()).toBe('prod');
  expect(JSON.parse(sent.data as string)).toMatchObject({
    hash: md5('[{"dataId":"env","group":"DEFAULT_GROUP","namespace":"CRM_APP"}]'),
  });

  expect(await load(received(everywhere('test1')))).toBe('test1');
  expect(await load({ ...received(everywhere('test2')), success: false })).toBe('test1');
  expect(await load(received({ ...everywhere('test2'), group: 'OTHER' }))).toBe('test1');
  expect(await load(received({ ...everywhere('test2'), config: { config: { env: 'test2' } } }))).toBe(
    'test1',
  );
  expect(await load(received(entry({ env: 'test2' }, undefined, 'something else')))).toBe('test1');
  expect(await load(received(null, everywhere('test2')))).toBe('test1');
  expect(await load(received({ dataId: 'news' }, everywhere('test2')))).toBe('test2');
});

test('uses the stored configuration if the service is unreachable', async () => {
  StorageUtil.setItem('apollo_config', { configs: [everywhere('test3')] });
  expect(await load()).toBe('test3');
  StorageUtil.setItem('apollo_config', 'unreadable');
  expect(await load()).toBe('test3');
});

test('a rejected configuration doesn’t replace the stored one', async () => {
  await load(received(everywhere('test4')));
  await load(received(entry({ env: 'test5' }, undefined, 'something else')));
  expect(await StorageUtil.getItem('apollo_config')).toEqual({ configs: [everywhere('test4')] });
});

test('a version can have an environment of its own; digests ignore the order of keys', async () => {
  device.appVersion = '1.4.2';
  const own = { versionName: '1.4.2', env: 'pre' };
  const text = (version: string, env: string) =>
    `{"config":{"env":"prod","note":"说明"},"extra":[{"env":"${env}","versionName":"${version}"}]}`;
  const config = { note: '说明', env: 'prod' };

  expect(await load(received(entry(config, [own], text('1.4.2', 'pre'))))).toBe('pre');
  expect(await load(received(entry(config, [{ ...own, versionName: '0.1' }], text('0.1', 'pre'))))).toBe(
    'prod',
  );
});
