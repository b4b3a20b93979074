import { api } from '@/api/api';
import { DELIVERY_METHOD, INVOICE_NODE, INVOICE_TYPE } from '@/config/enums/leaseEnums';
import { dictionary } from '@/form/choosers/dictionary';
import type { FieldsOf } from '@/form/fieldTypes';
import { isIntermediateMode } from '@/modules/component/opportunity/cooperationMode';
import { EnterpriseTags } from '@/modules/component/party/EnterpriseTags';
import { isPersonal } from '@/modules/component/party/partyCodes';
import { SELECT_TYPE } from '@/modules/component/selectList/SELECT_TYPE';
import { type Divisions, divisionsOf } from '@/services/places/divisions';
import type { CustomerChoice, OpportunityValues } from './OpportunityValues';
import { signerOfSubject, signingOfCustomer } from './signers';
import { updateTaxRates } from './taxRates';

const CHOOSE = '请选择（创建必需）';
const FILL_IN = '请输入（创建必需）';

/** Names of companies and projects are long, and often start alike. */
const longName = { numberOfLines: 2 };

const YES_OR_NO = [
  { label: '是', value: true },
  { label: '否', value: false },
];

const subjectsInUse = async () => {
  const subjects = await api.common.getSubjectList();
  return subjects?.filter(({ subjectStatus }) => subjectStatus === 'USE');
};

interface ProjectChoice extends Divisions {
  projectAddr?: { address?: string };
}

/** The stored tags belong to the stored customer, so they don't apply to another one. */
const tagsOf = ({ customer, record }: OpportunityValues) =>
  customer?.value === record?.customerId ? record?.tags : undefined;

/** Only a person's order can be transferred to an enterprise, and not if it is stored in intermediary mode. */
const mayBecomeEnterprise = ({ customer, customerNature, record }: OpportunityValues) =>
  customer?.nature
    ? isPersonal(customer.nature)
    : isPersonal(customerNature) && !isIntermediateMode(record?.cooperationMode);

/** 其他 among the works needs an explanation, which is removed together with it. */
const hasOtherWorks = ({ constructionContentTypes }: OpportunityValues) =>
  !!constructionContentTypes?.includes('OTHER');

const invoices = (invoiceType?: string | null) =>
  !!invoiceType && invoiceType !== INVOICE_TYPE.NO_INVOICING.value;

export interface LockedFields {
  /** The customer is given, and can't be changed. */
  customer: boolean;
  /** The project of a stored opportunity can't be changed. */
  project: boolean;
}

/** The basic fields of an opportunity: customer, signer, invoice, project and site. */
export const opportunityBasics = (
  values: OpportunityValues,
  fixed: LockedFields,
): FieldsOf<OpportunityValues> => ({
  // The record includes the BD and the state, which may change meanwhile. A save sends the server's current ones.
  record: { hidden: true, editedElsewhere: true },
  customer: {
    title: '选择客户',
    valueType: 'record',
    ...longName,
    from: { ...SELECT_TYPE.pagedCustomer, acceptNewCustomer: true },
    returnType: 'object',
    required: true,
    disabled: fixed.customer,
    placeholder: CHOOSE,
    footer: () => <EnterpriseTags known={tagsOf(values)} picked={values.customer} />,
    sets: (customer: CustomerChoice | null) =>
      customer
        ? {
            customerNature: customer.nature,
            customerContacts: customer.contacts,
            customerContactsPhone: customer.phone,
            ...(!isPersonal(customer.nature) && { needTransferEnterpriseOrder: null }),
          }
        : {},
    looksUp: signingOfCustomer,
  },
  needTransferEnterpriseOrder: {
    title: '是否需转企业订单',
    valueType: 'radio',
    options: YES_OR_NO,
    required: true,
    hidden: !mayBecomeEnterprise(values),
  },
  subject: {
    title: '选择平台主体',
    valueType: 'picker',
    ...longName,
    load: subjectsInUse,
    itemKey: 'name',
    itemValue: 'id',
    returnType: 'object',
    required: true,
    placeholder: '请选择（转租模式创建必需）',
    sets: updateTaxRates,
    looksUp: signerOfSubject,
  },
  singer: { title: '客户签约人', editable: false, placeholder: '请选择平台主体' },
  invoiceType: {
    title: '开票类型',
    valueType: 'picker',
    options: Object.values(INVOICE_TYPE),
    required: true,
    placeholder: CHOOSE,
    sets: updateTaxRates,
  },
  invoiceNode: {
    title: '开票节点',
    valueType: 'picker',
    options: Object.values(INVOICE_NODE),
    required: true,
    hidden: !invoices(values.invoiceType),
  },
  customerContacts: { title: '客户联系人', required: true, maxLength: 10, placeholder: FILL_IN },
  customerContactsPhone: {
    title: '联系人电话',
    required: true,
    maxLength: 12,
    rules: [{ type: 'phone' }],
    placeholder: FILL_IN,
    splitLine: true,
  },
  project: {
    title: '工程名称',
    valueType: 'record',
    ...longName,
    from: {
      ...SELECT_TYPE.pagedProject,
      showExistRelaLabel: true,
      acceptNewProject: true,
      customerId: values.customer?.value,
    },
    itemKey: 'projectName',
    returnType: 'object',
    required: true,
    disabled: fixed.project,
    placeholder: CHOOSE,
    sets: (project: ProjectChoice | null) =>
      project ? { address: project.projectAddr?.address, division: divisionsOf(project) } : {},
  },
  division: { title: '工程所在地', valueType: 'address' },
  address: { title: '施工地点', maxLength: 50 },
  constructionContentTypes: {
    title: '施工内容',
    valueType: 'picker',
    ...longName,
    ...dictionary('constructionContent'),
    pickerType: 'multiple',
    maxSize: 99,
    required: true,
    placeholder: CHOOSE,
    sets: (_works, line: OpportunityValues) => (hasOtherWorks(line) ? {} : { projectContent: null }),
  },
  projectContent: {
    title: '施工内容说明',
    valueType: 'textArea',
    required: true,
    maxLength: 50,
    placeholder: '补充施工内容说明，50字以内',
    hidden: !hasOtherWorks(values),
  },
  deliveryMethod: {
    title: '设备交付方式',
    valueType: 'radioBlock',
    options: Object.values(DELIVERY_METHOD),
    required: true,
  },
});
