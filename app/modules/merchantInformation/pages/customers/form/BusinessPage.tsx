import { useMemo } from 'react';
import {
  decisionMakerFields,
  dictField,
  invoiceKindField,
  paymentField,
} from '@/modules/component/party/form/partyFields';
import { usePartyForm } from '@/modules/component/party/form/PartyForm';
import { PartyPage } from '@/modules/component/party/form/PartyPage';
import { isPersonal } from '@/modules/component/party/partyCodes';
import { useDictLists } from '@/modules/component/screen/useDictLists';

const several = { pickerType: 'multiple' } as const;

const HAS_OPERATORS = [
  { label: '有', value: true },
  { label: '无', value: false },
];

/** What the customer builds, and how it does business. */
export function BusinessPage() {
  const personal = isPersonal(usePartyForm().nature);
  const lists = useDictLists(
    'buildField',
    'constructionType',
    'deviceType',
    'businessCoverage',
    'decisionMakerAge',
  );
  const fields = useMemo(
    () => ({
      invoice: invoiceKindField,
      businessDomains: dictField('业务领域', { ...several, options: lists.buildField }),
      constructionTypes: dictField('施工类型', { ...several, options: lists.constructionType }),
      deviceTypes: dictField('常用设备类型', { ...several, options: lists.deviceType }),
      businessCoverage: dictField('业务覆盖范围', { options: lists.businessCoverage }),
      paymentMethod: paymentField,
      hasMaster: {
        title: '是否有机手',
        valueType: 'radio' as const,
        options: HAS_OPERATORS,
        splitLine: !personal,
      },
      ...(!personal && {
        ...decisionMakerFields,
        decisionMakerAge: dictField('决策人年龄', { options: lists.decisionMakerAge }),
      }),
    }),
    [personal, lists],
  );
  return <PartyPage section="business" fields={fields} />;
}
