import { isIntermediateMode } from '@/modules/component/opportunity/cooperationMode';
import type { OpenBill } from '../Bill';
import { monthAfter, monthOf } from '../billMonth';
import { type BillSide, isCustomerBill } from '../billSides';
import { isConfirmed } from '../billState';

const LESSEE_IS_NEXT = '居间模式，出租方已完成账单确认，承租方可进行账单确认。';

function schedule({ billCycle, billDay }: Partial<OpenBill>): string {
  const month = monthOf(billCycle);
  const day = billDay ?? '-';
  const [own, next] = month ? [month, monthAfter(month)] : ['-', '-'];
  return `${own}月账单预生成，请于${next}月${day}号前，完成进场、退场、台班单提交。${next}月${day}日零点，${own}月账单将推送客户、商户确认。`;
}

/** Explains the state of a bill, and who has to do what next. */
export function billNotice(bill: Partial<OpenBill>, side: BillSide): string | undefined {
  const { status, billCycle, tenantStatus, customerStatus } = bill;
  const isIntermediary = isIntermediateMode(bill.cooperationMode);
  const isCustomer = isCustomerBill(side);

  if (status === 'PRE_BILL' || status === 'BILLED') {
    if (bill.billConfirmUpdate === 'IS_CONFIRM_UPDATE') return '因账单统计费用发生更新，请您重新确认本期账单';
    if (status === 'PRE_BILL') return schedule(bill);
    if (isIntermediary && isCustomer && isConfirmed(tenantStatus)) return LESSEE_IS_NEXT;
    const issued = `${monthOf(billCycle) ?? '-'}月账单已正式出账`;
    return isIntermediary
      ? `${issued}。居间模式，待出租方确认后，承租方进行确认。`
      : `${issued}，推送承租方确认`;
  }

  if (!isIntermediary || !isConfirmed(status)) return undefined;
  return isCustomer || isConfirmed(customerStatus) ? '居间模式，承租方与出租方完成账单确认' : LESSEE_IS_NEXT;
}
