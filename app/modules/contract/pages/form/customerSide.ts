import { api } from '@/api/api';
import type { ReplyOf } from '@/api/Calls';
import type { StoredPictures } from '@/form/attachments/FileAttachment';
import type { FormValues } from '@/form/fields';
import { type Fields, when } from '@/form/fieldTypes';
import { divisionText } from '@/services/formats';
import { isAuthorizationLetterAuth } from '@/modules/component/party/form/partyFields';
import { isEnterprise, isPersonal } from '@/modules/component/party/partyCodes';
import type { PagesOfForm, PagesValues } from '@/kit/screen/FormScreen';
import type { ContractFormSide } from './ContractFormSide';
import { readOnlyCityField, readOnlyField } from './readOnlyField';
import { subjectField } from './subject';

type Customer = ReplyOf<'customer.detailsNew'>;

type StoredContract = ReplyOf<'contract.customerContractDetailsNew'>;

function partyFields(nature?: string) {
  const personal = isPersonal(nature);
  return {
    partyA: { ...subjectField, section: '出租方信息' },
    partyABdName: readOnlyField('客户BD'),
    partyABdPhone: readOnlyField('BD电话', 'phone'),
    ...when(!personal, {
      partyB: { ...readOnlyField('所属企业'), section: '承租方信息' },
      partyBUnifiedSocialCreditCode: readOnlyField('统一社会信用代码', 'unifiedSocialCreditCode'),
      partyBLegalPerson: readOnlyField('法定代表人/负责人'),
    }),
    partyBSignerName: {
      ...readOnlyField('客户签署人'),
      section: personal ? '承租方信息（客户）' : undefined,
    },
    partyBSignerIdNumber: readOnlyField('身份证号码', 'idCard'),
    partyBSignerPhone: readOnlyField('联系电话', 'phone'),
    partyBAddress: readOnlyField('通讯地址'),
  } satisfies Fields;
}

const needed = (title: string) => ({ ...readOnlyField(title), required: true });

const paymentFields = {
  partyBInvoiceBankAccount: needed('企业银行账号'),
  partyBInvoiceHeadBankName: needed('开户行总行名称'),
  partyBInvoiceBankName: needed('开户行支行全称'),
  partyBInvoiceBankNum: needed('联行号/大额行号'),
  partyBInvoiceBankAddress: { ...readOnlyCityField, required: true },
} satisfies Fields;

const pages = (nature?: string) =>
  [
    { title: '主体信息', fields: partyFields(nature) },
    ...(isEnterprise(nature) ? [{ title: '收款信息', fields: paymentFields }] : []),
  ] satisfies PagesOfForm<object>;

/** The values of the fields, and those that the form holds without a field. */
interface ContractValues extends PagesValues<typeof pages, { partyA: string }> {
  customerId?: string;
  nature?: string;
  authType?: string;
  authorizationLetter?: StoredPictures;
}

function valuesOf(customerId: string, customer: Customer): Partial<Record<keyof ContractValues, unknown>> {
  const personal = isPersonal(customer.nature);
  return {
    customerId,
    authType: customer.authType,
    authorizationLetter: customer.authorizationLetter,
    partyABdName: customer.salesBdName,
    partyABdPhone: customer.salesBdPhone,
    partyB: customer.enterpriseName,
    partyBUnifiedSocialCreditCode: personal ? customer.idCardNum : customer.unifiedSocialCreditCode,
    partyBLegalPerson: customer.legalPerson,
    partyBSignerName: customer.contractSignerName,
    partyBSignerIdNumber: customer.contractSignerIdNumber,
    partyBSignerPhone: personal ? customer.phone : customer.contractSignerPhone,
    partyBAddress: divisionText(customer) + (customer.address ?? ''),
    partyBInvoiceBankAccount: customer.invoiceBankAccount,
    partyBInvoiceHeadBankName: customer.invoiceHeadBankName,
    partyBInvoiceBankName: customer.invoiceBankName,
    partyBInvoiceBankNum: customer.invoiceBankNum,
    partyBInvoiceBankAddress: {
      provinceName: customer.invoiceBankProvinceName,
      provinceCode: customer.invoiceBankProvinceCode,
      cityName: customer.invoiceBankCityName,
      cityCode: customer.invoiceBankCityCode,
    },
  };
}

const contractValues = (contract: StoredContract): FormValues => ({
  ...contract,
  partyA: { value: contract.partyAId, label: contract.partyAName },
  partyABdName: contract.salesBdName,
  partyABdPhone: contract.salesBdPhone,
  partyB: contract.partyBEnterpriseName,
  partyBInvoiceBankAddress: {
    provinceName: contract.partyBInvoiceBankProvinceName,
    provinceCode: contract.partyBInvoiceBankProvinceCode,
    cityName: contract.partyBInvoiceBankCityName,
    cityCode: contract.partyBInvoiceBankCityCode,
  },
});

const detailsOf = (id: unknown) => api.customer.detailsNew({ id: id as string });

/** Framework contracts with customers: one of our companies, party A, leases machines to the customer. */
export const customerSide: ContractFormSide = {
  name: '框架合同',
  subject: 'partyA',
  pages,
  loadParty: async id => valuesOf(id, await detailsOf(id)),
  loadContract: async id => contractValues(await api.contract.customerContractDetailsNew({ id })),

  request: ({ partyA, customerId, authType, authorizationLetter, nature }: ContractValues, isNew) => ({
    partyAId: partyA!,
    partyBId: customerId!,
    ...(!isNew && { authType }),
    ...(!isNew && isEnterprise(nature) && isAuthorizationLetterAuth(authType) && { authorizationLetter }),
  }),
  add: api.contract.createCustomerContract,
  update: api.contract.updateCustomerContract,
  loadEnterpriseId: async ({ partyBId }) => (await detailsOf(partyBId)).enterpriseId,

  list: api.contract.customerContractListNew,
  details: 'CustomerContractDetails',
};
