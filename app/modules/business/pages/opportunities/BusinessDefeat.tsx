import { api } from '@/api/api';
import type { Fields } from '@/form/fieldTypes';
import { type DefeatChoice, reasonPickers, reasonRequest } from '@/modules/component/reasons/reasonPickers';
import { FormScreen } from '@/kit/screen/FormScreen';
import { useParams } from '@/kit/screen/useParams';

declare module '@/api/Calls' {
  interface Calls {
    'business.defeat': (form: {
      id: string;
      defeatId: string;
      defeatSubId?: string;
      content: string;
    }) => void;
  }
}

declare module '@/services/screens' {
  interface Screens {
    BusinessDefeat: { id: string };
  }
}

function fields(values: DefeatChoice) {
  const reasons = reasonPickers(values, { page: 'CLIENT_BUSINESS_MANAGE_PAGE', word: '战败原因' });
  return {
    ...reasons,
    defeatSubId: { ...reasons.defeatSubId, hidden: !values.defeatId?.children?.length },
    content: {
      title: '补充说明',
      valueType: 'textArea',
      required: true,
      maxLength: 100,
      placeholder: '请描述战败原因，100字以内',
    },
  } satisfies Fields;
}

/** Marks an opportunity as lost, with a reason. */
export function BusinessDefeat() {
  const { id } = useParams<'BusinessDefeat'>();
  return (
    <FormScreen
      title="商机战败"
      id={id}
      fields={fields}
      request={given => ({ ...reasonRequest(given), defeatSubId: given.defeatSubId ?? undefined })}
      save={api.business.defeat}
      saveTitle="提交"
      onSaved={() => {
        $toast('提交成功');
        $goBack();
      }}
    />
  );
}
