import { Records } from '../../model/Records';

/** A QR code by which a customer pays an amount, such as for an order or a bill. */
export interface PaymentCode {
  id: string;
  /** The record that is paid for. Ids are unique across all kinds of records. */
  recordId: string;
  payAmount: number;
  /** The code expires at this time. */
  payEndTime: string;
  isPaid: boolean;
}

export const paymentCodeRecords = () => new Records<PaymentCode>(710001, []);
