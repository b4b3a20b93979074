import { api } from '@/api/api';
import type { OpenBill } from '../Bill';
import { type BillSide, billSides } from '../billSides';
import { loadBillFiles } from '../confirmation/billFiles';

/** The day of a month on which bills go out. */
export async function loadBillDay(): Promise<number | undefined> {
  const { billDay } = await api.billing.billRule<{ billDay?: number }>();
  return billDay;
}

/** A bill with its confirmation. It shows without what is only told beside it. */
export async function loadBill(side: BillSide, id: string): Promise<OpenBill> {
  const rule = loadBillDay().catch(() => undefined);
  const bill = await billSides[side].details({ billId: id });
  const filelist = await loadBillFiles(bill, id, 'rent').catch(() => []);
  return { ...bill, id, filelist, billDay: await rule };
}
