import dayjs from 'dayjs';
import { compact } from 'es-toolkit';
import { statusFinishedArray } from '@/config/enums/billStatus';
import type { FileAttachment } from '@/form/attachments/FileAttachment';
import { time } from '../../model/clock';
import { Records } from '../../model/Records';
import { samplePicture } from '../files/samplePicture';
import type { Merchant } from '../merchants/Merchant';
import type { CustomerOrder } from '../orders/Order';
import { type Fees, type Payment, sum } from './money';

export type Side = 'customer' | 'merchant';

/** The rent of one month, which a customer owes or a merchant gets. */
export interface Bill {
  id: string;
  side: Side;
  /** The id of the customer or the merchant. */
  partyId: string;
  /** The customer's order, also in the merchant's bill for the same machines. */
  orderId: string;
  cooperationMode: 'SUBLET_MODE' | 'INTERMEDIATE_MODE';
  /** 2026-11 */
  month: string;
  fees: Fees;
  status: string;
  confirmType?: 'ELECTRONIC' | 'PAPER';
  confirmTime?: string;
  /** The files that were uploaded to confirm the bill on paper. */
  files: FileAttachment[];
  approvalOpinion?: string;
  payments: Payment[];
  log: { businessTypeDesc: string; operatorName: string; operatorTime: string }[];
}

/** How many months ago, cooperation mode, status of the customer's bill and of the merchant's, and the rent. */
const SAMPLES: [number, Bill['cooperationMode'], string, string, number][] = [
  [1, 'SUBLET_MODE', 'CONFIRMED', 'CONFIRMED', 3200.5],
  [1, 'SUBLET_MODE', 'BILLED', 'BILLED', 5000.4],
  [1, 'INTERMEDIATE_MODE', 'BILLED', 'BILLED', 6800],
  [1, 'INTERMEDIATE_MODE', 'BILLED', 'CONFIRMED', 8600],
  [1, 'INTERMEDIATE_MODE', 'CONFIRMED', 'CONFIRMED', 20000],
  [1, 'INTERMEDIATE_MODE', 'CONFIRMED', 'CONFIRMED', 128000],
  [0, 'SUBLET_MODE', 'PRE_BILL', 'PRE_BILL', 14000],
  [2, 'SUBLET_MODE', 'APPROVING', 'BILLED', 15800],
  [2, 'SUBLET_MODE', 'APPROVE_REJECT', 'APPROVING', 17600],
  [2, 'SUBLET_MODE', 'PAY_PART_SUCCESS', 'SETTLE_IN_THE', 19400],
  [2, 'INTERMEDIATE_MODE', 'PAY_SUCCESS', 'SETTLE_COMPLETED', 21200],
  [2, 'SUBLET_MODE', 'PAY_SUCCESS', 'SETTLE_FAILED', 23000],
  [2, 'INTERMEDIATE_MODE', 'PAY_SUCCESS', 'SETTLE_ABLE', 24800],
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

/** The day of the next month on which bills are issued. */
export const BILL_DAY = 5;

/** The month of a bill: 1 is the one that was issued last, 0 the one that is issued next. */
export const billedMonth = (monthsAgo: number) =>
  dayjs()
    .subtract(BILL_DAY - 1, 'day')
    .subtract(monthsAgo, 'month');

function sampleBill(
  [monthsAgo, cooperationMode, ofCustomer, ofMerchant, rent]: (typeof SAMPLES)[number],
  { side, partyId, orderId }: Pick<Bill, 'side' | 'partyId' | 'orderId'>,
): Omit<Bill, 'id'> {
  const [status, amount] = side === 'customer' ? [ofCustomer, rent] : [ofMerchant, sum(rent * 0.8)];
  const isConfirmed = statusFinishedArray.includes(status);
  const isOnPaper = status.startsWith('APPROV');
  const month = billedMonth(monthsAgo).startOf('month');
  const begin = (monthsAgo ? month.add(1, 'month').date(BILL_DAY) : month).format('YYYY-MM-DD HH:mm:ss');
  /** The time so many days ago, but never before the bill existed. */
  const daysAgo = (days: number) => [begin, time(-days)].sort()[1]!;
  const entry = (businessTypeDesc: string, operatorTime: string, operatorName = 'UNKNOWN') => ({
    businessTypeDesc,
    operatorName,
    operatorTime,
  });
  const payAmount = sum(amount * (SHARES[status] ?? 0));
  return {
    side,
    partyId,
    orderId,
    cooperationMode,
    month: month.format('YYYY-MM'),
    fees: feesOf(amount),
    status,
    confirmType: isConfirmed ? 'ELECTRONIC' : undefined,
    confirmTime: isConfirmed || isOnPaper ? daysAgo(2).slice(0, 10) : undefined,
    files: isOnPaper ? samplePicture('账单确认件') : [],
    approvalOpinion: status === 'APPROVE_REJECT' ? '确认件不清晰，请重新上传' : undefined,
    payments: payAmount
      ? [{ payAmount, payOrderId: `ZF${orderId}`, payWayDesc: '微信', payTime: daysAgo(1) }]
      : [],
    log: compact([
      status === 'SETTLE_COMPLETED' && entry('结算完成', daysAgo(1)),
      payAmount && entry(`客户支付${payAmount}元`, daysAgo(1)),
      status === 'APPROVE_REJECT' && entry('审批不通过', daysAgo(1), '沈立'),
      isOnPaper && entry('上传账单确认件', daysAgo(2), side === 'customer' ? '陈志远' : '林晓燕'),
      isConfirmed && entry('电子账单确认', daysAgo(2)),
      entry('账单生成', begin),
    ]),
  };
}

/** Sample bills. A signed order has two a month: one for the customer and one for the merchant. */
export function billRecords(orders: CustomerOrder[], merchants: Merchant[]) {
  const signed = orders.filter(({ signDate }) => signDate);
  const billsOf = (side: Side) =>
    SAMPLES.map((sample, index) => {
      const place = index % signed.length;
      const { id: orderId, customerId } = signed[place]!;
      const partyId = side === 'customer' ? customerId : merchants[place % merchants.length]!.id;
      return sampleBill(sample, { side, partyId, orderId });
    });
  return new Records<Bill>(610001, [...billsOf('customer'), ...billsOf('merchant')]);
}
