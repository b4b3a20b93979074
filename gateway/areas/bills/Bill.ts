import dayjs from 'dayjs';
import { statusFinishedArray } from '@/config/enums/billStatus';
import type { FileAttachment } from '@/form/attachments/FileAttachment';
import { date, time } from '../../model/clock';
import { Records } from '../../model/Records';
import { samplePicture } from '../files/samplePicture';
import type { Merchant } from '../merchants/Merchant';
import type { CustomerOrder } from '../orders/Order';
import { type Fees, type Payment, sum } from './money';

export type Side = 'customer' | 'merchant';

/** A month of rent: what a customer owes for it, or what a merchant gets. */
export interface Bill {
  id: string;
  side: Side;
  /** Of the customer or the merchant. */
  partyId: string;
  /** The customer's bill and the merchant's for the same machines have the same. */
  orderId: string;
  cooperationMode: 'SUBLET_MODE' | 'INTERMEDIATE_MODE';
  /** 2026-11 */
  month: string;
  fees: Fees;
  status: string;
  confirmType?: 'ELECTRONIC' | 'PAPER';
  confirmTime?: string;
  /** What was confirmed on paper. */
  files: FileAttachment[];
  approvalOpinion?: string;
  payments: Payment[];
  log: { businessTypeDesc: string; operatorName: string; operatorTime: string }[];
}

/** How many months ago, mode, state of the customer's bill and of the merchant's, and the rent. */
const SAMPLES: [number, Bill['cooperationMode'], string, string, number][] = [
  [1, 'SUBLET_MODE', 'CONFIRMED', 'CONFIRMED', 3200.5],
  [1, 'SUBLET_MODE', 'BILLED', 'BILLED', 5000.4],
  [1, 'INTERMEDIATE_MODE', 'BILLED', 'BILLED', 6800],
  [1, 'INTERMEDIATE_MODE', 'BILLED', 'CONFIRMED', 8600],
  [1, 'INTERMEDIATE_MODE', 'CONFIRMED', 'CONFIRMED', 20000],
  [1, 'INTERMEDIATE_MODE', 'CONFIRMED', 'SETTLE_ABLE', 128000],
  [0, 'SUBLET_MODE', 'PRE_BILL', 'PRE_BILL', 14000],
  [2, 'SUBLET_MODE', 'APPROVING', 'BILLED', 15800],
  [2, 'SUBLET_MODE', 'APPROVE_REJECT', 'APPROVING', 17600],
  [2, 'SUBLET_MODE', 'PAY_PART_SUCCESS', 'SETTLE_IN_THE', 19400],
  [2, 'INTERMEDIATE_MODE', 'PAY_SUCCESS', 'SETTLE_COMPLETED', 21200],
  [2, 'SUBLET_MODE', 'PAY_SUCCESS', 'SETTLE_FAILED', 23000],
];

const feesOf = (rent: number): Fees => ({
  billWorkingDaysFee: rent,
  billTimeoutFee: 300,
  billNightFee: 0,
  changeFee: 0,
  billOtherFee: 100,
  billDerateFee: 400,
});

const SHARES: Partial<Record<string, number>> = { PAY_SUCCESS: 1, PAY_PART_SUCCESS: 0.5 };

function sampleBill(
  [monthsAgo, cooperationMode, ofCustomer, ofMerchant, rent]: (typeof SAMPLES)[number],
  { side, partyId, orderId }: Pick<Bill, 'side' | 'partyId' | 'orderId'>,
): Omit<Bill, 'id'> {
  const [status, amount] = side === 'customer' ? [ofCustomer, rent] : [ofMerchant, sum(rent * 0.8)];
  const isConfirmed = statusFinishedArray.includes(status);
  const paid = SHARES[status];
  return {
    side,
    partyId,
    orderId,
    cooperationMode,
    month: dayjs().subtract(monthsAgo, 'month').format('YYYY-MM'),
    fees: feesOf(amount),
    status,
    confirmType: isConfirmed ? 'ELECTRONIC' : undefined,
    confirmTime: isConfirmed ? date(-2) : undefined,
    files: status.startsWith('APPROV') ? samplePicture('账单确认件') : [],
    approvalOpinion: status === 'APPROVE_REJECT' ? '确认件不清晰，请重新上传' : undefined,
    payments: paid
      ? [{ payAmount: sum(amount * paid), payOrderId: `ZF${orderId}`, payWayDesc: '微信', payTime: time(-1) }]
      : [],
    log: [{ businessTypeDesc: '账单生成', operatorName: 'UNKNOWN', operatorTime: time(-5) }],
  };
}

/** Signed orders bring two bills a month: one for the customer, one for whoever lets the machines. */
export function billRecords(orders: CustomerOrder[], merchants: Merchant[]) {
  const signed = orders.filter(({ signDate }) => signDate);
  const billsOf = (side: Side) =>
    SAMPLES.map((sample, number) => {
      const place = number % signed.length;
      const { id: orderId, customerId } = signed[place]!;
      const partyId = side === 'customer' ? customerId : merchants[place % merchants.length]!.id;
      return sampleBill(sample, { side, partyId, orderId });
    });
  return new Records<Bill>(610001, [...billsOf('customer'), ...billsOf('merchant')]);
}
