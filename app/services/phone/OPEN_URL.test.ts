import { links } from '@/platform/links';
import { OPEN_URL } from './OPEN_URL';

// The system could open all of these addresses.
jest.spyOn(links, 'canOpen').mockResolvedValue(true);
const open = jest.spyOn(links, 'open').mockResolvedValue(undefined);

beforeEach(() => open.mockClear());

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
])('%s opens: %s', async (address, opens) => {
  await OPEN_URL(address);
  expect(open.mock.calls).toEqual(opens ? [[address]] : []);
});
