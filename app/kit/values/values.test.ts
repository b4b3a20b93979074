import { links as system } from '@/platform/links';
import { fileLinks } from './fileLinks';
import { thumbnails } from './thumbnails';

const opened: unknown[] = [];

beforeEach(() => {
  opened.length = 0;
  globalThis.$navigate = (screen, ...params) => void opened.push([screen, ...params]);
  jest.spyOn(system, 'open').mockImplementation(url => Promise.resolve(opened.push(url)));
});

test("a record's files only open if they have a web address", async () => {
  const urls = ['https://a.b/plan.dwg', 'javascript:alert(1)', 'tel:110', undefined];
  for (const { open } of fileLinks('fileList', { value: urls.map(url => ({ url })) })) open();
  await Promise.resolve();
  expect(opened).toEqual(['https://a.b/plan.dwg']);
});

test('downloads are prohibited if either the document or the item says so', () => {
  const documents = [
    { url: 'a', fileName: 'a.pdf' },
    { url: 'b', fileName: 'b.pdf', prohibitDownload: true },
  ];
  for (const { open } of fileLinks('pdf', { value: documents })) open();
  fileLinks('pdf', { value: documents[0], prohibitDownload: true })[0]?.open();
  expect(opened).toMatchObject([
    ['PdfView', { prohibitDownload: undefined }],
    ['PdfView', { prohibitDownload: true }],
    ['PdfView', { prohibitDownload: true }],
  ]);
});

test('an identity card shows only the sides that exist, and each opens its own picture', () => {
  const sides = thumbnails('idCard', { value: { idCardFront: [], idCardBack: ['https://a.b/back.png'] } });
  sides.forEach(({ open }) => open());
  expect(opened).toEqual([['PdfAndImageView', { value: [{ url: 'https://a.b/back.png' }], index: 0 }]]);
});
