import { gatewayOrigin } from '@/platform/gatewayOrigin';
import { pictureAddress } from './pictureAddress';

test.each([
  ['http://cdn.example.com/a.png?from=http://b', 'https://cdn.example.com/a.png?from=http://b'],
  ['https://cdn.example.com/a.png', 'https://cdn.example.com/a.png'],
  [`${gatewayOrigin}/pictures/1.png`, `${gatewayOrigin}/pictures/1.png`],
  [`${gatewayOrigin}.example.com/1.png`, `${gatewayOrigin.replace('http:', 'https:')}.example.com/1.png`],
  ['file:///data/photo.jpg', 'file:///data/photo.jpg'],
  ['blob:http://localhost/4f1c', 'blob:http://localhost/4f1c'],
  ['data:image/png;base64,AA==', 'data:image/png;base64,AA=='],
  ['data:text/html,<b>', undefined],
  ['ftp://example.com/a.png', undefined],
  ['', undefined],
  [undefined, undefined],
  [4011, undefined],
])('%s is loaded from %s', (uri, address) => {
  expect(pictureAddress(uri)).toBe(address);
});
