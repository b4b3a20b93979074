import { isRefusal } from '@/api/ApiError';
import { isIntermediateMode } from '@/modules/component/opportunity/cooperationMode';
import { loadForNextStep } from '@/kit/screen/loadForNextStep';
import type { BillFile, OpenBill } from '../Bill';
import { type BillSide, isCustomerBill } from '../billSides';
import { loadBillFiles } from './billFiles';

/** Whether there is a second bill for the service fee. Merchants get one in intermediary mode. */
export const hasServiceFee = ({ cooperationMode }: OpenBill, side: BillSide): boolean =>
  !isCustomerBill(side) && isIntermediateMode(cooperationMode);

async function filesOf(bill: OpenBill, side: BillSide): Promise<BillFile[]> {
  const { id, commissionBillId, filelist } = bill;
  // The files may have failed to load with the bill.
  const rent = filelist.length ? filelist : await loadBillFiles(bill, id, 'rent');
  if (!hasServiceFee(bill, side) || !commissionBillId) return rent;
  const fee = await loadBillFiles(bill, commissionBillId, 'commission').catch((failure: unknown) => {
    // The files for the rent can still be shown.
    if (rent.length && isRefusal(failure)) return [];
    throw failure;
  });
  return [...rent, ...fee];
}

/** Shows the confirmation of a bill, together with that of the service fee if there is one. */
export async function showConfirmation(bill: OpenBill, side: BillSide): Promise<void> {
  const value = await loadForNextStep(() => filesOf(bill, side));
  if (!value) return;
  if (hasServiceFee(bill, side)) $navigate('PdfTabView', { value, details: bill });
  else if (value.length) $navigate('PdfAndImageView', { value, index: 0 });
  else $toast('暂无账单确认件');
}
