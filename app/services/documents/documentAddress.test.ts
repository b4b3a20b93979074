import { documentPath, downloadAddress, spreadsheetPath } from './documentAddress';

const bill = { id: '7', pdfTemplate: 'CUSTOMER_BILL', subjectId: '3' };

test.each([
  [
    'a bill',
    bill,
    'billing/v1/common/pdf/app-export?id=7&pdfTemplate=CUSTOMER_BILL&sign=a%2Bb%3D&electronicSeal=false',
  ],
  [
    'a sealed bill',
    { ...bill, electronicSeal: true },
    'billing/v1/common/pdf/app-export-with-seal?id=7&pdfTemplate=CUSTOMER_BILL&sign=a%2Bb%3D&electronicSeal=true&subjectId=3',
  ],
  [
    'a sealed contract without a subject',
    { id: '7', pdfTemplate: 'CUSTOMER_CONTRACT', electronicSeal: true },
    'server/v1/crmapp/customer-contract/export-with-seal?id=7&pdfTemplate=CUSTOMER_CONTRACT&sign=a%2Bb%3D',
  ],
  [
    'an order',
    { id: '7&x', pdfTemplate: 'TENANT_ORDER', subjectId: '3' },
    'server/v1/crmapp/pdf/export?id=7%26x&pdfTemplate=TENANT_ORDER&sign=a%2Bb%3D',
  ],
])('builds the path of %s', (_what, document, path) => {
  expect(documentPath(document, 'a+b=')).toBe(path);
});

test('doesn’t encode the signature of a bill a second time', () => {
  expect(documentPath(bill, 'a%2Bb%3D')).toBe(documentPath(bill, 'a+b='));
});

test('only the bills of customers and merchants have a spreadsheet', () => {
  expect(spreadsheetPath({ id: '7', pdfTemplate: 'MERCHANT_BILL' })).toBe(
    'billing/v1/crmapp/bill/merchant/export?billId=7',
  );
  expect(spreadsheetPath({ id: '7', pdfTemplate: 'CUSTOMER_ORDER' })).toBeUndefined();
});

test.each([
  ['https://a.b/c.pdf', 'https://a.b/c.pdf?typeEnum=DOWNLOAD_CONTRACT'],
  ['https://a.b/c?id=1', 'https://a.b/c?id=1&typeEnum=DOWNLOAD_CONTRACT'],
  ['data:text/plain,a', 'data:text/plain,a'],
  ['https://a.b/c#page=2', 'https://a.b/c?typeEnum=DOWNLOAD_CONTRACT#page=2'],
])('%s is downloaded from %s', (address, asked) => {
  expect(downloadAddress(address)).toBe(asked);
});
