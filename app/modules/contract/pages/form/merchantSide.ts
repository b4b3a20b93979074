import { api } from '@/api/api';
import type { ReplyOf } from '@/api/Calls';
import type { FormValues } from '@/form/fields';
import { type FieldConfig, type Fields, when } from '@/form/fieldTypes';
import { isEnterprise, isPersonal } from '@/modules/component/party/partyCodes';
import type { PagesOfForm, PagesValues } from '@/kit/screen/FormScreen';
import type { ContractFormSide } from './ContractFormSide';
import { readOnlyCityField, readOnlyField } from './readOnlyField';
import { subjectField } from './subject';

type Merchant = ReplyOf<'merchant.details'>;

/** Lease contracts, which use the older form, also have the name of their customer. */
type StoredContract = ReplyOf<'contract.tenantContractDetail'> & { customerName?: string };

export const partyFields = <Subject extends FieldConfig>(nature: string | undefined, subject: Subject) =>
  ({
    partyB: { ...subject, section: '承租方信息' },
    partyBContacts: readOnlyField('商户BD'),
    partyBPhone: readOnlyField('BD电话', 'phone'),
    ...when(isEnterprise(nature), {
      partyAName: { ...readOnlyField('所属企业'), section: '出租方信息' },
      partyAUnifiedSocialCreditCode: readOnlyField('统一社会信用代码', 'unifiedSocialCreditCode'),
      partyALegalPerson: readOnlyField('法定代表人'),
    }),
    ...when(!isEnterprise(nature), {
      contractSignerName: { ...readOnlyField('商户签署人'), section: '出租方信息' },
    }),
    contractSignerIdNumber: readOnlyField('身份证号码', 'idCard'),
    contractSignerPhone: readOnlyField('联系电话', 'phone'),
    partyAAddress: readOnlyField('通讯地址'),
  }) satisfies Fields;

export const paymentFields = (nature?: string) =>
  ({
    ...when(isPersonal(nature), {
      partyABankAccount: { ...readOnlyField('银行账号'), required: true },
      partyABankName: { ...readOnlyField('开户行'), required: true },
    }),
    ...when(!isPersonal(nature), {
      partyABankAccount: readOnlyField('企业银行账号'),
      partyABankName: readOnlyField('开户行支行全称'),
      partyAParentAccountName: readOnlyField('开户行总行名称'),
      partyABankNumber: readOnlyField('联行号/大额行号'),
      partyAAccountAddress: readOnlyCityField,
    }),
  }) satisfies Fields;

const pages = (nature?: string) =>
  [
    { title: '主体信息', fields: partyFields(nature, subjectField) },
    { title: '收款信息', fields: paymentFields(nature) },
  ] satisfies PagesOfForm<object>;

/** The values of the fields, and those that the form holds without a field. */
interface ContractValues extends PagesValues<typeof pages, { partyB: string }> {
  partyA?: string;
  authType?: string;
}

function valuesOf(merchant: Merchant): Partial<Record<keyof ContractValues, unknown>> {
  const enterprise = isEnterprise(merchant.property);
  const { bankProvinceName, bankProvinceCode, bankCityName, bankCityCode } = merchant;
  return {
    partyA: merchant.id,
    authType: merchant.authType,
    partyBContacts: merchant.merchantsBdName,
    partyBPhone: merchant.merchantsBdPhone,
    partyAName: merchant.enterpriseName,
    partyAUnifiedSocialCreditCode: merchant.unifiedSocialCreditCode,
    partyALegalPerson: merchant.legalPerson,
    contractSignerName: merchant.contractSignerName,
    contractSignerIdNumber: merchant.contractSignerIdNumber,
    contractSignerPhone: merchant.contractSignerPhone,
    partyAAddress: merchant.addr?.address?.trim(),
    partyABankAccount: enterprise ? merchant.toPublicBankAccount : merchant.bankAccount,
    partyABankName: enterprise ? merchant.subbranchBank : merchant.bankName,
    partyAParentAccountName: merchant.headOfficeBank,
    partyABankNumber: merchant.bankNumber,
    partyAAccountAddress: {
      provinceName: bankProvinceName,
      provinceCode: bankProvinceCode,
      cityName: bankCityName,
      cityCode: bankCityCode,
    },
  };
}

export const contractValues = (contract: StoredContract): FormValues => ({
  ...contract,
  partyA: contract.partyAId,
  partyB: { value: contract.partyBId, label: contract.customerName || contract.partyBName },
  contractSignerPhone: contract.signType === 'PERSON' ? contract.partyAPhone : contract.contractSignerPhone,
  partyAAccountAddress: {
    provinceName: contract.partyABankProvinceName,
    provinceCode: contract.partyABankProvinceCode,
    cityName: contract.partyABankCityName,
    cityCode: contract.partyABankCityCode,
  },
});

const detailsOf = (id: unknown) => api.merchant.details({ id: id as string });

/** Framework contracts with merchants: one of our companies, party B, rents machines from the merchant. */
export const merchantSide: ContractFormSide = {
  name: '框架合同',
  subject: 'partyB',
  pages,
  loadParty: async id => valuesOf({ ...(await detailsOf(id)), id }),
  loadContract: async id => contractValues(await api.contract.tenantContractDetail({ id })),
  missingData: ({ authType }, nature) => isEnterprise(nature) && !authType && '请完善商户信息',

  request: ({ partyA, partyB }: ContractValues) => ({ partyAId: partyA!, partyBId: partyB! }),
  add: api.contract.tenantContractAdd,
  update: api.contract.tenantContractUpdate,
  loadEnterpriseId: async ({ partyAId }) => (await detailsOf(partyAId)).enterpriseId,

  list: api.contract.tenantContractList,
  details: 'ContractDetails',
};
