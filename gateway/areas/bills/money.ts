/** The parts of a bill, in yuan. */
export interface Fees {
  billWorkingDaysFee: number;
  billTimeoutFee: number;
  billNightFee: number;
  changeFee: number;
  billOtherFee: number;
  /** The discount. */
  billDerateFee: number;
}

export const FEES: Record<keyof Fees, string> = {
  billWorkingDaysFee: '基础租金',
  billTimeoutFee: '加班费用',
  billNightFee: '夜班费用',
  changeFee: '不足月租金调整',
  billOtherFee: '其他费用',
  billDerateFee: '减免费用',
};

export interface Payment {
  payAmount: number;
  payOrderId: string;
  payWayDesc: string;
  payTime: string;
}

interface Owed {
  fees: Fees;
  payments: Payment[];
}

/** Adds up amounts in yuan. It calculates in cents, to avoid floating-point errors. */
export const sum = (...amounts: number[]): number =>
  amounts.reduce((cents, amount) => cents + Math.round(amount * 100), 0) / 100;

export function totalOf({ fees: { billDerateFee, ...fees } }: Owed): number {
  return sum(...Object.values(fees), -billDerateFee);
}

export const paidOf = ({ payments }: Owed): number => sum(...payments.map(({ payAmount }) => payAmount));

export const dueOf = (bill: Owed): number => sum(totalOf(bill), -paidOf(bill));
