import { pick } from 'es-toolkit';
import { useRef } from 'react';
import { api } from '@/api/api';
import type { FormValues } from '@/form/fields';
import type { FormHandle } from '@/form/FormStore';
import { loadWithRegistry } from '@/modules/component/enterprise/loadWithRegistry';
import { registryObjection } from '@/modules/component/enterprise/registry';
import { useCompanySuggestions } from '@/modules/component/enterprise/useCompanySuggestions';
import { ask } from '@/kit/screen/ask';
import { FormScreen, type PagesOfForm, type PagesValues } from '@/kit/screen/FormScreen';
import { recordAdded } from '@/kit/screen/recordChanges';
import { useParams } from '@/kit/screen/useParams';
import { showSaved } from '@/kit/screen/showSaved';
import { basicFields, cardFields, riskFields } from './enterpriseFields';
import { type EnterpriseRecord, isRegistryChecked } from './EnterpriseRecord';

declare module '@/services/screens' {
  interface Screens {
    EnterpriseCreate: {
      /** The enterprise to change. */
      id?: string;
    };
  }
}

/** Checks a new enterprise against the registry. If the data differs, the user can still add it after confirming. */
async function confirmUnverified(enterprise: FormValues, isStillOnScreen: () => boolean): Promise<boolean> {
  const objection = await registryObjection(enterprise);
  if (!objection) return true;
  if (!objection.includes('校验未通过')) throw new Error(objection);
  return isStillOnScreen() && ask({ title: '温馨提示', text: objection, confirm: '确认' });
}

/** The server calls the side of the ID card with the portrait its back. */
const valuesOf = ({ idCardBack = [], idCardFront = [], ...enterprise }: EnterpriseRecord) => ({
  ...enterprise,
  registeredCapital: enterprise.registeredCapital && {
    label: enterprise.registeredCapitalDesc,
    value: enterprise.registeredCapital,
  },
  portrait: { idCardFront: idCardBack },
  emblem: { idCardBack: idCardFront },
});

const pagesOf = (isNew: boolean) =>
  [
    { title: '基本信息', fields: (_, record) => basicFields(isNew, isRegistryChecked(record)) },
    { title: '企业资质', fields: cardFields },
    { title: '工商与风控信息', fields: riskFields },
  ] satisfies PagesOfForm<EnterpriseRecord>;

const requestOf = (values: PagesValues<typeof pagesOf>) => ({
  ...pick(values, [
    'name',
    'legalPerson',
    'unifiedSocialCreditCode',
    ...(Object.keys(riskFields) as (keyof typeof riskFields)[]),
  ]),
  idCardBack: values.portrait?.idCardFront ?? [],
  idCardFront: values.emblem?.idCardBack ?? [],
});

export function EnterpriseCreate() {
  const { id } = useParams<'EnterpriseCreate'>();
  const isNew = id === undefined;
  const word = isNew ? '添加' : '修改';
  const form = useRef<FormHandle>(null!);
  const suggest = useCompanySuggestions(form);

  return (
    <FormScreen
      title={`${word}企业`}
      form={form}
      id={id}
      load={isNew ? undefined : () => loadWithRegistry(form, id, () => api.enterprise.get({ id }), valuesOf)}
      fill={valuesOf}
      pages={pagesOf(isNew)}
      onChangeListener={{ name: suggest }}
      request={requestOf}
      confirm={isNew ? confirmUnverified : undefined}
      save={isNew ? api.enterprise.add : api.enterprise.edit}
      saveTitle={`确认${word}`}
      onSaved={saved => {
        $toast(isNew ? '添加企业成功' : '编辑企业成功');
        if (isNew) {
          recordAdded(api.enterprise.page);
          showSaved('EnterpriseDetail', { id: saved });
        } else {
          $goBack();
        }
      }}
    />
  );
}
