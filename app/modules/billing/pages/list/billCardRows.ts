import { isIntermediateMode } from '@/modules/component/opportunity/cooperationMode';
import type { InfoCardItem } from '@/kit/InfoCard/InfoCardItem';
import { PARTIES } from '@/modules/component/party/PARTIES';
import type { Bill } from '../Bill';
import { type BillSide, billSides, isCustomerBill } from '../billSides';
import { periodOf } from '../periodOf';

export function billCardRows(bill: Bill, side: BillSide): InfoCardItem[] {
  const { lessee, lessor, party } = billSides[side];
  return [
    { name: '承租方签约人', value: lessee(bill).signer },
    { name: '出租方签约人', value: lessor(bill).signer },
    { name: PARTIES[party].bdTitle, value: bill.bdUserName },
    { name: '确认日期', value: bill.confirmTime },
    { name: '账单周期', value: periodOf(bill, '至') },
  ];
}

/** The amount on the card of a confirmed bill: what is still to be paid, or what was paid. */
export function billCardAmount(bill: Bill, side: BillSide) {
  if (!isCustomerBill(side)) {
    return {
      name: bill.status === 'SETTLE_COMPLETED' ? '已结算金额' : '可结算金额',
      amount: bill.amount2Paid,
    };
  }
  const isPaid = bill.status === 'PAY_SUCCESS';
  const ownAmount = isPaid ? bill.custAmountPaid : bill.custAmount2Received;
  return {
    name: isPaid ? '已支付金额' : '待支付金额',
    amount: isIntermediateMode(bill.cooperationMode) ? bill.amount2Received : ownAmount,
  };
}
