import { date, time } from '../../model/clock';
import { Records } from '../../model/Records';
import type { CustomerOrder } from '../orders/CustomerOrder';

/** What a customer owes for a month of rent. */
export interface CustomerBill {
  id: string;
  customerId: string;
  amount2Received: number;
  billStartDate: string;
  billEndDate: string;
  confirmTime?: string;
}

/** One bill for each signed order. */
export const customerBillRecords = (orders: CustomerOrder[]) =>
  new Records<CustomerBill>(
    610001,
    orders
      .filter(({ signDate }) => signDate)
      .map(({ customerId }, number) => ({
        customerId,
        amount2Received: 3200.5 + number * 1800,
        billStartDate: date(-40),
        billEndDate: date(-10),
        confirmTime: time(-8),
      })),
  );
