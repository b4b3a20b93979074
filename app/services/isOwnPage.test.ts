import { CRM_HOME_URL, WEB_BASE_URL } from '@/config/env';
import { isOwnPage } from './isOwnPage';

test.each([
  [CRM_HOME_URL, true],
  [`${WEB_BASE_URL}/native/order?id=1`, true],
  [`${WEB_BASE_URL}.example.org/native`, false],
  [`https://example.org/?from=${WEB_BASE_URL}`, false],
  ['about:blank', false],
  ['null', false],
  ['', false],
])('%s may send messages: %s', (address, expected) => expect(isOwnPage(address)).toBe(expected));
