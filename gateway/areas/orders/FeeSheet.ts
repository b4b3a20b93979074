import { Records } from '../../model/Records';

/** Something that is charged for an order besides the rent, for one of its machines or for all. */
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
