import { sumBy } from 'es-toolkit';
import type { Call } from '../../Area';
import { where } from '../../lists';
import type { Model } from '../../model/createModel';
import { invoiceRecord, partyRecord } from '../parties/partyRecord';
import { deviceCategoryOf } from '../referenceData/deviceCategories';
import { dictText } from '../referenceData/dictionaries';
import { merchantsRegionOf } from '../people/salesRegions';
import { findUser, nobody } from '../people/users';
import type { Merchant } from './Merchant';

/** The details that a contract requires. Those of an enterprise come from the company registry. */
const NEEDED = {
  ENTERPRISE: [],
  PERSONAL: ['idCardNumber', 'bankAccount', 'idCardFront', 'idCardBack'],
} as const;

function cooperation(model: Model, merchantId: string, isSigned: boolean) {
  const hasLet = where(model.tenantOrders.all, { merchantId }).some(({ signDate }) => signDate);
  if (hasLet) return 'COOPERATED_TENANT';
  return isSigned ? 'SIGNED_TENANT' : 'NOT_COOPERATION_TENANT';
}

/** The machines of a merchant as lists show them: their categories, and how many are free. */
function stock(model: Model, tenantId: string) {
  const models = where(model.deviceModels.all, { tenantId });
  return {
    deviceCategoryName: [...new Set(models.map(({ categoryId }) => deviceCategoryOf(categoryId).name))].join(
      '、',
    ),
    rentableDeviceNum: sumBy(
      models.flatMap(({ counts }) => counts),
      ({ deviceCount }) => deviceCount,
    ),
  };
}

/** A merchant as lists and details show it. */
export function merchantRecord({ model }: Call, merchant: Merchant) {
  const { id, property, signerId, merchantsBdId, addr, profile, invoice } = merchant;
  const signer = model.signers.get(signerId);
  const merchantsBd = merchantsBdId ? findUser({ id: merchantsBdId }) : nobody;
  const party = partyRecord(model, merchant, addr, profile, NEEDED[property]);

  const contracts = where(model.tenantContracts.all, { merchantId: id });
  const isSigned = contracts.some(({ status }) => status === 'HAVE_SIGN');
  const tenantStatus = cooperation(model, id, isSigned);

  return {
    ...profile,
    ...party,
    id,
    code: `SH${id}`,
    property,
    propertyName: dictText('TENANT_PROPERTY', property),

    merchantAccount: signer.mobile,
    personalRealNameAuth: signer.realNameAuth,
    personalRealNameAuthDesc: dictText('REAL_NAME_AUTH', signer.realNameAuth),

    merchantsBdId,
    merchantsBdName: merchantsBd.realName,
    merchantsBdPhone: merchantsBd.mobile,
    regionName: merchantsRegionOf(merchantsBdId)?.name,
    addr,

    tenantStatus,
    tenantStatusDesc: dictText('TENANT_STATUS', tenantStatus),
    cooperationStatusDesc: dictText('TENANT_STATUS', tenantStatus),
    hasNoSignContract: contracts.some(({ status }) => status !== 'HAVE_SIGN'),

    tenantSourceDesc: dictText('TENANT_SOURCE', profile.tenantSource),
    tenantLevelDesc: dictText('TENANT_LEVEL', profile.tenantLevel),
    supplyCoverageDesc: dictText('SUPPLY_COVERAGE', profile.supplyCoverage),
    logisticsCapabilityDesc: dictText('LOGISTICS_CAPABILITY', profile.logisticsCapability),
    paymentMethodsDesc: dictText('PAYMENT_METHOD', profile.paymentMethods),

    tenantInvoiceInfoVO: invoiceRecord(id, invoice, party),
    ...stock(model, id),
  };
}

export type MerchantRecord = ReturnType<typeof merchantRecord>;
