import { signedIn } from '@gateway/signedIn';
import type { OpenBill } from '../Bill';
import type { BillSide } from '../billSides';
import { billSummary } from './billSummary';

const SIGNED = [{ fileName: '账单确认件.pdf', filetype: 'rent' as const }];
const PLAIN = ['账单附件.pdf'];
const WITH_SEAL = [...PLAIN, '账单附件(带电子章).pdf'];
const intermediary = { cooperationMode: 'INTERMEDIATE_MODE' };

test.each<[BillSide, Partial<OpenBill>, string[], string]>([
  ['BillingMerchant', { status: 'BILLED' }, WITH_SEAL, 'MERCHANT_BILL'],
  ['BillingCustomer', { ...intermediary, status: 'BILLED' }, PLAIN, 'CUSTOMER_INTERMEDIATE_BILL'],
  [
    'BillingCustomer',
    { ...intermediary, status: 'BILLED', tenantStatus: 'CONFIRMED' },
    WITH_SEAL,
    'CUSTOMER_INTERMEDIATE_BILL',
  ],
  ['BillingCustomer', { status: 'CONFIRMED', confirmType: 'PAPER' }, PLAIN, 'CUSTOMER_BILL'],
])('the documents of a bill depend on its side and state: %s %p', async (side, bill, titles, template) => {
  await signedIn();
  const [facts] = billSummary({ id: '7', filelist: SIGNED, ...bill }, side);
  const { value } = facts!.rows.find(({ name }) => name === '账单附件')!;
  expect(value).toMatchObject(titles.map(title => ({ title })));
  expect(value).toMatchObject([{ pdfTemplate: template, id: '7' }, ...titles.slice(1).map(() => ({}))]);
});
