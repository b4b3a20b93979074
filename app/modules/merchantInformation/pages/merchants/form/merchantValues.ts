import { storedChoices } from '@/form/choosers/storedChoices';
import type { FormValues } from '@/form/fields';
import { bankPlaceValue } from '@/modules/component/party/form/bankPlace';
import { invoiceValues } from '@/modules/component/party/form/invoiceFields';
import { enterpriseChoices, partyValues } from '@/modules/component/party/form/partyValues';
import { invoiceChoice } from '@/modules/component/party/invoiceKinds';
import type { Merchant } from '../Merchant';
import { isOtherSource } from '../tenantSource';
import { specialOrdersChoice } from '../specialOrders';

/** What the form takes over of a stored merchant. All of the record goes back with a save, so all of it is held. */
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
