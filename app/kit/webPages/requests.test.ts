import { signedIn } from '@gateway/signedIn';
import { StatusBar } from 'react-native';
import { mockLocation } from '@tests/mockLocation';
import { links } from '@/platform/links';
import { phonePermissions } from '@/platform/phonePermissions';
import { events } from '@/services/events';
import { featureScreens } from '@/services/featureScreens';
import { toastState } from '@/services/notices/toast';
import { StorageUtil } from '@/services/phone/StorageUtil';
import { AnalyticsUtil } from '@/services/reporting/AnalyticsUtil';
import { LOGIN_KEYS, userStore } from '@/stores/userStore';
import { answerPage } from './answerPage';
import { bridgeRequests } from './bridgeRequests';
import { containerRequests } from './containerRequests';
import { type H5Page, h5Message } from './H5Page';
import { bridgeSeed, containerSeed } from './pageSeeds';
import { countScreensAbove } from './useHoldingScreen';

jest.mock('@/platform/phonePermissions', () => ({ phonePermissions: jest.fn() }));

const INSETS = { top: 44, bottom: 34 };

const page = (uri: string) => ({ name: 'CustomWebView', params: { uri } });
/** The open screens. The last one holds the page that sends the requests. */
const routes = [
  { name: 'Tab' },
  { name: 'CustomerDetails' },
  page('/fee/list'),
  page('/fee/list?a=1'),
  { name: 'PdfView' },
  page('/b'),
];

let posted: unknown[][];
let ends: (() => void)[];
const post = (...message: unknown[]) => void posted.push(message);

const hostOf = (request: string): H5Page => ({
  post,
  reply: (data?: unknown) => post(request, data),
  params: { uri: '/fee/list', files: [], onSuccess: () => undefined },
  replace: $replace,
  pop: $pop,
  isInterrupted: () => false,
  countScreensAbove: (target, type) => countScreensAbove(routes, target, type),
  whenClosed: end => ends.push(end),
});

const send = (type: string, data?: unknown, requests = bridgeRequests) => {
  answerPage(JSON.stringify({ type, data }), 'type', requests, hostOf);
  return jest.advanceTimersByTimeAsync(0);
};

beforeEach(async () => {
  jest.useFakeTimers();
  await signedIn();
  posted = [];
  ends = [];
  for (const name of ['CustomerDetails', 'MobileWebView', 'AddressPickerPage', 'PdfView'])
    featureScreens.add(name);
  globalThis.$navigate = jest.fn();
  globalThis.$push = jest.fn();
  globalThis.$replace = jest.fn();
  globalThis.$pop = jest.fn();
});

test('messages reach the page unchanged, with a placeholder for line breaks', () => {
  const data = { name: `O'Brien "\\n"`, address: '一楼\n二楼' };
  const text = h5Message('eventListener_X', data);
  expect(text).not.toContain('\\n');
  expect(JSON.parse(text.replaceAll('%ABCDEFG%', '\\n'))).toEqual({ type: 'eventListener_X', data });
});

test('only requests in the table are run, and the user sees an error if a message is invalid', async () => {
  for (const type of ['constructor', '__proto__', 'toString', 'getBaseData ']) await send(type);
  await send('share', { message: 'x' }, containerRequests);
  await jest.advanceTimersByTimeAsync(200);
  expect([posted, toastState.shown]).toEqual([[], null]);

  answerPage('[object Object]', 'type', bridgeRequests, hostOf);
  await jest.advanceTimersByTimeAsync(200);
  expect(toastState.shown?.text).toContain('JSON');
});

test('requests without data are answered if they need none; otherwise they open and store nothing', async () => {
  const toast = jest.spyOn(globalThis, '$toast');
  for (const type of ['getCacheData', 'setStatusBar', 'omega', 'getRouteParams']) await send(type);
  expect(posted.map(([type]) => type)).toEqual(['getCacheData', 'getRouteParams']);
  expect(toast).not.toHaveBeenCalled();

  const store = jest.spyOn(StorageUtil, 'setItem');
  for (const type of ['push', 'replace', 'setCacheData', 'eventEmit']) {
    await send(type);
    await send(type, undefined, containerRequests);
  }
  expect(toast).toHaveBeenCalledTimes(8);
  for (const done of [$push, $replace, store]) expect(done).not.toHaveBeenCalled();
});

