import { api } from '@/api/api';
import { closeIfRefused } from '@/kit/review/closeIfRefused';
import { reviewActions } from '@/kit/review/reviewActions';
import { DetailScreen } from '@/kit/screen/DetailScreen';
import { RecordSections } from '@/kit/screen/RecordSections';
import { useParams } from '@/kit/screen/useParams';
import { type CustomerInfoApproval, isWaiting, mustBeTrue } from './CustomerInfoApproval';
import { approvalProfile } from './approvalProfile';

declare module '@/services/screens' {
  interface Screens {
    /** The whole row of the list, as no endpoint loads a single submission. */
    ApproveDetails: { item: CustomerInfoApproval };
  }
}

const actions = reviewActions<CustomerInfoApproval>({
  isWaiting,
  pass: {
    name: '通过',
    question: { title: '审批确认', text: '是否确认通过该审批', confirm: '确认' },
    send: ({ id }) => mustBeTrue(closeIfRefused(api.approve.pass({ id }))),
    done: '操作成功~！',
    next: () => $goBack(),
  },
  reject: { name: '拒绝', run: ({ id }) => $navigate('ApproveReject', { id }) },
});

export function ApproveDetails() {
  const { item } = useParams<'ApproveDetails'>();
  return (
    <DetailScreen
      title={({ typeDesc = '' }) => `${typeDesc}审核详情`}
      load={() => (item ? Promise.resolve(item) : Promise.reject(new Error('加载失败')))}
      actions={actions}
    >
      {approval => <RecordSections sections={approvalProfile(approval)} />}
    </DetailScreen>
  );
}
