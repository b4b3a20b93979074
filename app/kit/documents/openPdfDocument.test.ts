import type { Connection } from '@gateway/connectGateway';
import { signedIn } from '@gateway/signedIn';
import { download } from '@/platform/download';
import { toastState } from '@/services/notices/toast';
import { openDocument } from './openPdfDocument';

jest.mock('@/platform/download', () => ({ download: jest.fn(() => new Promise(() => undefined)) }));

let gateway: Connection;
let opened: { screen: string; url: string }[];

beforeEach(async () => {
  gateway = await signedIn();
  opened = [];
  globalThis.$navigate = (screen, ...[params]) =>
    void opened.push({ screen, ...(params as { url: string }) });
});

/** The content type that the gateway returns for an address; undefined if it refuses. */
async function typeAt(address: string, authorization?: string) {
  const { pathname: path, searchParams, host } = new URL(address);
  const query = Object.fromEntries(searchParams);
  const reply = await gateway.handle({ method: 'GET', path, query, headers: { host, authorization } });
  return reply.headers?.['content-type'];
}

test.each([
  ['a bill', { pdfTemplate: 'CUSTOMER_BILL' }],
  ['a sealed contract', { pdfTemplate: 'TENANT_CONTRACT', electronicSeal: true, subjectId: '2' }],
  ['a league order', { pdfTemplate: 'CUSTOMER_ORDER', isLeague: true }],
  [
    'a sealed league order',
    { pdfTemplate: 'CUSTOMER_ORDER', isLeague: true, electronicSeal: true, subjectId: '200001' },
  ],
])('%s is opened with an address that the server has signed', async (_what, document) => {
  await openDocument({ id: '8&9', ...document });
  expect(opened).toEqual([expect.objectContaining({ screen: 'PdfView' })]);

  const { url } = opened[0]!;
  expect(new URL(url).pathname.endsWith('-with-seal')).toBe('electronicSeal' in document);
  expect(await typeAt(url)).toBe('application/pdf');
});

test('the spreadsheet of a bill is downloaded under its own name, with the login in the request', async () => {
  await openDocument({
    id: '610001',
    pdfTemplate: 'CUSTOMER_BILL',
    mode: 'excel',
    fileName: 'ZD610001.xlsx',
  });
  await new Promise(setImmediate);
  const { url, fileName, headers } = jest.mocked(download).mock.lastCall![0];
  expect(fileName).toBe('ZD610001.xlsx');
  expect(await typeAt(url, headers?.Authorization)).toMatch(/spreadsheet/);
});

test('the user is told why a document cannot be opened', async () => {
  jest.useFakeTimers();
  await openDocument({ isIntermediateMode: true, orderAttachmentList: [] });
  jest.runOnlyPendingTimers();
  expect(toastState.shown?.text).toBe('没有签约文件');

  gateway.loseResponse('pdf.sign');
  await openDocument({ id: '8', pdfTemplate: 'CUSTOMER_ORDER' });
  jest.advanceTimersByTime(200);
  expect(toastState.shown?.text).toBe('网络连接错误！');
  expect(opened).toEqual([]);
});
