import { api } from '@/api/api';
import type { Fields } from '@/form/fieldTypes';
import { submitDecision } from '@/kit/review/submitDecision';
import { closeIfRefused } from '@/kit/review/closeIfRefused';
import { reasonField } from '@/kit/review/reasonField';
import { FormScreen } from '@/kit/screen/FormScreen';
import { useParams } from '@/kit/screen/useParams';
import { mustBeTrue } from './CustomerInfoApproval';

declare module '@/services/screens' {
  interface Screens {
    ApproveReject: { id: string };
  }
}

/** Closes this screen and the details below it. */
const BOTH = 2;

const title = '请填写拒绝原因';
const requiredTips = '请填写拒绝原因~！';

const fields = {
  msg: {
    ...reasonField,
    title,
    placeholder: title,
    numberOfLines: 8,
    requiredTips,
    rules: [{ pattern: /\S/, message: requiredTips }],
  },
} satisfies Fields;

/** Asks why the customer's documents are rejected. */
export function ApproveReject() {
  const { id = '' } = useParams<'ApproveReject'>();
  return (
    <FormScreen
      title="审批拒绝"
      fields={fields}
      id={id}
      request={({ msg }) => ({ rejectReason: String(msg).trim() })}
      save={(rejection: { id: string; rejectReason: string }) =>
        submitDecision(
          id,
          () => mustBeTrue(closeIfRefused(api.approve.reject(rejection), BOTH)),
          '操作成功~!',
        )
      }
      saveTitle="提交"
      onSaved={() => $pop(BOTH)}
    />
  );
}
