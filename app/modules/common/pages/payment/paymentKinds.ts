import { api } from '@/api/api';
import { billRows, paidOrderRows, type PaidForRow } from './paidFor';
import type { PayCodeRecord } from './PayCodeRecord';

export type Amount = number | string | null | undefined;

/** What is still due after a payment; nothing where that isn't known, or nothing is. */
export const remainingAmount = (due: Amount, paid: Amount): Amount =>
  Math.max(0, Math.round((Number(due ?? 0) - Number(paid ?? 0)) * 100) / 100) || undefined;

/** What is to be paid by code. */
export interface Payable {
  /** "order", "customer" for a customer's bill; anything else is a merchant's bill. */
  type?: string;
  /** Of the order. */
  id?: string;
  billId?: string;
  isLeague?: boolean;
  /** A bill that the operator only passes on. */
  intermediateMode?: boolean;
  /** What is due, as far as the opener knows. */
  amount2Received?: Amount;
}

/** One kind of record that can be paid by code. */
interface PaymentKind {
  /** The apps that can pay it. */
  channels: string;
  /** Nothing when the server knows no such record. */
  paidFor: (payable: Payable) => Promise<PaidForRow[] | undefined>;
  /** The code that the record has already, if any. A bill only tells what was paid of what was `due`. */
  currentCode: (payable: Payable, due?: Amount) => Promise<PayCodeRecord | undefined>;
  /** It can't be read again, so there is a new one each time. */
  isAlwaysNew?: boolean;
  /** The first code is for what is due; the user has to name an amount otherwise. */
  isForDue: boolean;
  /** Why there can be no code for that amount. */
  refusalReason?: (payable: Payable, amount: Amount) => string | undefined;
  /** A new code, which takes the place of the former one. The amount may be `isNamed` by the user. */
  newCode: (payable: Payable, amount: Amount, isNamed?: boolean) => Promise<PayCodeRecord | undefined>;
}

const ANY_APP = '微信/支付宝/云闪付 扫码支付';

const order: PaymentKind = {
  channels: ANY_APP,
  paidFor: async ({ id }) => paidOrderRows(await api.order.customerOrderDetails({ id })),
  currentCode: ({ id }) => api.order.customerOrderQCode({ customerOrderId: id }),
  isForDue: false,
  newCode: ({ id }, amount) =>
    api.order.customerOrderSetQCode({ customerOrderId: id, amount, retryQrCode: true }),
};

const leagueOrder: PaymentKind = {
  channels: '只支持微信 扫码支付',
  paidFor: async ({ id }) => paidOrderRows(await api.leagueOrder.leagueOrderDetail({ orderId: id })),
  currentCode: ({ id }) => api.leagueOrder.customerOrderQCode({ customerOrderId: id }),
  isForDue: true,
  newCode: ({ id }, amount, isNamed) =>
    api.leagueOrder.customerOrderSetQCode({
      customerOrderId: id,
      amount,
      retryQrCode: true,
      ...(isNamed && { payOrderId: id }),
    }),
};

/** The bank takes no more at once, unless the money only passes through. */
const BANK_LIMIT = 10_000;

const isCustomerBill = ({ type }: Payable) => type === 'customer';

const billOf = (payable: Payable) => {
  const { billingCustomerDetail, billingMerchantDetail } = api.billing;
  const load = isCustomerBill(payable) ? billingCustomerDetail : billingMerchantDetail;
  return load({ billId: payable.billId });
};

const bill: PaymentKind = {
  channels: ANY_APP,
  paidFor: async payable => billRows(await billOf(payable), isCustomerBill(payable)),
  currentCode: async (payable, due) => {
    const { status, summary } = await billOf(payable);
    if (status === 'PAY_SUCCESS') return { payStatus: 'SUCCESS_PAY' };
    // Only an intermediary's bill is always paid as a whole.
    const left = payable.intermediateMode ? undefined : summary?.custAmount2Received;
    const payAmount = left === undefined ? undefined : remainingAmount(due, left);
    return payAmount === undefined ? undefined : { payAmount, payStatus: 'SUCCESS_PAY' };
  },
  isAlwaysNew: true,
  isForDue: true,
  refusalReason: ({ intermediateMode }, amount) =>
    !intermediateMode && Number(amount) > BANK_LIMIT ? '您输入的收款金额超出银行额度' : undefined,
  newCode: ({ billId }, amount) =>
    api.billing.billCodePay({ billId, payWay: 'APP_PAY', payAmount: amount, retryQrCode: true }),
};

export const paymentKind = ({ type, isLeague }: Payable): PaymentKind => {
  if (type !== 'order') return bill;
  return isLeague ? leagueOrder : order;
};
