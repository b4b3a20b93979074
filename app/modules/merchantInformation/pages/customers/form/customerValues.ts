import { isNil, omitBy, pick } from 'es-toolkit';
import { storedChoices } from '@/form/choosers/storedChoices';
import type { FormValues } from '@/form/fields';
import { invoiceValues } from '@/modules/component/party/form/invoiceFields';
import { addressValues } from '@/modules/component/party/form/partyAddress';
import { enterpriseValues } from '@/modules/component/party/form/partyFields';
import { type Signatory, signerValues } from '@/modules/component/party/form/useSignatory';
import { invoiceChoice } from '@/modules/component/party/invoiceKinds';
import type { Customer } from '../Customer';

const several = (value?: string[], labels?: string[]) =>
  value?.length ? { value, label: labels?.join('、') } : undefined;

const signerOf = (customer: Customer): Signatory => ({
  id: customer.contractSignerId,
  name: customer.contractSignerName ?? '',
  mobile: customer.contractSignerPhone,
  idCardNumber: customer.contractSignerIdNumber,
});

function baseValues(customer: Customer) {
  const { enterpriseId: id, enterpriseName: name, legalPerson, unifiedSocialCreditCode } = customer;
  const { customerSourceId, customerSourceSubId, salesBdId, salesBdName, salesBdPhone } = customer;
  const enterprise = id ? { id, name, legalPerson, unifiedSocialCreditCode } : undefined;
  return {
    ...pick(customer, ['totalAssets', 'assetLiabilityRatio', 'authorizationLetter', 'enterpriseTags']),
    ...signerValues(signerOf(customer)),
    ...addressValues(customer),
    ...storedChoices(customer, ['authType', 'customerLevel', 'enterpriseType', 'personnelSize']),
    customerSource: customerSourceId && {
      label: customer.customerSourceSubDesc,
      value: [customerSourceId, customerSourceSubId],
    },
    enterprise,
    ...(enterprise && enterpriseValues(enterprise)),
    idCardFront: { idCardFront: customer.idCardFront },
    idCardBack: { idCardBack: customer.idCardBack },
    sales: salesBdId && { value: salesBdId, label: salesBdName, mobile: salesBdPhone },
  };
}

const businessValues = (customer: Customer) => ({
  ...pick(customer, ['hasMaster', 'keyDecisionMaker', 'decisionMakerTel', 'decisionMakerPosition']),
  invoice: invoiceChoice(customer),
  businessDomains: several(customer.businessDomains, customer.businessDomainLabels),
  constructionTypes: several(customer.constructionTypes, customer.constructionTypeLabels),
  deviceTypes: several(customer.deviceTypes, customer.deviceTypeLabels),
  ...storedChoices(customer, ['businessCoverage', 'decisionMakerAge', 'paymentMethod']),
});

const bankValues = (customer: Customer) => ({
  ...pick(customer, ['invoiceBankAccount', 'invoiceHeadBankName', 'invoiceBankName', 'invoiceBankNum']),
  invoiceBankAddress: customer.invoiceBankProvinceCode && {
    provinceCode: customer.invoiceBankProvinceCode,
    provinceName: customer.invoiceBankProvinceName,
    cityCode: customer.invoiceBankCityCode,
    cityName: customer.invoiceBankCityName,
  },
});

/** What the form takes over of a stored customer. */
export const customerValues = (customer: Customer): FormValues =>
  omitBy(
    {
      ...baseValues(customer),
      ...businessValues(customer),
      ...bankValues(customer),
      ...invoiceValues(customer.customerInvoiceInfoVO ?? {}),
    },
    isNil,
  );
