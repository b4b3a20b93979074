import { api } from '@/api/api';
import type { Fields } from '@/form/fieldTypes';
import { submitDecision } from '@/kit/review/submitDecision';
import { reasonField } from '@/kit/review/reasonField';
import { FormScreen } from '@/kit/screen/FormScreen';
import { useParams } from '@/kit/screen/useParams';

declare module '@/services/screens' {
  interface Screens {
    InvalidClue: { id: string };
  }
}

const requiredTips = '请输入无效线索原因！';

const fields = {
  msg: {
    ...reasonField,
    title: '请填写无效原因：',
    placeholder: '请输入无效线索原因',
    maxLength: 100,
    requiredTips,
    rules: [{ pattern: /\S/, message: requiredTips }],
  },
} satisfies Fields;

/** Declares a clue invalid, with a reason. */
export function InvalidClue() {
  const { id = '' } = useParams<'InvalidClue'>();
  return (
    <FormScreen
      title="设为无效"
      fields={fields}
      id={id}
      request={({ msg }) => ({ msg: String(msg).trim() })}
      save={(reason: { id: string; msg: string }) =>
        submitDecision(id, () => api.clue.invalid(reason), '操作成功！')
      }
      saveTitle="提交"
      onSaved={() => $goBack()}
    />
  );
}
