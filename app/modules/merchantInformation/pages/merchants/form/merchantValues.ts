import { storedChoices } from '@/form/choosers/storedChoices';
import type { FormValues } from '@/form/fields';
import { bankPlaceValue } from '@/modules/component/party/form/bankPlace';
import { invoiceValues } from '@/modules/component/party/form/invoiceFields';
import { enterpriseChoices, partyValues } from '@/modules/component/party/form/partyValues';
import { invoiceChoice } from '@/modules/component/party/invoiceKinds';
import type { Merchant } from '../Merchant';
import { isOtherSource } from '../tenantSource';
import { specialOrdersChoice } from '../specialOrders';

/** The form's values for a stored merchant. Saving sends the whole record, so the form has to hold all of it. */
export function merchantValues(merchant: Merchant): FormValues {
  const { tenantSource, tenantSourceDesc, merchantsBdId, merchantsBdName, merchantsBdPhone } = merchant;
  const { idCardFront, idCardBack, tenantInvoiceInfoVO, ...record } = merchant;
  return {
    ...record,
    ...partyValues(merchant),
    ...storedChoices(merchant, ['tenantLevel', 'supplyCoverage', 'paymentMethods']),
    ...enterpriseChoices(merchant.property, merchant, ['personnelSize', 'decisionMakerAge']),
    merchants: merchantsBdId && { value: merchantsBdId, label: merchantsBdName, mobile: merchantsBdPhone },
    tenantSource: tenantSource && {
      value: tenantSource,
      label: isOtherSource(tenantSource) ? '其他' : tenantSourceDesc,
    },
    idCard: { idCardFront, idCardBack },
    bankAddress: bankPlaceValue('bank', merchant),
    invoice: invoiceChoice(merchant),
    specialSkill: specialOrdersChoice(merchant),
    ...invoiceValues(tenantInvoiceInfoVO ?? {}),
  };
}
