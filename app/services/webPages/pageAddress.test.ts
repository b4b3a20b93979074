import { WEB_BASE_URL } from '@/config/env';
import { barePath, pageAddress, pagePath } from './pageAddress';

test.each([
  ['/fee/list', `${WEB_BASE_URL}/native/fee/list`, '/fee/list'],
  ['/native/x?a=/b#c', `${WEB_BASE_URL}/native/native/x?a=/b#c`, '/native/x'],
  ['/go?to=https://example.org/', `${WEB_BASE_URL}/native/go?to=https://example.org/`, '/go'],
  [
    'HTTPS://admin.example.com/native/fee/list?x#y',
    'HTTPS://admin.example.com/native/fee/list?x#y',
    '/fee/list',
  ],
  ['https://admin.example.com', 'https://admin.example.com', ''],
])('%s is loaded from %s and known as "%s"', (uri, address, path) => {
  expect([pageAddress(uri), barePath(uri)]).toEqual([address, path]);
});

test('encodes the values in a path, so that they can’t change it', () => {
  expect(pagePath`/store/add?name=${'王 & 李?#'}&merchantId=${7}&phone=${undefined}`).toBe(
    '/store/add?name=%E7%8E%8B%20%26%20%E6%9D%8E%3F%23&merchantId=7&phone=',
  );
  expect(pagePath`/fee/detail/${'../x'}`).toBe('/fee/detail/..%2Fx');
});
