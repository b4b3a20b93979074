/*
 * Checks the request layer without a network: a fake axios adapter stands in for the server, so
 * what reaches it has already passed through `fetchFactory` and axios. Each test sets `reply`,
 * makes a call, then looks at the request kept in `sent` or at how the promise settles. Both
 * variables are shared by all tests, and `reply` and the `requestAuth` hooks are set anew before
 * each one.
 */
import type { InternalAxiosRequestConfig } from 'axios';
import { setEnv } from '@/config/env';
import { api } from './api';
import { ApiError, isRefusal } from './ApiError';
import { fetchFactory, http } from './fetchFactory';
import { requestAuth } from './requestAuth';

/**
 * Holds the latest request only, so it has to be checked before the next call overwrites it.
 */
let sent: InternalAxiosRequestConfig;
let reply: { status: number; data: unknown };

beforeEach(() => {
  reply = { status: 200, data: { success: true, data: 'result' } };
  http.defaults.adapter = config => {
    sent = config;
    const response = { ...reply, config, headers: {}, statusText: '' };
    // A custom adapter has to reject error statuses itself, because axios checks the status inside
    // its built-in adapters.
    if (reply.status === 200) return Promise.resolve(response);
    return Promise.reject(Object.assign(new Error(`Status ${reply.status}`), { response }));
  };
  requestAuth.authorization = () => 'Bearer abc';
  // A new mock for each test, so that a lost login in an earlier test can't satisfy a later
  // expectation.
  requestAuth.onLoginLost = jest.fn();
});

test('GET and DELETE send the data in the query, POST and PUT in the body', async () => {
  await fetchFactory('/a', 'GET')({ page: 1 });
  expect([sent.params, sent.data]).toEqual([{ page: 1 }, undefined]);
  await fetchFactory('a', 'put')({ page: 1 }, { data: { size: 2 } });
  // The data arrives as a string because axios serializes it before calling the adapter. The first
  // argument is merged into `data` from the options.
  expect([sent.params, sent.data]).toEqual([undefined, '{"size":2,"page":1}']);
  await fetchFactory('/a')();
  expect([sent.method, sent.data]).toEqual(['post', '{}']);
  await fetchFactory('/a')([1, 2]);
  expect(sent.data).toBe('[1,2]');
  await fetchFactory('/a')({ files: [{ url: 'https://a.b/c.jpg', sourceURL: 'file:///c.jpg' }] });
  expect(sent.data).toBe('{"files":[{"url":"https://a.b/c.jpg"}]}');
});

test('the token is sent, except by endpoints that are called before signing in', async () => {
  await fetchFactory('/a', 'get')();
  expect(sent.headers.Authorization).toBe('Bearer abc');
  await fetchFactory('/a', 'get', { ignoreToken: true })();
  expect(sent.headers.Authorization).toBeUndefined();
});

test('values in a path are escaped, and an unknown environment changes nothing', async () => {
  // The slash in `a/b c` becomes `%2F`, so the value stays one path segment. A value of 0 leaves
  // its placeholder in place.
  await fetchFactory('/files/{name}/{page}', 'get')({ name: 'a/b c', page: 0 });
  expect(sent.url).toBe('files/a%2Fb%20c/{page}');
  const before = sent.baseURL;
  // Every plain object inherits `__proto__`, so a bare lookup by name would find something here.
  setEnv('__proto__');
  setEnv('');
  await fetchFactory('/a', 'get')();
  expect(sent.baseURL).toBe(before);
});

// Columns: title, reply, expected text, expected `isRefusal`. Status 500 counts as a refusal only
// with a `desc`; status 503 shows its `desc` but isn't one, and neither is the lost login with
// code 4001.
test.each([
  ['a refusal', { status: 200, data: { success: false, code: 7, desc: '不行' } }, '不行', true],
  ['a refusal with an error status', { status: 400, data: { success: false, desc: '不行' } }, '不行', true],
  ['a refusal without a reason', { status: 200, data: { success: false } }, '网络连接错误！', true],
  ['a lost login', { status: 200, data: { success: false, code: 4001, desc: '过期' } }, '过期', false],
  ['a refusal with status 500', { status: 500, data: { success: false, desc: '不行' } }, '不行', true],
  ['a server error', { status: 500, data: { success: false } }, '网络连接错误！', false],
  [
    'the proxy in front of the server',
    { status: 503, data: { success: false, desc: '维护中' } },
    '维护中',
    false,
  ],
  ['an error page', { status: 502, data: '<html>' }, '网络连接错误！', false],
  [
    'the sign-in page of a public Wi-Fi',
    { status: 200, data: '<html>请登录 Wi-Fi</html>' },
    '网络连接错误！',
    false,
  ],
])(
  '%s rejects with the text to show, and `isRefusal` says whether the server said no',
  async (_, answer, message, no) => {
    reply = answer;
    // The catch turns the rejection into a value; a call that wrongly resolved would fail the
    // comparison below.
    const failure = await fetchFactory('/a')().catch((error: unknown) => error);
    expect(failure).toEqual(new ApiError(message));
    expect(isRefusal(failure)).toBe(no);
  },
);

test.each([200, 500])(
  'an error with status %i contains the response, but nothing of the request',
  async status => {
    reply = { status, data: { success: false, desc: '不行' } };
    const failure = await fetchFactory('/a')({ bankCard: '6222' }).catch((error: unknown) => error);
    // `reply` has just `status` and `data`, whereas the adapter's response also carries `config`,
    // whose body holds the bank card number. The match fails if `config` is left on the error.
    expect(failure).toHaveProperty('response', reply);
  },
);

test('a prompt resolves for callers that support it, and rejects for all others', async () => {
  reply.data = { success: false, code: 10001, desc: '去修改' };
  // The same reply serves both calls, so the `prompts` option alone decides the outcome.
  await expect(fetchFactory('/a', { prompts: true })()).resolves.toEqual({ code: 10001, value: '去修改' });
  await expect(fetchFactory('/a')()).rejects.toThrow('去修改');
});

test('a lost login is reported with the token that was sent', async () => {
  reply.data = { success: false, code: 4002, desc: '' };
  await expect(fetchFactory('/a')()).rejects.toThrow('网络连接错误！');
  // Code 4002 is reported as `elsewhere: true`. The hook gets the empty `desc` as sent, while the
  // caller's error has the fallback text.
  expect(requestAuth.onLoginLost).toHaveBeenCalledWith({
    authorization: 'Bearer abc',
    elsewhere: true,
    desc: '',
  });
});

test('results are as declared, whatever the server leaves out', async () => {
  // The same null gives four outcomes: an error for details, undefined for an action, an empty
  // array for a list and empty `records` for a page.
  reply.data = { success: true, data: null };
  await expect(api.order.customerOrderDetails({ id: '1' })).rejects.toThrow('加载失败');
  await expect(api.order.customerOrderCancel({ id: '1', defeatId: '1' })).resolves.toBeUndefined();
  await expect(api.enter.deviceList({ enterApplyId: '1', status: undefined })).resolves.toEqual([]);
  await expect(api.customer.listNew({ page: 1 })).resolves.toEqual({ records: [] });
  reply.data = { success: true, data: [{ id: 'a', serviceDevices: {} }] };
  await expect(api.enter.deviceList({ enterApplyId: '1', status: undefined })).resolves.toEqual([
    { id: 'a', serviceDevices: [] },
  ]);
});
