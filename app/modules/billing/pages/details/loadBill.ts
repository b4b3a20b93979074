import { api } from '@/api/api';
import type { OpenBill } from '../Bill';
import { type BillSide, billSides } from '../billSides';
import { loadBillFiles } from '../confirmation/billFiles';

/** The day of a month on which bills go out. */
export async function loadBillDay(): Promise<number | undefined> {
  return (await api.billing.billRule())?.billDay;
}

/** A bill with its confirmation. It shows without what is only told beside it. */
export async function loadBill(side: BillSide, id: string, loadDay = loadBillDay): Promise<OpenBill> {
  const bill = billSides[side].details({ billId: id });
  const [details, filelist, billDay] = await Promise.all([
    bill,
    loadBillFiles(bill, id, 'rent').catch(() => []),
    loadDay().catch(() => undefined),
  ]);
  return { ...details, id, filelist, billDay };
}
