import { api } from '@/api/api';
import type { BusinessOpportunity } from '@/modules/component/opportunity/BusinessOpportunity';
import { APPROVAL_TIP, type ApprovalRow, showApproval } from '@/kit/dialogs/showApproval';
import { ask } from '@/kit/screen/ask';
import { recordChanged } from '@/kit/screen/recordChanges';
import { runTask } from '@/kit/screen/runTask';
import { hasStatus, type OpportunityAction } from './opportunityState';

declare module '@/api/Calls' {
  interface Calls {
    'business.initiateApproval': (form: { id: string }) => void;
    'business.approvalProgress': (query: { id: string }) => BusinessApprovalProgress | undefined;
    'business.approvalResult': (query: { id: string }) => BusinessApprovalProgress | undefined;
  }
}

interface BusinessApprovalProgress {
  approvalStatus?: string;
  approvalStatusDesc?: string;
  approvalNode?: string;
  approvalOpinion?: string;
}

/** Sends the estimated profit of an opportunity for approval. */
export const startApproval: OpportunityAction = {
  name: '发起审批',
  icon: 'order_icon',
  when: hasStatus('ESTIMATE_WAIT_APPROVAL'),
  run: async ({ id }) => {
    const text = '请确认是否发起【商机测算】审批流程';
    if (!(await ask({ title: '发起审批', text, tips: APPROVAL_TIP }))) return;
    await runTask(async () => {
      await api.business.initiateApproval({ id });
      $toast('发起审批成功！');
      recordChanged(id);
    });
  },
};

const outcome = (
  name: string,
  { approvalStatus, approvalStatusDesc, approvalNode }: BusinessApprovalProgress = {},
) =>
  [
    { name, value: approvalStatusDesc, outcome: approvalStatus === 'APPROVAL_FAILED' ? 'refused' : 'other' },
    { name: '目前审批节点', value: approvalNode },
  ] satisfies ApprovalRow[];

/** Shows the progress or result of the approval. Only whole opportunities are approved: `idOf` returns their id. */
export const approvalStatusActions = (idOf: (record: BusinessOpportunity) => string): OpportunityAction[] => [
  {
    name: '审批进度',
    icon: 'order_icon',
    when: hasStatus('WAIT_APPROVAL'),
    run: record =>
      showApproval({
        title: '查看审批进度',
        load: async () => outcome('审批进度', await api.business.approvalProgress({ id: idOf(record) })),
      }),
  },
  {
    name: '审批结果',
    icon: 'order_icon',
    when: hasStatus('APPROVAL_FAILED'),
    run: record =>
      showApproval({
        title: '查看审批结果',
        load: async () => {
          const reply = await api.business.approvalResult({ id: idOf(record) });
          return [...outcome('审批结果', reply), { name: '审批意见', value: reply?.approvalOpinion }];
        },
      }),
  },
];