test('values that a page leaves empty are not shared', async () => {
  const share = jest.fn(() => Promise.resolve());
  Object.defineProperty(navigator, 'share', { value: share, configurable: true });
  await send('share', { title: null, message: '请查收', url: '' });
  expect(share).toHaveBeenCalledWith({ text: '请查收' });
});

test('pages can open admin pages, and screens that this version has', async () => {
  await send('push', { uri: '/fee/list', par: 1 });
  expect($push).toHaveBeenLastCalledWith('CustomWebView', { uri: '/fee/list', par: 1 });
  await send('replace', { routeType: 'NATIVE', uri: 'CustomerDetails', id: 5 });
  expect($replace).toHaveBeenLastCalledWith('CustomerDetails', { id: 5 });
  const file = { url: 'https://files.example/1.pdf' };
  await send('replace', { routeType: 'NATIVE', uri: 'PdfView', ...file });
  expect($replace).toHaveBeenLastCalledWith('PdfView', file);
  for (const uri of ['Login', 'Tab', 'constructor', undefined])
    await send('push', { routeType: 'NATIVE', uri });
  expect($push).toHaveBeenCalledTimes(1);
});

test('pages can go back to an open screen, which keeps its parameters, or open one that is not open yet', async () => {
  const waysBack = [undefined, { delta: 2 }, { delta: '/fee/list' }, { delta: '/b' }, { delta: '/gone' }];
  for (const data of waysBack) await send('back', data);
  for (const delta of ['CustomerDetails', 'CustomWebView', 'PdfView', 'MobileWebView', 'Login', 'Tab'])
    await send('back', { delta, routeType: 'NATIVE' });
  expect(jest.mocked($pop).mock.calls).toEqual([[1], [2], [2], [4], [1]]);
  expect(jest.mocked($navigate).mock.calls).toEqual([['MobileWebView', {}], ['Tab']]);
});

test('a screen opened by a page about merchants reports back to that page', async () => {
  await send('push', { uri: '/store/detail/1' }, containerRequests);
  const [, first] = jest.mocked($push).mock.calls[0] as unknown as [string, Record<string, () => void>];
  expect($push).toHaveBeenLastCalledWith('MobileWebView', {
    uri: '/store/detail/1',
    onCallback: first.onCallback,
  });

  await send(
    'push',
    { routeName: 'AddressPickerPage', needAddOnSelectChangeIntoParams: true },
    containerRequests,
  );
  const [, params] = jest.mocked($push).mock.calls[1] as unknown as [
    string,
    Record<string, (...values: unknown[]) => void>,
  ];
  params.onSelectChange?.({ cityName: '上海市' });
  params.onCallback?.(1, 2);
  expect(posted).toEqual([
    ['dataSelectChange', { cityName: '上海市' }],
    ['goBackCallback', [1, 2]],
  ]);
});

test('a page about merchants can close several screens, or be replaced by another page', async () => {
  for (const [type, data] of [['goBack', {}], ['pop', 2], ['pop']] as const)
    await send(type, data, containerRequests);
  expect(jest.mocked($pop).mock.calls).toEqual([[1], [2], [1]]);
  await send('replace', { uri: '/store/detail/1', title: '仓库详情' }, containerRequests);
  const opened = expect.objectContaining({ uri: '/store/detail/1', title: '仓库详情' }) as object;
  expect($replace).toHaveBeenLastCalledWith('MobileWebView', opened);
});

test("pages get the phone's location, unless the user refuses", async () => {
  const position = { latitude: 31.23, longitude: 121.47 };
  mockLocation(position);
  await send('getPosition');
  await send('getLocation');
  expect(posted).toEqual([
    ['getPosition', position],
    ['getLocation', expect.objectContaining({ ...position, province: '上海市', adcode: '310115' })],
  ]);
  mockLocation();
  await send('getPosition');
  await send('getLocation');
  expect(posted).toHaveLength(2);
});

test("pages get the app's permissions, and a user who has blocked the camera is offered the settings", async () => {
  globalThis.$alert = jest.fn(() => Promise.resolve('设置'));
  const openSettings = jest.spyOn(links, 'openSettings').mockResolvedValue();
  const statuses = { CAMERA: 'blocked', PHOTO_LIBRARY: 'granted' } as const;
  jest.mocked(phonePermissions).mockResolvedValue(statuses);
  const permissions = Object.keys(statuses);
  await send('getPermission', { permissions });
  expect($alert).not.toHaveBeenCalled();
  await send('getPermission', { permissions, method: 'request' });
  expect(openSettings).toHaveBeenCalledTimes(1);
  for (const data of [{ permissions, method: 'open' }, {}]) await send('getPermission', data);
  expect(posted).toEqual([
    ['getPermission', statuses],
    ['getPermission', statuses],
  ]);
  expect(jest.mocked(phonePermissions).mock.calls).toEqual([
    [permissions, 'check'],
    [permissions, 'request'],
  ]);
});

