import { api } from '@/api/api';
import type { OpenBill } from '../Bill';
import { type BillSide, billSides } from '../billSides';
import { loadBillFiles } from '../confirmation/billFiles';

/** Loads the day of the month on which bills are sent out. */
export async function loadBillDay(): Promise<number | undefined> {
  return (await api.billing.billRule())?.billDay;
}

/** Loads a bill with its confirmation files and the bill day. Without these two, the bill can still be shown. */
export async function loadBill(side: BillSide, id: string, loadDay = loadBillDay): Promise<OpenBill> {
  const bill = billSides[side].details({ billId: id });
  const [details, filelist, billDay] = await Promise.all([
    bill,
    loadBillFiles(bill, id, 'rent').catch(() => []),
    loadDay().catch(() => undefined),
  ]);
  return { ...details, id, filelist, billDay };
}
