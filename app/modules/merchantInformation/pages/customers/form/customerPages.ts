import { isNil, omitBy, pick } from 'es-toolkit';
import { addressText } from '@/modules/component/display/useFormatAddress';
import { splitAddress } from '@/modules/component/party/form/addressSupplement';
import type { PartyValues } from '@/modules/component/party/form/PartyForm';
import { isEnterprise } from '@/modules/component/party/partyCodes';
import type { Customer } from '../Customer';
import { REGION_KEYS } from './customerRequest';

const option = (value?: string, label?: string) => (value ? { value, label } : undefined);

const options = (value?: string[], labels?: string[]) =>
  value?.length ? { value, label: labels?.join('、') } : undefined;

function invoiceChoice({ specialInvoice, ordinaryInvoice, noInvoice }: Customer): string | undefined {
  if (specialInvoice && ordinaryInvoice) return 'ALL';
  if (specialInvoice) return 'specialInvoice';
  if (ordinaryInvoice) return 'ordinaryInvoice';
  return noInvoice ? 'noInvoice' : undefined;
}

function basePage(customer: Customer) {
  const { place, supplement } = splitAddress(customer.addr?.address ?? '');
  const addr = { ...customer.addr, ...pick(customer, [...REGION_KEYS]), address: place };
  const { enterpriseId, enterpriseName, legalPerson, unifiedSocialCreditCode } = customer;
  const { customerSourceId, customerSourceSubId, salesBdId, salesBdName, salesBdPhone } = customer;
  return {
    ...pick(customer, [
      'assetLiabilityRatio',
      'authorizationLetter',
      'contractSignerId',
      'contractSignerIdNumber',
      'contractSignerName',
      'contractSignerPhone',
      'totalAssets',
    ]),
    enterpriseName,
    legalPerson,
    unifiedSocialCreditCode,
    addr: customer.addr && { label: addressText(addr), value: addr },
    otherAddress: supplement,
    authType: option(customer.authType, customer.authTypeDesc),
    customerLevel: option(customer.customerLevel, customer.customerLevelDesc),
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
    enterpriseType: option(customer.enterpriseType, customer.enterpriseTypeDesc),
    personnelSize: option(customer.personnelSize, customer.personnelSizeDesc),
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
  businessDomains: options(customer.businessDomains, customer.businessDomainLabels),
  constructionTypes: options(customer.constructionTypes, customer.constructionTypeLabels),
  deviceTypes: options(customer.deviceTypes, customer.deviceTypeLabels),
  businessCoverage: option(customer.businessCoverage, customer.businessCoverageDesc),
  decisionMakerAge: option(customer.decisionMakerAge, customer.decisionMakerAgeDesc),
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

/** What the pages of the form take over of a stored customer. */
export function customerPages(customer: Customer): PartyValues {
  const pages: PartyValues = {
    base: basePage(customer),
    business: businessPage(customer),
    invoice: invoicePage(customer),
  };
  if (isEnterprise(customer.nature)) {
    pages.collection = collectionPage(customer);
    pages.enterprise = pick(customer, ['enterpriseName', 'unifiedSocialCreditCode', 'legalPerson']);
  }
  // What the record lacks keeps the page's default.
  return Object.fromEntries(
    Object.entries(pages).map(([section, values]) => [section, omitBy(values, isNil)]),
  );
}
