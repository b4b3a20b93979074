import { mayOpen } from './OPEN_URL';

it.each([
  ['https://example.com/report.pdf', true],
  ['HTTPS://example.com', true],
  ['itms-apps://itunes.apple.com/app/id1', true],
  ['market://details?id=com.example', true],
  ['http://example.com/app.apk', true],
  ['itms-services://?action=download-manifest&url=https://example.com/app.plist', true],
  ['tel:110', false],
  ['file:///data/app_token', false],
  ['javascript:alert(1)', false],
])('%s: %s', (address, allowed) => expect(mayOpen(address)).toBe(allowed));
