import { isNil, omitBy, pick } from 'es-toolkit';
import type { ReplyOf } from '@/api/Calls';
import { storedChoices } from '@/form/choosers/storedChoices';
import type { FormValues } from '@/form/fields';
import { bankPlaceValue } from '@/modules/component/party/form/bankPlace';
import { invoiceValues } from '@/modules/component/party/form/invoiceFields';
import { enterpriseChoices, partyValues } from '@/modules/component/party/form/partyValues';
import { invoiceChoice } from '@/modules/component/party/invoiceKinds';

type Customer = ReplyOf<'customer.detailsNew'>;

const several = (value?: string[], labels?: string[]) =>
  value?.length ? { value, label: labels?.join('、') } : undefined;

function baseValues(customer: Customer) {
  const { customerSourceId, customerSourceSubId, salesBdId, salesBdName, salesBdPhone } = customer;
  return {
    ...pick(customer, ['totalAssets', 'assetLiabilityRatio', 'authorizationLetter']),
    ...partyValues(customer),
    ...storedChoices(customer, ['customerLevel']),
    ...enterpriseChoices(customer.nature, customer, ['authType', 'enterpriseType', 'personnelSize']),
    customerSource: customerSourceId && {
      label: customer.customerSourceSubDesc,
      value: [customerSourceId, customerSourceSubId],
    },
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
  ...storedChoices(customer, ['businessCoverage', 'paymentMethod']),
  ...enterpriseChoices(customer.nature, customer, ['decisionMakerAge']),
});

const bankValues = (customer: Customer) => ({
  ...pick(customer, ['invoiceBankAccount', 'invoiceHeadBankName', 'invoiceBankName', 'invoiceBankNum']),
  invoiceBankAddress: bankPlaceValue('invoiceBank', customer),
});

/** The form's values for a stored customer. */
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
