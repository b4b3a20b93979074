import { useMemo, useRef, useState } from 'react';
import { api } from '@/api/api';
import { isRefusal } from '@/api/ApiError';
import { FieldNote } from '@/form/FieldNote';
import type { Fields } from '@/form/fieldTypes';
import type { FormHandle } from '@/form/HeldValues';
import { useSuggestions } from '@/form/texts/useSuggestions';
import type { Enterprise } from '@/modules/component/party/Enterprise';
import { ask } from '@/modules/component/screen/ask';
import { FormScreen } from '@/modules/component/screen/FormScreen';
import { useParams } from '@/modules/component/screen/useParams';
import { latest } from '@/services/latest';
import { isSearchable } from './isSearchable';

declare module '@/services/screens' {
  interface Screens {
    EnterpriseCreator: { onSuccess: (enterprise: Enterprise) => void };
  }
}

/** A company of the public registry. */
interface Company {
  id: string;
  name: string;
  creditNo?: string;
  operName?: string;
}

const creatorFields = (isTaken: boolean) =>
  ({
    name: {
      title: '企业名称',
      valueType: 'searchInput',
      required: true,
      maxLength: 200,
      placeholder: '请输入企业名称',
      footer: isTaken ? () => <FieldNote text="该企业已存在，请勿重复添加！" /> : undefined,
    },
    unifiedSocialCreditCode: {
      title: '统一社会信用代码',
      rules: [{ type: 'unifiedSocialCreditCode' }],
      placeholder: '请输入统一社会信用代码',
    },
    legalPerson: { title: '法人姓名', maxLength: 200, placeholder: '请输入法人姓名' },
  }) satisfies Fields;

/** Only the server can say no; without its answer nobody knows, and that is an error. */
const passes = (check: Promise<unknown>) =>
  check.then(
    () => true,
    (failure: unknown) => {
      if (isRefusal(failure)) return false;
      throw failure;
    },
  );

/** Only an enterprise that is known in full can be checked. Contracts with one that doesn't pass can't be made. */
async function isSound(enterprise: Partial<Enterprise>): Promise<boolean> {
  const { name, unifiedSocialCreditCode, legalPerson } = enterprise;
  if (!name || !unifiedSocialCreditCode || !legalPerson) return true;
  return (
    (await passes(api.enterprise.threeCheck(enterprise))) ||
    ask({
      title: '确认',
      text: '企业信息校验未通过，创建合同时将不能完成创建，请注意核实企业信息。',
      confirm: '确认创建',
    })
  );
}

const findCompanies = async (name: string) =>
  (await api.enterprise.pageFromThirdparty<{ records?: Company[] }>({ name })).records;

/** A new enterprise, filled in from the public registry where that knows it. */
export function EnterpriseCreator() {
  const { onSuccess } = useParams<'EnterpriseCreator'>();
  const [isTaken, setTaken] = useState(false);
  const fields = useMemo(() => creatorFields(isTaken), [isTaken]);
  const form = useRef<FormHandle<typeof fields>>(null);

  const suggest = useSuggestions<Company>({
    text: ({ name }) => name,
    onPick: company => {
      const { id: enterpriseId, name, creditNo, operName } = company;
      form.current?.setData({ name, unifiedSocialCreditCode: creditNo, legalPerson: operName });
      void checkName(name);
      // The server keeps a copy; the form does not depend on it.
      api.enterprise.addThirdparty({ ...company, enterpriseId }).catch(error => $warn('[Enterprise]', error));
    },
  });
  const [begin] = useState(latest);
  const checkName = async (name: string) => {
    const isNewest = begin();
    const isNew =
      !isSearchable(name) || (await passes(api.enterprise.checkExists({ name })).catch(() => true));
    if (isNewest()) setTaken(!isNew);
  };

  return (
    <FormScreen
      title="添加企业"
      form={form}
      fields={fields}
      onChangeListener={{
        name: (name, popup) => void suggest(isSearchable(name) && (() => findCompanies(name)), popup),
      }}
      onBlur={(field, text) => {
        if (field === 'name') void checkName(String(text));
      }}
      saveTitle="确认添加"
      confirm={isSound}
      save={enterprise => api.enterprise.add<string>(enterprise)}
      onSaved={(id, enterprise) => {
        $goBack();
        onSuccess?.({ ...(enterprise as Partial<Enterprise> & { name: string }), id });
      }}
    />
  );
}
