import { api } from '@/api/api';
import type { FormValues } from '@/form/fields';
import { FormScreen } from '@/kit/screen/FormScreen';
import { recordAdded } from '@/kit/screen/recordChanges';
import { showSaved } from '@/kit/screen/showSaved';
import { useParams } from '@/kit/screen/useParams';
import { clueCustomerFields, clueDemandFields } from './clueFields';
import { clueRequest, clueValues, NEW_CLUE } from './clueForm';

interface NewClueParams {
  /** The clue to edit. */
  id?: string;
  /** The customer of a new clue, if it is given. The user can't change it then. */
  customerId?: string;
  /** Set if the form was opened from the clue's details: saving returns there. */
  from?: 'details';
}

declare module '@/services/screens' {
  interface Screens {
    NewClue: NewClueParams | undefined;
  }
}

async function startingValues({ id, customerId }: NewClueParams): Promise<FormValues> {
  if (id) return clueValues(await api.clue.details({ id }));
  const customer = customerId && (await api.customer.details({ id: customerId }));
  if (!customer) return NEW_CLUE;
  const { name, contacts, phone } = customer;
  return {
    ...NEW_CLUE,
    customerId: { label: name, value: customerId },
    customerContacts: contacts,
    customerPhone: phone,
  };
}

/** The form for a clue (线索): who may need machines, where, when, and which ones. */
export function NewClue() {
  const params: NewClueParams = useParams<'NewClue'>();
  const { id, from } = params;
  return (
    <FormScreen
      title={id ? '编辑线索' : '添加线索'}
      id={id}
      load={() => startingValues(params)}
      pages={[
        { title: '客户信息', fields: (_values, start) => clueCustomerFields(!!start.customerId) },
        { title: '需求信息', fields: clueDemandFields },
      ]}
      request={clueRequest}
      save={id ? api.clue.update : api.clue.add}
      saveTitle="提交"
      onSaved={saved => {
        $toast(id ? '编辑成功' : '新增成功');
        if (!id) recordAdded(api.clue.list);
        if (from === 'details') $goBack();
        else showSaved('ClueDetails', { id: id ?? saved });
      }}
    />
  );
}
