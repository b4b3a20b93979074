import { WEB_BASE_URL } from '@/config/env';
import { featureScreens } from './featureScreens';

const outside = jest.spyOn(window, 'open').mockReturnValue(null);
featureScreens.add('CustomWebView');

beforeEach(() => {
  globalThis.$navigate = jest.fn();
  outside.mockClear();
});

test.each<[uri: string | undefined, opens: 'in the app' | 'in the browser' | 'nowhere']>([
  [undefined, 'in the app'],
  ['/fee/list', 'in the app'],
  [`${WEB_BASE_URL}/native/fee/list`, 'in the app'],
  ['https://example.org/login', 'in the browser'],
  ['//example.org/login', 'nowhere'],
  ['javascript:alert(1)', 'nowhere'],
])('a push that names the page %s opens it %s', async (uri, place) => {
  expect(featureScreens.open($navigate, 'CustomWebView', { uri })).toBe(true);
  await Promise.resolve();
  expect($navigate).toHaveBeenCalledTimes(place === 'in the app' ? 1 : 0);
  expect(outside).toHaveBeenCalledTimes(place === 'in the browser' ? 1 : 0);
});
