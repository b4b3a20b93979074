import { isIntermediateMode } from '@/modules/component/display/cooperationMode';
import { runTask } from '@/modules/component/screen/runTask';
import type { OpenBill } from '../Bill';
import { type BillSide, isCustomerBill } from '../billSides';
import { loadBillFiles } from './billFiles';

/** A merchant's bill that has one for the service fee beside it. */
export const hasServiceFee = ({ cooperationMode }: OpenBill, side: BillSide): boolean =>
  !isCustomerBill(side) && isIntermediateMode(cooperationMode);

/** Shows how a bill was confirmed, together with the bill for the service fee where there is one. */
export const showConfirmation = (bill: OpenBill, side: BillSide): Promise<void> =>
  runTask(async () => {
    const { id, commissionBillId, filelist } = bill;
    // They may not have come with the bill.
    const rent = filelist.length ? filelist : await loadBillFiles(bill, id, 'rent');
    const hasFee = hasServiceFee(bill, side) && commissionBillId;
    const fee = hasFee ? await loadBillFiles(bill, commissionBillId, 'commission') : [];
    const value = [...rent, ...fee];
    if (hasServiceFee(bill, side)) $navigate('PdfTabView', { value, details: bill });
    else if (value.length) $navigate('PdfAndImageView', { value, index: 0 });
    else throw new Error('暂无账单确认件');
  });
