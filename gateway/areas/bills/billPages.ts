import { Authority } from '@/stores/Authority';
import { type AdminPage, messageButton, inputRow } from '../../AdminPage';
import type { Call } from '../../Area';
import { html } from '../../pages/html';
import { refuse, requirePermission } from '../../refuse';
import type { Side } from './Bill';
import { billOf } from './billOf';
import { dueOf, FEES, type Fees } from './money';
import { recordPayment } from './workflow';

interface OpenedBill {
  id?: string;
  /** Data from the app, which the page returns together with the result. */
  par?: object;
}

const feesPage = (side: Side): AdminPage => ({
  title: '本期费用',
  show(call: Call, { id }: OpenedBill) {
    const { fees } = billOf(call, side, id);
    return html`<section>
      ${Object.entries(FEES).map(([fee, name]) => html`<p>${name}：${String(fees[fee as keyof Fees])}元</p>`)}
    </section>`;
  },
});

/** Pays a bill from the customer's balance. The rest is paid by QR code or by bank transfer. */
const checkout: AdminPage = {
  title: '账单支付',
  show(call: Call, { id }: OpenedBill) {
    return html`<section>
      <p>待支付 ${String(dueOf(billOf(call, 'customer', id)))}元</p>
      <form>
        ${inputRow('余额支付', 'payAmount', '0')}
        <label
          >其余支付方式<select name="paymentMethod">
            <option value="CODE">扫码支付</option>
            <option value="TRANSFER">银行转账</option>
          </select></label
        >
        <button>确认支付</button>
      </form>
    </section>`;
  },
  save(call, form: { payAmount: string; paymentMethod: string }, { id, par }: OpenedBill) {
    requirePermission(call.user, Authority.billCenter.pay);
    const bill = billOf(call, 'customer', id);
    const payAmount = Number(form.payAmount);
    if (!/^\d+(\.\d{1,2})?$/.test(form.payAmount)) refuse('请输入正确的金额');
    if (payAmount > 0) recordPayment(bill, payAmount, '账户余额');
    const { paymentMethod } = form;
    const data = { billId: id, needToPaidAmount: dueOf(bill), payAmount, paymentMethod, par };
    return [['eventEmit', { key: 'WRITE_OFF_RESULT', data }]];
  },
};

const paymentResult: AdminPage = {
  title: '支付结果',
  show: (_call, { payAmount }) =>
    html`<section>
      <p>支付成功 ${String(payAmount)}元</p>
      ${messageButton('完成', ['back', { delta: 2 }])}
    </section>`,
};

const payments: AdminPage = {
  title: '支付记录',
  show: (call: Call, { id }: OpenedBill) =>
    html`${billOf(call, 'customer', id).payments.map(
      ({ payAmount, payWayDesc, payTime }) =>
        html`<section>
          <p>${payWayDesc} ${String(payAmount)}元</p>
          <p>${payTime}</p>
        </section>`,
    )}`,
};

export const billPages: Record<string, AdminPage> = {
  '/bill/customer/:id': feesPage('customer'),
  '/bill/tenant/:id': feesPage('merchant'),
  '/bill/checkout/customer/:id': checkout,
  '/bill/payment-result': paymentResult,
  '/bill/payment-info/customer/:id': payments,
};
