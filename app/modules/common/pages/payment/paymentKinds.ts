import { api } from '@/api/api';
import { billRows, paidOrderRows, type PaidForRow } from './paidFor';
import type { PayCodeRecord } from './PayCodeRecord';

export type Amount = number | string | null | undefined;

/** The amount that is still due after a payment; undefined if it is unknown or zero. */
export const remainingAmount = (due: Amount, paid: Amount): Amount =>
  Math.max(0, Math.round((Number(due ?? 0) - Number(paid ?? 0)) * 100) / 100) || undefined;

/** The order or bill that is paid. */
export interface Payable {
  /** "order" for an order, "customer" for a customer's bill, anything else for a merchant's bill. */
  type?: string;
  /** The order's id. */
  id?: string;
  billId?: string;
  isLeague?: boolean;
  /** We are only an intermediary for this bill, and pass the money on. */
  intermediateMode?: boolean;
  /** The amount due, if the caller knows it. */
  amount2Received?: Amount;
}

/** How a kind of record is paid: orders, joint venture orders and bills differ. */
interface PaymentKind {
  /** Names the apps that can pay. */
  channels: string;
  /** Resolves with nothing if the server has no such record. */
  paidFor: (payable: Payable) => Promise<PaidForRow[] | undefined>;
  /** The record's existing code, if any. A bill's code can't be loaded, only how much of `due` has been paid. */
  currentCode: (payable: Payable, due?: Amount) => Promise<PayCodeRecord | undefined>;
  /** The code can't be loaded again, so a new one is made each time. */
  isAlwaysNew?: boolean;
  /** The first code is made for the amount due. Otherwise the user has to enter an amount. */
  isForDue: boolean;
  /** Returns why there can be no code for that amount. */
  refusalReason?: (payable: Payable, amount: Amount) => string | undefined;
  /** Makes a code that replaces the former one. `isNamed` is set if the user has entered the amount. */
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

/** The bank's limit for a single payment, in yuan. It doesn't apply if we are only an intermediary. */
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
    // Bills of an intermediary are always paid in full, others also in parts.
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
