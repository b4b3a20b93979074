import { download } from '@/platform/download';

test.each([
  ['application/pdf', 'application/pdf'],
  ['IMAGE/PNG; name="a.png"', 'image/png'],
  ['image/png, text/html', 'application/octet-stream'],
  ['text/html; charset=utf-8', 'application/octet-stream'],
  ['image/svg+xml', 'application/octet-stream'],
])('a file that the server sends as %s is opened as %s', async (sent, kept) => {
  const opened: string[] = [];
  URL.createObjectURL = file => `blob:${opened.push((file as Blob).type)}`;
  const headers = new Map([['content-type', sent]]);
  globalThis.fetch = () => Promise.resolve({ status: 200, headers } as unknown as Response);
  await download({ url: 'https://a.b/c', fileName: 'c' });
  expect(opened).toEqual([kept]);
});
