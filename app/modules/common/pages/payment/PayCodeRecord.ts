declare module '@/api/Calls' {
  interface Calls {
    'order.customerOrderQCode': (query: { customerOrderId: string }) => PayCodeRecord | undefined;
    /** Creates a code, which has to be loaded with `customerOrderQCode` afterwards. */
    'order.customerOrderSetQCode': (payment: OrderPayment) => PayCodeRecord | undefined;
    'leagueOrder.customerOrderQCode': (query: { customerOrderId: string }) => PayCodeRecord | undefined;
    'leagueOrder.customerOrderSetQCode': (
      payment: OrderPayment & { payOrderId?: string },
    ) => PayCodeRecord | undefined;
    'billing.billCodePay': (payment: {
      billId: string;
      payAmount?: number | string | null;
      payWay?: 'APP_PAY';
      /** Replaces the existing code. */
      retryQrCode?: boolean;
    }) => PayCodeRecord;
  }
}

interface OrderPayment {
  customerOrderId: string;
  amount?: number | string | null;
  retryQrCode?: boolean;
}

/** A QR code for a payment, as stored on the server. */
export interface PayCodeRecord {
  payAmount?: number | string | null;
  /** The URL of the code's picture. */
  billQRCodeUrl?: string;
  payStatus?: string;
  payEndTime?: string;
  payOrderId?: string;
}

interface PaymentState {
  label: string;
  /** Shown over the code if it can't be used to pay. */
  over?: string;
}

const WAITING: PaymentState = { label: '待支付' };

const states: Record<string, PaymentState> = {
  SUCCESS_PAY: { label: '支付成功', over: '已完成支付,请重新生成' },
  FAILURE_PAY: { label: '支付失败' },
  TIMEOUT_CLOSE: { label: '超时关闭', over: '二维码已失效,请重新生成' },
};

export const isPaid = (code?: PayCodeRecord): boolean => code?.payStatus === 'SUCCESS_PAY';

export function paymentState({ billQRCodeUrl, payStatus = '' }: PayCodeRecord = {}): PaymentState {
  const state = Object.hasOwn(states, payStatus) ? states[payStatus]! : WAITING;
  return billQRCodeUrl ? state : { over: '尚未生成二维码', ...state };
}
