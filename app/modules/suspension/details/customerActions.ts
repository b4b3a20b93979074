import { api } from '@/api/api';
import type { ActionType } from '@/config/enums/suspensionEnums';
import { type ApprovalRow, showApproval } from '@/kit/dialogs/showApproval';
import type { Action } from '@/kit/screen/Action';
import { recordChanged } from '@/kit/screen/recordChanges';
import { remindSigner } from '@/modules/component/signers/remindSigner';
import { bdActions } from '@/modules/component/staff/bdActions';
import { Authority } from '@/stores/Authority';
import type { CustomerStatus, CustomerSuspension } from '../Suspension';
import { cancelSuspension } from './cancelSuspension';
import { offerApproval } from './offerApproval';

const codes = Authority.applySuspension.customer;

const hasStatus =
  (...states: CustomerStatus[]) =>
  ({ statusCustomer }: CustomerSuspension) =>
    states.includes(statusCustomer);

const openForm =
  (actionType: ActionType) =>
  ({ id, type, customerOrderId }: CustomerSuspension) =>
    $navigate('ApplySuspensionEdit', { id, type, customerOrderId, actionType });

/** The progress of the approval, which takes place in 企业微信. */
async function approvalRows(id: string) {
  const { approvalStatus, approvalStatusDesc, approvalNode, approvalOpinion } =
    (await api.suspension.queryApprovalResult({ id })) ?? {};
  const isOpen = approvalStatus === 'WAIT_APPROVAL';
  return [
    {
      name: '审批进度',
      value: approvalStatusDesc,
      outcome: isOpen ? ('other' as const) : ('refused' as const),
    },
    { name: isOpen ? '目前审批节点' : '审批节点', value: approvalNode },
    ...(approvalOpinion ? [{ name: '审批意见', value: approvalOpinion }] : []),
  ];
}

const isInProgress = ([progress]: readonly ApprovalRow[]) => progress?.outcome === 'other';

const openApproval = ({ id, statusCustomer }: CustomerSuspension) => {
  const wasInProgress = statusCustomer === 'CHECKING';
  return showApproval({
    title: rows => ((rows ? isInProgress(rows) : wasInProgress) ? '审批进度' : '审批结果'),
    load: async () => {
      const rows = await approvalRows(id);
      if (wasInProgress && !isInProgress(rows)) recordChanged(id);
      return rows;
    },
    tips: '审批详情信息可使用企业微信查看',
  });
};

/** The actions for a customer's suspension, from the application to the signature. */
export const customerActions: Action<CustomerSuspension>[] = [
  {
    name: '修改',
    icon: 'new_option_icon_edit',
    code: codes.edit,
    when: hasStatus('WAIT_CHECK'),
    run: openForm('EDIT'),
  },
  ...bdActions<CustomerSuspension>({
    codes: { assign: codes.distributeDeliverBD, change: codes.editDeliverBD },
    idOf: ({ id }) => id,
    needsBd: hasStatus('WAIT_CHECK', 'CHECKING', 'WAIT_SIGN'),
    send: (id, { deliverBdId, deliverBdName, deliverBdPhone }) =>
      api.suspension.customerDistributeDeliverBD({ id, deliverBdId, deliverBdName, deliverBdPhone }),
  }),
  cancelSuspension(['客户', '商户'], {
    code: codes.cancel,
    when: hasStatus('WAIT_CHECK', 'WAIT_SIGN'),
    cancel: api.suspension.customerCancel,
  }),
  {
    name: '发起审批',
    bar: 'main',
    code: codes.createApproval,
    when: hasStatus('WAIT_CHECK'),
    run: ({ id }) => offerApproval(id),
  },
  {
    name: '查看审批进度',
    bar: 'main',
    code: codes.approvalResult,
    when: hasStatus('CHECKING'),
    run: openApproval,
  },
  {
    name: '提醒客户签署',
    bar: 'main',
    code: codes.remindSign,
    when: hasStatus('WAIT_SIGN'),
    run: ({ id, customerOrderId }) =>
      remindSigner({
        query: { customerOrderId },
        act: '签署',
        linkTitle: '设备报停签署链接',
        getLink: ({ contactId }) => api.suspension.customerGetSignUrl({ id, contactId }),
        sendMessage: async ({ contactId }) => {
          await api.suspension.customerSendNoticeMsg({ id, contactId });
          recordChanged(id);
        },
      }),
  },
  {
    name: '重新发起',
    bar: 'main',
    code: codes.recreate,
    when: hasStatus('REJECT', 'CANCEL'),
    run: openForm('RECREATE'),
  },
  {
    name: '查看审批结果',
    bar: 'second',
    code: codes.approvalResult,
    when: hasStatus('REJECT'),
    run: openApproval,
  },
];
