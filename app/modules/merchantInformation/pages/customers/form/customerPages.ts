import { isNil, mapValues, omitBy, pick } from 'es-toolkit';
import { storedChoices } from '@/form/choosers/storedChoices';
import { addressValues } from '@/modules/component/party/form/partyAddress';
import type { PartyValues } from '@/modules/component/party/form/PartyForm';
import { invoiceChoice } from '@/modules/component/party/invoiceKinds';
import type { Customer } from '../Customer';

const several = (value?: string[], labels?: string[]) =>
  value?.length ? { value, label: labels?.join('、') } : undefined;

function basePage(customer: Customer) {
  const { enterpriseId, enterpriseName, legalPerson, unifiedSocialCreditCode } = customer;
  const { customerSourceId, customerSourceSubId, salesBdId, salesBdName, salesBdPhone } = customer;
  return {
    ...pick(customer, [
      'contractSignerId',
      'contractSignerName',
      'contractSignerPhone',
      'contractSignerIdNumber',
      'enterpriseName',
      'legalPerson',
      'unifiedSocialCreditCode',
      'totalAssets',
      'assetLiabilityRatio',
      'authorizationLetter',
    ]),
    ...addressValues(customer),
    ...storedChoices(customer, ['authType', 'customerLevel', 'enterpriseType', 'personnelSize']),
    customerSource: customerSourceId && {
      label: customer.customerSourceSubDesc,
      value: [customerSourceId, customerSourceSubId],
    },
    enterprise: enterpriseId && {
      id: enterpriseId,
      name: enterpriseName,
      legalPerson,
      unifiedSocialCreditCode,
    },
    idCardFront: { idCardFront: customer.idCardFront },
    idCardBack: { idCardBack: customer.idCardBack },
    sales: salesBdId && { value: salesBdId, label: salesBdName, mobile: salesBdPhone },
  };
}

const businessPage = (customer: Customer) => ({
  ...pick(customer, [
    'paymentMethod',
    'hasMaster',
    'keyDecisionMaker',
    'decisionMakerTel',
    'decisionMakerPosition',
  ]),
  invoice: invoiceChoice(customer),
  businessDomains: several(customer.businessDomains, customer.businessDomainLabels),
  constructionTypes: several(customer.constructionTypes, customer.constructionTypeLabels),
  deviceTypes: several(customer.deviceTypes, customer.deviceTypeLabels),
  ...storedChoices(customer, ['businessCoverage', 'decisionMakerAge']),
});

const collectionPage = (customer: Customer) => ({
  ...pick(customer, ['invoiceBankAccount', 'invoiceHeadBankName', 'invoiceBankName', 'invoiceBankNum']),
  invoiceBankAddress: customer.invoiceBankProvinceCode && {
    provinceCode: customer.invoiceBankProvinceCode,
    provinceName: customer.invoiceBankProvinceName,
    cityCode: customer.invoiceBankCityCode,
    cityName: customer.invoiceBankCityName,
  },
});

const invoicePage = ({ enterpriseName, unifiedSocialCreditCode, customerInvoiceInfoVO }: Customer) => ({
  invoiceSubject: enterpriseName,
  txIdNum: unifiedSocialCreditCode,
  ...customerInvoiceInfoVO,
});

/** What the pages of the form take over of a stored customer. What the record lacks keeps the page's default. */
export const customerPages = (customer: Customer): PartyValues =>
  mapValues(
    {
      base: basePage(customer),
      business: businessPage(customer),
      invoice: invoicePage(customer),
      collection: collectionPage(customer),
      enterprise: pick(customer, ['enterpriseName', 'unifiedSocialCreditCode', 'legalPerson']),
    },
    values => omitBy(values, isNil),
  );
