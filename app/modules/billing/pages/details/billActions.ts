import { customerCard } from '@/kit/share/miniProgramCards';
import type { ShareModel } from '@/kit/share/ViewShareModelProvider';
import { type ApprovalRow, showApproval } from '@/kit/dialogs/showApproval';
import { isIntermediateMode } from '@/modules/component/opportunity/cooperationMode';
import type { Action } from '@/kit/screen/Action';
import { ask } from '@/kit/screen/ask';
import { loadForNextStep } from '@/kit/screen/loadForNextStep';
import { pagePath } from '@/services/webPages/pageAddress';
import { Authority } from '@/stores/Authority';
import type { OpenBill } from '../Bill';
import { type BillSide, billSides, isCustomerBill } from '../billSides';
import { billHasStatus, isConfirmed, isSettling } from '../billState';
import { hasServiceFee, showConfirmation } from '../confirmation/showConfirmation';
import { amountDue, mayPay, payBill } from '../payment/payBill';
import { loadBillDay } from './loadBill';

type BillAction = Action<OpenBill>;

const codes = Authority.billCenter;

async function upload(bill: OpenBill, side: BillSide): Promise<void> {
  if (hasServiceFee(bill, side)) {
    const text = '居间模式的账单，商户只能通过App进行线上确认，不能线下纸质确认。';
    await ask({ title: '居间账单不能线下确认', text, cancel: '' });
    return;
  }
  const billDay = await loadForNextStep(async () => {
    const day = bill.billDay ?? (await loadBillDay());
    // Without the bill day, the form can't check whether the date of the confirmation is too early.
    if (!day) throw new Error('未获取到出账日，请稍后重试');
    return day;
  });
  if (!billDay) return;
  const { id: billId, billCycle = '' } = bill;
  $navigate('BillConfirm', {
    billId,
    isCustomer: isCustomerBill(side),
    billCycle: billCycle.slice(0, 7),
    billDay,
  });
}

type ProgressOf = (query: { id: string }) => BillApprovalProgress | undefined;

declare module '@/api/Calls' {
  interface Calls {
    'billing.billCustomerProgress': ProgressOf;
    'billing.billMerchantProgress': ProgressOf;
  }
}

interface BillApprovalProgress {
  approvalStatus?: string;
  approvalStatusDesc?: string;
  approvalNode?: string;
  approvalOpinion?: string;
}

const OUTCOMES: Partial<Record<string, ApprovalRow['outcome']>> = {
  APPROVED: 'passed',
  APPROVAL_FAILED: 'refused',
};

async function progressOf({ id }: OpenBill, side: BillSide): Promise<ApprovalRow[]> {
  const progress = (await billSides[side].progress({ id })) ?? {};
  return [
    {
      name: '审批进度',
      value: progress.approvalStatusDesc,
      outcome: OUTCOMES[progress.approvalStatus ?? ''] ?? 'other',
    },
    { name: '审批节点', value: progress.approvalNode },
    { name: '审批意见', value: progress.approvalOpinion },
  ];
}

export function billActions(bill: OpenBill, side: BillSide, { showShareModel }: ShareModel): BillAction[] {
  const isPayable = mayPay(bill, side);
  return [
    {
      name: '上传账单确认件',
      icon: 'bubble_file_text',
      code: codes.comfirm,
      when: billHasStatus('BILLED', 'APPROVE_REJECT'),
      run: () => upload(bill, side),
    },
    {
      name: '审批进度',
      icon: 'bubble_process',
      when: billHasStatus('APPROVING', 'APPROVE_REJECT'),
      run: () =>
        showApproval({
          title: '审批进度',
          load: () => progressOf(bill, side),
          tips: '审批详情信息可使用企业微信查看',
        }),
    },
    {
      name: '查看日志',
      icon: 'bubble_log',
      code: codes.log,
      run: ({ id: billId, commissionBillId }) =>
        $navigate('BillLog', { billId, commissionBillId, isServiceBill: hasServiceFee(bill, side) }),
    },
    {
      name: '分享至微信好友',
      icon: 'bubble_log',
      run: ({ id }) => {
        const page = pagePath`/pages/h5/web-view?url=/bill/detail/customer/${id}`;
        showShareModel({ params: customerCard('您有一份账单待确认', 'customer-sign', page) });
      },
    },
    {
      name: isSettling(bill) ? '账单确认件及结算明细' : '查看账单确认件',
      bar: isPayable ? 'second' : 'main',
      when: ({ cooperationMode, status }) => isIntermediateMode(cooperationMode) && isConfirmed(status),
      run: () => showConfirmation(bill, side),
    },
    {
      name: '账单支付',
      bar: 'main',
      when: () => isPayable,
      isEnabled: () => Number(amountDue(bill)) > 0,
      run: payBill,
    },
  ];
}
