import { mapValues } from 'es-toolkit';
import { useMemo } from 'react';

/** The states of a bill: as a whole, on the customer's side and on the merchant's side. */
interface BillState {
  status?: string;
  customerStatus?: string;
  tenantStatus?: string;
  confirmType?: string;
  cooperationMode?: string;
  billConfirmUpdate?: string;
}

const UNCONFIRMED = ['BILLED', 'APPROVING', 'APPROVE_REJECT'];

/** Flag → the field that it tests, and the codes for which it is true. */
const FLAGS = {
  pendingConfirmation: ['status', UNCONFIRMED],
  pendingMerchantConfirmation: ['tenantStatus', UNCONFIRMED],
  hasConfirmed: ['status', ['CONFIRMED']],
  hasCustomerConfirmed: ['customerStatus', ['CONFIRMED']],
  hasMerchantConfirmed: ['tenantStatus', ['CONFIRMED']],
  pendingPayment: ['status', ['CONFIRMED', 'PAY_IN_THE']],
  hasPaid: ['status', ['PAY_SUCCESS', 'PAY_PART_SUCCESS']],
  pendingSettlement: ['status', ['CONFIRMED', 'SETTLE_ABLE', 'SETTLE_IN_THE', 'SETTLE_FAILED']],
  hasSettled: ['status', ['SETTLE_COMPLETED']],
  isSubletMode: ['cooperationMode', ['SUBLET_MODE']],
  isElectronicConfirmation: ['confirmType', ['ELECTRONIC']],
  pendingReconfirmation: ['billConfirmUpdate', ['IS_CONFIRM_UPDATE']],
} satisfies Record<string, [field: keyof BillState, codes: string[]]>;

export const billFlags = (bill: BillState): Record<keyof typeof FLAGS, boolean> =>
  mapValues(FLAGS, ([field, codes]) => codes.includes(bill[field] ?? ''));

/** A bill with flags that follow from its states, such as `pendingPayment` and `hasPaid`. */
export const useBill = <Bill extends BillState>(bill: Bill | undefined) =>
  useMemo(() => ({ ...bill, ...billFlags(bill ?? {}) }), [bill]);
