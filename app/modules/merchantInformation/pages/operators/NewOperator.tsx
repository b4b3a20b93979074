import { api } from '@/api/api';
import { ask } from '@/kit/screen/ask';
import { FormScreen } from '@/kit/screen/FormScreen';
import { recordAdded } from '@/kit/screen/recordChanges';
import { useParams } from '@/kit/screen/useParams';
import { loadOperator } from './Operator';
import { operatorFields } from './operatorFields';
import { operatorValues, operatorRequest } from './operatorRequest';

declare module '@/services/screens' {
  interface Screens {
    NewOperator:
      | {
          /** The machine operator to edit. */
          operatorId?: string;
        }
      | undefined;
  }
}

/** The longest message, in characters, that users can read before a toast disappears. */
const LONGEST_TOAST = 18;

/** Adds or edits a machine operator, with the merchants they work for. */
export function NewOperator() {
  const { operatorId } = useParams<'NewOperator'>();
  return (
    <FormScreen
      title={operatorId ? '编辑机手' : '添加机手'}
      id={operatorId}
      idKey="operatorId"
      load={operatorId ? () => loadOperator(operatorId) : undefined}
      fill={operatorValues}
      fields={operatorFields}
      request={operatorRequest}
      save={operatorId ? api.operator.operatorEdit : api.operator.operatorAdd}
      saveTitle={operatorId ? '确认修改' : '确认添加'}
      onSaved={() => {
        $toast('操作成功');
        if (!operatorId) recordAdded(api.operator.list);
        $goBack();
      }}
      onFailed={message =>
        message.length > LONGEST_TOAST ? ask({ text: message, cancel: '' }) : $toast(message)
      }
    />
  );
}
