import dayjs from 'dayjs';
import type { Call } from '../../Area';
import { where } from '../../lists';
import type { Model } from '../../model/createModel';
import { subjectOf } from '../contracts/subjects';
import { customerOf } from '../customers/customerRecord';
import { merchantRecord } from '../merchants/merchantRecord';
import { findUser } from '../people/users';
import type { Bill } from './Bill';
import { dueOf, paidOf, sum, totalOf } from './money';

/** Our company that signs bills. */
const SUBJECT = '9001';

/** The customer or the merchant of a bill. The customer's BD is that of the order, which can be reassigned on its own. */
function partyOf(call: Call, { side, partyId, orderId }: Bill) {
  const party =
    side === 'customer' ? customerOf(call, partyId) : merchantRecord(call, call.model.merchants.get(partyId));
  const { name, contractSignerName: signer, contractSignerPhone: phone } = party;
  const bdId =
    'merchantsBdId' in party ? party.merchantsBdId : call.model.customerOrders.get(orderId).salesBdId;
  return { name, signer, phone, bdId };
}

/** The bill of the other side for the same machines and month. */
export const counterpartOf = ({ bills }: Model, { orderId, month, side }: Bill): Bill =>
  bills.all.find(bill => bill.orderId === orderId && bill.month === month && bill.side !== side)!;

const firstDay = ({ month }: Bill) => dayjs(`${month}-01`);

/** A bill as lists show it. */
export function billRow(call: Call, bill: Bill) {
  const isIntermediary = bill.cooperationMode === 'INTERMEDIATE_MODE';
  const party = partyOf(call, bill);
  // In intermediary mode, the customer and the merchant sign with each other.
  const company = isIntermediary
    ? partyOf(call, counterpartOf(call.model, bill))
    : { name: subjectOf(SUBJECT).name, signer: '方卫东', phone: '13900000100' };
  return {
    id: bill.id,
    billCode: `ZD${bill.id}`,
    status: bill.status,
    cooperationMode: bill.cooperationMode,
    partyName: party.name,
    signUserName: party.signer,
    signUserPhone: party.phone,
    bdUserId: party.bdId,
    bdUserName: findUser({ id: party.bdId }).realName,
    signCompanyId: isIntermediary ? undefined : SUBJECT,
    signCompanyName: company.name,
    signName: company.signer,
    signPhone: company.phone,
    billCycle: bill.month,
    billStartDate: firstDay(bill).format('YYYY-MM-DD'),
    billEndDate: firstDay(bill).endOf('month').format('YYYY-MM-DD'),
    confirmType: bill.confirmType,
    confirmTime: bill.confirmTime,
    amount2Received: isIntermediary ? totalOf(bill) : dueOf(bill),
    amount2Paid: totalOf(bill),
    custAmount2Received: dueOf(bill),
    custAmountPaid: paidOf(bill),
  };
}

/** The amount that is still open from earlier bills of the same customer or merchant. */
function historyOf({ bills }: Model, { side, partyId, cooperationMode, month }: Bill): number {
  const earlier = where(bills.all, { side, partyId, cooperationMode }).filter(bill => bill.month < month);
  return sum(...earlier.map(bill => (bill.status === 'SETTLE_COMPLETED' ? 0 : dueOf(bill))));
}

/** Our commission on a merchant's rent in intermediary mode. */
const serviceFeeOf = (bill: Bill): number => sum(totalOf(bill) * 0.05);

const COMMISSION = 'FW';

export const billOfCommission = ({ bills }: Model, id?: string) => bills.get(id?.replace(COMMISSION, ''));

export function billDetails(call: Call, bill: Bill) {
  const { id, ...row } = billRow(call, bill);
  const counterpart = counterpartOf(call.model, bill);
  const [customer, merchant] = bill.side === 'customer' ? [bill, counterpart] : [counterpart, bill];
  const isSettled = bill.status === 'SETTLE_COMPLETED';
  const isIntermediary = bill.cooperationMode === 'INTERMEDIATE_MODE';
  const hasFee = bill.side === 'merchant' && isIntermediary;
  return {
    ...row,
    billId: id,
    // Only in intermediary mode do both sides see each other's status.
    customerStatus: isIntermediary ? customer.status : undefined,
    tenantStatus: isIntermediary ? merchant.status : undefined,
    commissionBillId: hasFee ? COMMISSION + id : undefined,
    showCancelField: true,
    summary: {
      ...bill.fees,
      totalFee: totalOf(bill),
      amountReceivableHistory: historyOf(call.model, bill),
      amountPayableHistory: historyOf(call.model, bill),
      amount2Received: row.amount2Received,
      amount2Paid: isSettled ? 0 : row.amount2Paid,
      custAmount2Received: row.custAmount2Received,
      custAmountPaid: row.custAmountPaid,
    },
    payRecordDetails: bill.payments,
    amountSettleable: hasFee && !isSettled ? serviceFeeOf(bill) : 0,
    settleRecordDetails: isSettled
      ? [
          settled(bill, 'SUBLET_BILL', totalOf(bill), `JS${id}1`),
          settled(bill, 'COMMISSION_BILL', serviceFeeOf(bill), `JS${id}2`),
        ]
      : [],
  };
}

/** A settlement. It's the last change of a bill, so it happened at the time of the newest log entry. */
const settled = ({ log }: Bill, settleType: string, settleAmount: number, settleSeqNo: string) => ({
  settleType,
  settleAmount,
  settleSeqNo,
  settleSuccessTime: log[0]?.operatorTime,
  remark: '结算成功',
});

/** The bill for our commission on a merchant's rent. */
export function commissionDetails(call: Call, bill: Bill) {
  const { id, partyName, signUserName, signUserPhone, ...row } = billRow(call, bill);
  const isSettled = bill.status === 'SETTLE_COMPLETED';
  const fee = serviceFeeOf(bill);
  const { opportunityId } = call.model.customerOrders.get(bill.orderId);
  const { projectId } = call.model.opportunities.get(opportunityId);
  const { projectName } = call.model.projects.get(projectId);
  return {
    status: row.status,
    cooperationMode: row.cooperationMode,
    confirmType: row.confirmType,
    confirmTime: row.confirmTime,
    billStartDate: row.billStartDate,
    billEndDate: row.billEndDate,
    billCode: `FW${id}`,
    platformName: subjectOf(SUBJECT).name,
    tenantName: partyName,
    bdName: row.bdUserName,
    bdPhone: '13900000100',
    tenantSignerName: signUserName,
    tenantSignerPhone: signUserPhone,
    summary: {
      amountSettleable: fee,
      amountSettled: isSettled ? fee : 0,
      amountSettleableHistory: 0,
      amountSettledPending: isSettled ? 0 : fee,
    },
    orderAmounts: [
      {
        projectName,
        orderCode: `DD${bill.orderId}`,
        serviceDeviceAmounts: [{ deviceName: '挖掘机', amountSettleable: fee }],
      },
    ],
    otherCosts: [{ projectName, totalHandlingCost: 0, totalCost: 0 }],
  };
}
