import { links as system } from '@/platform/links';
import { fileLinks } from './fileLinks';
import { thumbnails } from './thumbnails';

const opened: unknown[] = [];

beforeEach(() => {
  opened.length = 0;
  globalThis.$navigate = (screen, ...params) => void opened.push([screen, ...params]);
  jest.spyOn(system, 'open').mockImplementation(url => Promise.resolve(opened.push(url)));
});

test('files of a record are opened on the web and nowhere else', async () => {
  const urls = ['https://a.b/plan.dwg', 'javascript:alert(1)', 'tel:110', undefined];
  for (const { open } of fileLinks('fileList', { value: urls.map(url => ({ url })) })) open();
  await Promise.resolve();
  expect(opened).toEqual(['https://a.b/plan.dwg']);
});

test('a document that may not be kept stays so, whoever says it', () => {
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

test('an identity card shows the sides that there are, each opening its own picture', () => {
  const sides = thumbnails('idCard', { value: { idCardFront: [], idCardBack: ['https://a.b/back.png'] } });
  sides.forEach(({ open }) => open());
  expect(opened).toEqual([['PdfAndImageView', { value: [{ url: 'https://a.b/back.png' }], index: 0 }]]);
});