test('a page changes only the given properties of the status bar; a hidden bar reappears when the page closes', async () => {
  const [setStyle, setHidden] = [jest.spyOn(StatusBar, 'setBarStyle'), jest.spyOn(StatusBar, 'setHidden')];
  await send('setStatusBar', { barStyle: 'light-content' });
  expect(setHidden).not.toHaveBeenCalled();
  await send('setStatusBar', { hidden: true });
  expect(setStyle).toHaveBeenCalledTimes(1);
  expect(setHidden).toHaveBeenLastCalledWith(true, 'fade');
  ends.forEach(end => end());
  expect(setHidden).toHaveBeenLastCalledWith(false, 'fade');
});

test('pages can store data of their own, but never read the login', async () => {
  await send('getCacheData', { key: 'draft' });
  await send('setCacheData', { key: 'draft', data: { a: 1 } });
  await send('getCacheData', { key: 'draft' });
  StorageUtil.setItem('dictData', 7);
  await send('getCacheData', { key: 'dictData', needKeyPreFix: false });
  expect(posted.map(([, value]) => value)).toEqual([undefined, { a: 1 }, 7]);

  posted = [];
  for (const key of [...LOGIN_KEYS, ['app_token']]) await send('getCacheData', { key, needKeyPreFix: false });
  expect(posted).toHaveLength(LOGIN_KEYS.length + 1);
  expect(posted.every(([, value]) => value === undefined)).toBe(true);
});

test("pages receive the app's events until they close", async () => {
  await send('eventListener', { key: 'DELIVERY' });
  await send('eventListener', { key: 'DELIVERY' });
  await send('eventEmit', { key: 'DELIVERY', data: { id: 1 } });
  expect(posted).toEqual([
    ['eventListener_DELIVERY', { id: 1 }],
    ['eventListener_DELIVERY', { id: 1 }],
  ]);
  ends.forEach(end => end());
  events.emit('H5_DELIVERY', {});
  expect(posted).toHaveLength(2);
});

test("pages get the user's data", async () => {
  const all = { sourceId: '1001', userId: '1001', userName: '陈志远', mobile: '13800000001' };
  await send('getBaseData');
  expect(posted[0]?.[1]).toMatchObject(all);
  expect(Object.keys(posted[0]?.[1] as object)).toHaveLength(6);
  await send('getBaseData', { keys: ['userName', 'token', 'constructor'] });
  await send('getBaseData', { keys: 'userName' });
  expect(posted.slice(1)).toEqual([
    ['getBaseData', { userName: '陈志远' }],
    ['getBaseData', {}],
  ]);
});

test('pages can only send events to the analytics', async () => {
  const initSDK = jest.spyOn(AnalyticsUtil, 'initSDK');
  const onEvent = jest.spyOn(AnalyticsUtil, 'onEvent');
  await send('omega', { method: 'init' });
  await send('omega', { method: 'constructor', event: { eventId: 'x' } });
  expect(initSDK).not.toHaveBeenCalled();
  await send('omega', { method: 'onEvent', event: { eventId: 'x' }, params: { a: 1 } });
  expect(onEvent).toHaveBeenCalledWith('x', expect.objectContaining({ a: 1 }));
});

test('a page gets the access token in its storage, but not the refresh token', () => {
  const seed = containerSeed(INSETS);
  expect(JSON.parse(seed.STORE_KEY_ACCESS_TOKEN!)).toEqual({ value: userStore.token });
  expect(seed).toMatchObject({ userName: '陈志远', safeAreaInsetsTop: '44', routeBasename: 'native' });
  const refreshToken = (JSON.parse(localStorage.getItem('g_server_refresh_token')!) as { value: string })
    .value;
  expect(JSON.stringify(seed)).not.toContain(refreshToken);
  expect(Object.keys(bridgeSeed(INSETS))).not.toContain('userName');

  userStore.clear();
  expect(containerSeed(INSETS).STORE_KEY_ACCESS_TOKEN).toBe('{}');
});
