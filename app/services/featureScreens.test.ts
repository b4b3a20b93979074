import { BASE_URL, WEB_BASE_URL } from '@/config/env';
import { featureScreens } from './featureScreens';

const outside = jest.spyOn(window, 'open').mockReturnValue(null);
featureScreens.add('CustomWebView');

beforeEach(() => {
  globalThis.$navigate = jest.fn();
  outside.mockClear();
});

test.each<[params: object, opens: 'in the app' | 'in the browser' | 'nowhere']>([
  [{}, 'in the app'],
  [{ uri: '/fee/list' }, 'in the app'],
  [{ uri: `${WEB_BASE_URL}/native/fee/list` }, 'in the app'],
  [{ url: `${BASE_URL}contract/export?id=1` }, 'in the app'],
  [{ uri: 'https://example.org/login' }, 'in the browser'],
  [{ url: 'https://example.org/login.pdf' }, 'in the browser'],
  [{ value: [{ url: `${BASE_URL}contract/export?id=1` }, { fileName: '图.png' }] }, 'in the app'],
  [{ value: [{ url: `${BASE_URL}1.pdf` }, { url: 'https://example.org/login.pdf' }] }, 'in the browser'],
  [{ uri: '//example.org/login' }, 'nowhere'],
  [{ uri: ['https://example.org/login'] }, 'nowhere'],
  [{ uri: 'javascript:alert(1)' }, 'nowhere'],
])('a notification with %j opens %s', async (params, place) => {
  featureScreens.open($navigate, 'CustomWebView', params);
  await Promise.resolve();
  expect($navigate).toHaveBeenCalledTimes(place === 'in the app' ? 1 : 0);
  expect(outside).toHaveBeenCalledTimes(place === 'in the browser' ? 1 : 0);
});

test('passes the normalised address to the screen, as phones might parse the original one differently', () => {
  const [page, file] = [WEB_BASE_URL, BASE_URL.replace(/\/api\/$/, '')];
  const params = { uri: `${page}\\@evil.example/`, url: `${file}\\@evil.example/`, id: 1 };
  featureScreens.open($navigate, 'CustomWebView', params);
  const checked = { uri: `${page}/@evil.example/`, url: `${file}/@evil.example/`, id: 1 };
  expect(jest.mocked($navigate).mock.calls).toEqual([['CustomWebView', checked]]);
});
