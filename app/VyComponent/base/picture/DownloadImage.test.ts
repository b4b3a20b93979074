import { DownloadImage } from './DownloadImage';

test.each([
  ['no address', undefined, 'DownloadImage: no uri'],
  ['a picture that the server does not hand out', 'https://a.b/c.png', '403 Forbidden'],
])('%s is not reported as saved', async (_, uri, reason) => {
  globalThis.fetch = () => Promise.resolve({ ok: false, status: 403, statusText: 'Forbidden' } as Response);
  await expect(DownloadImage(uri)).rejects.toThrow(reason);
});
