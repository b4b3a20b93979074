import { omit, pick } from 'es-toolkit';
import { api } from '@/api/api';
import { isRefusal } from '@/api/ApiError';
import type { FormValues } from '@/form/fields';
import { askReason } from '@/kit/review/askReason';
import { submitDecision } from '@/kit/review/submitDecision';
import { ask } from '@/kit/screen/ask';
import { BottomActionBar } from '@/kit/screen/BottomActionBar';
import { FormScreen } from '@/kit/screen/FormScreen';
import { useParams } from '@/kit/screen/useParams';
import { approvalFields } from './approvalFields';
import { isPendingLegalApproval, type LegalApprovalRecord, type LegalDecision } from './LegalApprovalRecord';

declare module '@/services/screens' {
  interface Screens {
    BusinessApprovalDetail: { id: string };
  }
}

const title = '法务审批';

/** Adds a `head` to the terms of each party, which shows whose terms they are. */
const approvalValues = (approval: LegalApprovalRecord): FormValues => ({
  ...approval,
  head: approval,
  tenantBusinessList: approval.tenantBusinessList?.map(part => ({ ...part, head: part })),
});

/** Builds the request: the terms as the lawyer has edited them, and the decision. */
const decisionOf = (
  { tenantBusinessList, approvalOpinion, ...terms }: Partial<LegalDecision>,
  approvalPass: boolean,
  reason = approvalOpinion,
) => ({
  ...pick(terms, ['otherValuationRemark', 'paymentTermsContent', 'specialAgreementContent']),
  tenantBusinessList: tenantBusinessList?.map(part => omit({ head: undefined, ...part }, ['head'])),
  approvalOpinion: reason,
  approvalPass,
});

/** Returns to the list if the server refuses because a decision has been made already. */
async function approve(decision: LegalDecision): Promise<void> {
  try {
    await api.businessApproval.approval(decision);
  } catch (error) {
    if (isRefusal(error) && !isPendingLegalApproval(await api.businessApproval.detail({ id: decision.id })))
      $goBack();
    throw error;
  }
}

const confirmApproval = () => ask({ title, text: '已确认审核结果，审核通过？', confirm: '审核通过' });

const askOpinion = () =>
  askReason({ title, placeholder: '审核不通过，请填写审批意见', confirm: '审核不通过' });

/** Shows the terms of an opportunity and its merchants to a lawyer, who can edit, approve or reject them. */
export function BusinessApprovalDetail() {
  const { id = '' } = useParams<'BusinessApprovalDetail'>();
  return (
    <FormScreen
      title="商机审批(法务)"
      titleBar={{ isGradients: true, barStyle: 'light-content' }}
      id={id}
      isDecision
      load={() => api.businessApproval.detail({ id })}
      fill={approvalValues}
      fields={approvalFields}
      save={(decision: LegalDecision) => submitDecision(id, () => approve(decision), '审批完成')}
      onSaved={() => $goBack()}
      footer={(save, values) =>
        isPendingLegalApproval(values as Partial<LegalApprovalRecord>) && (
          <BottomActionBar
            title="审核通过"
            onPress={async () => {
              if (await confirmApproval())
                await save({ request: terms => decisionOf(terms as Partial<LegalDecision>, true) });
            }}
            subTitle="审核不通过"
            subOnPress={async () => {
              const reason = await askOpinion();
              if (reason)
                await save({ request: terms => decisionOf(terms as Partial<LegalDecision>, false, reason) });
            }}
          />
        )
      }
    />
  );
}
