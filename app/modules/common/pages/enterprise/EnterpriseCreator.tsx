import { pick } from 'es-toolkit';
import { useRef } from 'react';
import { api } from '@/api/api';
import { messageOf } from '@/api/messageOf';
import { FieldNote } from '@/form/FieldNote';
import type { Fields } from '@/form/fieldTypes';
import type { FormHandle } from '@/form/FormStore';
import { registryObjection } from '@/modules/component/enterprise/registry';
import { useCompanySuggestions } from '@/modules/component/enterprise/useCompanySuggestions';
import { isNameTaken, NAME_IS_TAKEN } from '@/modules/component/enterprise/takenNames';
import type { Enterprise } from '@/modules/component/party/Enterprise';
import { ask } from '@/kit/screen/ask';
import { FormScreen } from '@/kit/screen/FormScreen';
import { useParams } from '@/kit/screen/useParams';

declare module '@/services/screens' {
  interface Screens {
    EnterpriseCreator: { onSuccess: (enterprise: Enterprise) => void };
  }
}

const creatorFields = (isTaken: boolean) =>
  ({
    name: {
      title: '企业名称',
      valueType: 'searchInput',
      required: true,
      maxLength: 200,
      placeholder: '请输入企业名称',
      // Only a warning: the server decides whether the enterprise can be added.
      footer: isTaken ? () => <FieldNote text={NAME_IS_TAKEN} /> : undefined,
      looksUp: {
        fields: ['isTaken'],
        load: async (name: string) => ({ isTaken: await isNameTaken(name) }),
        fallback: () => ({ isTaken: false }),
      },
    },
    unifiedSocialCreditCode: {
      title: '统一社会信用代码',
      rules: [{ type: 'unifiedSocialCreditCode' }],
      placeholder: '请输入统一社会信用代码',
    },
    legalPerson: { title: '法人姓名', maxLength: 200, placeholder: '请输入法人姓名' },
  }) satisfies Fields;

/** Asks the user to confirm an enterprise that doesn't match the public registry, or whose check has failed. */
const confirmUnverified = async (enterprise: Partial<Enterprise>, isStillOnScreen: () => boolean) =>
  !(await registryObjection(enterprise).catch(messageOf)) ||
  (isStillOnScreen() &&
    ask({
      title: '确认',
      text: '企业信息校验未通过，创建合同时将不能完成创建，请注意核实企业信息。',
      confirm: '确认创建',
    }));

/** Adds an enterprise. Its data is filled in from the public registry if it is listed there. */
export function EnterpriseCreator() {
  const { onSuccess } = useParams<'EnterpriseCreator'>();
  const form = useRef<FormHandle>(null!);
  const suggest = useCompanySuggestions(form, ({ id: enterpriseId, ...company }) => {
    // The server keeps a copy; the form does not depend on it.
    api.enterprise.addThirdparty({ ...company, enterpriseId }).catch(error => $warn('[Enterprise]', error));
  });

  return (
    <FormScreen
      title="添加企业"
      form={form}
      fields={({ isTaken }) => creatorFields(!!isTaken)}
      onChangeListener={{ name: suggest }}
      request={values => pick(values, ['name', 'unifiedSocialCreditCode', 'legalPerson'])}
      saveTitle="确认添加"
      confirm={confirmUnverified}
      save={api.enterprise.add}
      onSaved={(id, enterprise) => {
        $goBack();
        onSuccess?.({ ...(enterprise as Partial<Enterprise> & { name: string }), id });
      }}
    />
  );
}
