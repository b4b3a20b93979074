import type { OutsideAction } from '../../Area';
import { date, time } from '../../model/clock';
import type { Model } from '../../model/createModel';
import { refuse } from '../../refuse';
import type { Bill } from './Bill';
import { counterpartOf } from './billRecord';
import { dueOf } from './money';

/** Confirmed, and not yet paid in full. */
export const PAYABLE = ['CONFIRMED', 'PAY_IN_THE', 'PAY_PART_SUCCESS'];

/** Confirmed, and the merchant hasn't got the money yet. */
const TO_SETTLE = ['CONFIRMED', 'SETTLE_ABLE', 'SETTLE_IN_THE', 'SETTLE_FAILED'];

/** Changes a bill, and adds an entry to its log. */
export function changeBill(
  bill: Bill,
  businessTypeDesc: string,
  operatorName: string,
  change: Partial<Bill>,
): void {
  bill.log.unshift({ businessTypeDesc, operatorName, operatorTime: time() });
  Object.assign(bill, change);
}

/** Records a payment by the customer. */
export function recordPayment(bill: Bill, payAmount: number, payWayDesc: string): void {
  if (!PAYABLE.includes(bill.status)) refuse('账单当前不能支付');
  if (payAmount > dueOf(bill)) refuse('支付金额超过待支付金额');
  const payOrderId = `ZF${bill.id}${bill.payments.length + 1}`;
  bill.payments.unshift({ payAmount, payOrderId, payWayDesc, payTime: time() });
  changeBill(bill, `客户支付${payAmount}元`, 'UNKNOWN', {
    status: dueOf(bill) > 0 ? 'PAY_PART_SUCCESS' : 'PAY_SUCCESS',
  });
}

/** Whether the merchant still has to confirm before the customer can, as in intermediary mode. */
export const waitsForMerchant = (model: Model, bill: Bill): boolean =>
  bill.side === 'customer' &&
  bill.cooperationMode === 'INTERMEDIATE_MODE' &&
  counterpartOf(model, bill).status === 'BILLED';

/** Whether a merchant's bill can be settled. In intermediary mode, the customer has to pay first. */
const canBeSettled = (bill: Bill, model: Model): boolean =>
  bill.side === 'merchant' &&
  TO_SETTLE.includes(bill.status) &&
  (bill.cooperationMode === 'SUBLET_MODE' || counterpartOf(model, bill).status === 'PAY_SUCCESS');

const billChoices =
  (fits: (bill: Bill, model: Model) => boolean): OutsideAction['choices'] =>
  model =>
    model.bills.all
      .filter(bill => fits(bill, model))
      .map(({ id, side }) => ({ value: id, label: `${side === 'customer' ? '客户' : '商户'}账单 ZD${id}` }));

const isApproving = ({ status }: Bill) => status === 'APPROVING';

/** Actions of the people who approve, confirm and pay bills. */
export const billPeople: OutsideAction[] = [
  {
    label: '账单确认审批通过',
    choices: billChoices(isApproving),
    run: ({ bills }, id) =>
      changeBill(bills.get(id), '审批通过', '沈立', { status: 'CONFIRMED', confirmType: 'PAPER' }),
  },
  {
    label: '账单确认审批不通过',
    choices: billChoices(isApproving),
    run: ({ bills }, id) =>
      changeBill(bills.get(id), '审批不通过', '沈立', {
        status: 'APPROVE_REJECT',
        approvalOpinion: '确认件不清晰，请重新上传',
      }),
  },
  {
    label: '在线确认账单',
    choices: billChoices((bill, model) => bill.status === 'BILLED' && !waitsForMerchant(model, bill)),
    run: ({ bills }, id) =>
      changeBill(bills.get(id), '电子账单确认', 'UNKNOWN', {
        status: 'CONFIRMED',
        confirmType: 'ELECTRONIC',
        confirmTime: date(),
      }),
  },
  {
    label: '客户转账到账',
    choices: billChoices(({ side, status }) => side === 'customer' && PAYABLE.includes(status)),
    run: ({ bills }, id) => {
      const bill = bills.get(id);
      recordPayment(bill, dueOf(bill), '银行转账');
    },
  },
  {
    label: '商户账单结算完成',
    choices: billChoices(canBeSettled),
    run: ({ bills }, id) => changeBill(bills.get(id), '结算完成', 'UNKNOWN', { status: 'SETTLE_COMPLETED' }),
  },
];
