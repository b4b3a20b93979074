import { askReason } from '@/kit/review/askReason';
import { submitDecision } from '@/kit/review/submitDecision';
import { closeIfRefused } from '@/kit/review/closeIfRefused';
import { reviewActions } from '@/kit/review/reviewActions';
import { DetailScreen } from '@/kit/screen/DetailScreen';
import { RecordSections } from '@/kit/screen/RecordSections';
import { runTask } from '@/kit/screen/runTask';
import { useParams } from '@/kit/screen/useParams';
import { type ContractReviewItem, reviewProfile } from './ContractReviewItem';
import { type SignerKind, signerKinds } from './signerKinds';

declare module '@/services/screens' {
  interface Screens {
    /** `data` is the row of the list. It has all details, so the screen loads nothing. */
    ContractReviewDetail: { type: SignerKind; data: ContractReviewItem };
  }
}

const DONE = '完成审批';

const actionsOf = (kind: SignerKind) => {
  const { decideCode: code, pass, reject } = signerKinds[kind];
  return reviewActions<ContractReviewItem>({
    isWaiting: ({ status }) => status === 'WAIT_APPROVE',
    pass: {
      name: '通过',
      code,
      question: { title: '温馨提示', text: '是否确认通过该审批', confirm: '确认' },
      send: ({ id }) => closeIfRefused(pass({ id })),
      done: DONE,
      next: () => $goBack(),
    },
    reject: {
      name: '驳回',
      code,
      run: async ({ id }) => {
        const rejectReason = await askReason({
          title: '驳回原因',
          placeholder: '请填写拒绝原因',
          confirm: '确认驳回',
          maxLength: 50,
          validate: reason => reason.length < 5 && '至少输入5个字',
        });
        if (rejectReason === undefined) return;
        await runTask(async () => {
          await submitDecision(id, () => closeIfRefused(reject({ id, rejectReason })), DONE);
          $goBack();
        });
      },
    },
  });
};

/** Shows the signer of a contract to the reviewer, who approves or rejects them. */
export function ContractReviewDetail() {
  const { type = 'ENTERPRISE', data } = useParams<'ContractReviewDetail'>({ type: signerKinds });
  return (
    <DetailScreen
      title="信息审核"
      load={() => (data ? Promise.resolve(data) : Promise.reject(new Error('加载失败')))}
      actions={actionsOf(type)}
    >
      {signer => <RecordSections sections={reviewProfile(type, signer)} />}
    </DetailScreen>
  );
}
