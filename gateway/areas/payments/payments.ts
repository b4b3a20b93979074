import { Resvg } from '@resvg/resvg-js';
import dayjs from 'dayjs';
import { sumBy } from 'es-toolkit';
import { toString as drawCode } from 'qrcode';
import type { AdminPage } from '../../AdminPage';
import type { Area, Call } from '../../Area';
import { where } from '../../lists';
import type { Model } from '../../model/createModel';
import { time } from '../../model/clock';
import { html } from '../../pages/html';
import { refuse } from '../../refuse';
import { recordPayment } from '../bills/workflow';
import { allOrders } from '../orders/workflow';
import type { PaymentCode } from './PaymentCode';

const MINUTES = 30;

const isExpired = ({ payEndTime }: PaymentCode) => payEndTime < time();

const payStatus = (code: PaymentCode) =>
  code.isPaid ? 'SUCCESS_PAY' : isExpired(code) ? 'TIMEOUT_CLOSE' : 'WAITING_PAY';

async function reply({ origin }: Call, code: PaymentCode) {
  const drawing = await drawCode(`${origin}/outside#${code.id}`, { type: 'svg', margin: 1, width: 400 });
  // Not every phone can show an SVG.
  const picture = new Resvg(drawing).render().asPng().toString('base64');
  return {
    payOrderId: code.id,
    payAmount: code.payAmount,
    payEndTime: code.payEndTime,
    payStatus: payStatus(code),
    billQRCodeUrl: `data:image/png;base64,${picture}`,
  };
}

const codeOf = (model: Model, recordId: string) =>
  model.paymentCodes.all.find(code => code.recordId === recordId);

const paidCodes = ({ paymentCodes }: Model, recordId: string) =>
  where(paymentCodes.all, { recordId, isPaid: true });

/** The amount that was paid for a record by QR code. */
export const paidFor = (model: Model, recordId: string): number =>
  sumBy(paidCodes(model, recordId), ({ payAmount }) => payAmount);

/** A page with the payments for an order. */
export const paymentsPage = (orderOf: (call: Call, id: string) => { id: string }): AdminPage => ({
  title: '支付信息',
  show: (call, { id }) =>
    html`<section>
      ${paidCodes(call.model, orderOf(call, String(id)).id).map(
        ({ payAmount }) => html`<p>扫码支付 ${String(payAmount)}元</p>`,
      )}
    </section>`,
});

/** The newest payment code of a record, even if it's paid or expired. Undefined if there never was one. */
export function currentCode(call: Call, record: { id: string }) {
  const code = codeOf(call.model, record.id);
  return code && reply(call, code);
}

/** Creates a payment code for a record. The previous one can't be paid any more. */
export function newCode(call: Call, { id: recordId }: { id: string }, amount?: number | string | null) {
  const { paymentCodes } = call.model;
  const payAmount = Number(amount);
  if (!(payAmount > 0 && payAmount <= 100_000)) refuse('金额范围为0.01元-100000元');
  if (Math.round(payAmount * 100) / 100 !== payAmount) refuse('最多两位小数');
  const former = codeOf(call.model, recordId);
  if (former && !former.isPaid) paymentCodes.remove(former.id);
  const payEndTime = dayjs().add(MINUTES, 'minute').format('YYYY-MM-DD HH:mm:ss');
  return reply(call, paymentCodes.add({ recordId, payAmount, payEndTime, isPaid: false }));
}

/** Payments by QR code. The endpoints are in the areas of the records that can be paid, and use the functions above. */
export const payments: Area = {
  title: '收款码',
  handlers: {},
  outside: [
    {
      label: '客户扫码付款',
      choices: model =>
        model.paymentCodes.all
          .filter(code => payStatus(code) === 'WAITING_PAY')
          .map(({ id, recordId, payAmount }) => ({ value: id, label: `${recordId} ¥${payAmount}` })),
      run: (model, id) => {
        const { recordId, payAmount } = model.paymentCodes.get(id);
        const order = allOrders(model).find(one => one.order.id === recordId)?.order;
        if (order?.status === 'CANCEL') refuse('订单已取消，不能支付');
        const bill = model.bills.all.find(one => one.id === recordId);
        if (bill) recordPayment(bill, payAmount, '扫码支付');
        model.paymentCodes.change(id, { isPaid: true });
      },
    },
  ],
};
