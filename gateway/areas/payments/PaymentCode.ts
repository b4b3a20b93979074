import { Records } from '../../model/Records';

/** A code by which a customer pays an amount for an order, a bill or the like. */
export interface PaymentCode {
  id: string;
  /** The record that is paid for; ids are unique across all kinds. */
  recordId: string;
  payAmount: number;
  /** It can't be paid after that. */
  payEndTime: string;
  isPaid: boolean;
}

export const paymentCodeRecords = () => new Records<PaymentCode>(710001, []);
