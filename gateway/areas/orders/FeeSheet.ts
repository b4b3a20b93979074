import { Records } from '../../model/Records';

/** A fee for an order besides the rent. With a `serviceDeviceId` it is for that machine only. */
export interface FeeSheet {
  id: string;
  orderId: string;
  serviceDeviceId?: string;
  name: string;
  amount: number;
  /** The customer has agreed to it. */
  isConfirmed?: boolean;
  createTime: string;
}

export const feeSheetRecords = () => new Records<FeeSheet>(395001, []);
