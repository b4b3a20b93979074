import type { Fields } from '@/form/fieldTypes';
import {
  decisionMakerFields,
  dictField,
  invoiceKindField,
  paymentField,
} from '@/modules/component/party/form/partyFields';
import { usePartyForm } from '@/modules/component/party/form/PartyForm';
import { PartyPage } from '@/modules/component/party/form/PartyPage';
import { useDictLists } from '@/modules/component/screen/useDictLists';

const HAS_OPERATORS = [
  { label: '有', value: true },
  { label: '无', value: false },
];

/** What the customer builds, and how it does business. */
export function BusinessPage() {
  const { personal } = usePartyForm();
  const lists = useDictLists(
    'buildField',
    'constructionType',
    'deviceType',
    'businessCoverage',
    'decisionMakerAge',
  );
  const several = (title: string, options?: readonly object[]) =>
    dictField(title, { options, pickerType: 'multiple' });
  const fields: Fields = {
    invoice: invoiceKindField,
    businessDomains: several('业务领域', lists.buildField),
    constructionTypes: several('施工类型', lists.constructionType),
    deviceTypes: several('常用设备类型', lists.deviceType),
    businessCoverage: dictField('业务覆盖范围', { options: lists.businessCoverage }),
    paymentMethod: paymentField,
    hasMaster: { title: '是否有机手', valueType: 'radio', options: HAS_OPERATORS, splitLine: !personal },
    ...(!personal && decisionMakerFields(lists.decisionMakerAge)),
  };
  return <PartyPage section="business" fields={fields} />;
}
