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

test.each([
  ['a bill', { pdfTemplate: 'CUSTOMER_BILL' }],
  ['a sealed contract', { pdfTemplate: 'TENANT_CONTRACT', electronicSeal: true, subjectId: '2' }],
  ['a league order', { pdfTemplate: 'CUSTOMER_ORDER', isLeague: true }],
  [
    'a sealed league order',
    { pdfTemplate: 'CUSTOMER_ORDER', isLeague: true, electronicSeal: true, subjectId: '200001' },
  ],
])('%s opens at an address that the server has signed', async (_what, document) => {
  await openDocument({ id: '8&9', ...document });
  expect(opened).toEqual([expect.objectContaining({ screen: 'PdfView' })]);

  const { pathname, searchParams, host } = new URL(opened[0]?.url ?? '');
  expect(pathname.endsWith('-with-seal')).toBe('electronicSeal' in document);
  const query = Object.fromEntries(searchParams);
  const reply = await gateway.handle({ method: 'GET', path: pathname, query, headers: { host } });
  expect(reply.headers).toEqual({ 'content-type': 'application/pdf' });
});

test('the spreadsheet of a bill is downloaded under its own name, with the login', async () => {
  await openDocument({
    id: '610001',
    pdfTemplate: 'CUSTOMER_BILL',
    mode: 'excel',
    fileName: 'ZD610001.xlsx',
  });
  await new Promise(setImmediate);
  const { url, fileName, headers } = jest.mocked(download).mock.lastCall![0];
  expect(fileName).toBe('ZD610001.xlsx');
  const { pathname, searchParams } = new URL(url);
  const reply = await gateway.handle({
    method: 'GET',
    path: pathname,
    query: Object.fromEntries(searchParams),
    headers: { authorization: headers?.Authorization },
  });
  expect(reply.status).toBe(200);
});

test('what cannot be opened says why', async () => {
  jest.useFakeTimers();
  await openDocument({ isIntermediateMode: true, orderAttachmentList: [] });
  jest.runOnlyPendingTimers();
  expect(toastState.shown?.text).toBe('没有签约文件');

  gateway.lose('pdf.sign');
  await openDocument({ id: '8', pdfTemplate: 'CUSTOMER_ORDER' });
  jest.advanceTimersByTime(200);
  expect(toastState.shown?.text).toBe('网络连接错误！');
  expect(opened).toEqual([]);
});
