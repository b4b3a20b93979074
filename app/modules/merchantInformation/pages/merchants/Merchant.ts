import type { PagedResult, PagedQuery } from '@/api/Calls';
import type { PartyNature } from '@/modules/component/party/partyCodes';
import type { InvoiceInfo } from '@/modules/component/party/partyProfile';
import type { PartyForm, PartyRecord } from '@/modules/component/party/PartyRecord';
import type { MerchantRow } from './merchantRecord';

declare module '@/api/Calls' {
  interface Calls {
    'merchant.list': (query: MerchantQuery) => PagedResult<MerchantRow>;
    'merchant.details': (query: { id: string }) => Merchant;
    'merchant.add': (form: MerchantForm) => { id: string } | undefined;
    'merchant.edit': (form: MerchantForm & { id: string }) => void;
    'merchant.transfer': (form: {
      tenantIds: string[];
      merchantsBdId: string;
      merchantsBdName?: string;
    }) => void;
    'merchant.checkTenantAuth': (query: { tenantId: string }) => boolean;
  }
}

interface MerchantQuery extends PagedQuery {
  provinceCode?: string;
  cityCode?: string;
  districtCode?: string;
  regionId?: string;
  merchantsBdId?: string;
  unionSearch?: string;
}

/** The request that saves a merchant. */
export interface MerchantForm extends PartyForm, MerchantBase {
  property: PartyNature;
  merchantsBdId: string;
}

/** What a merchant's record and the request that saves it have in common, except for what all parties have. */
interface MerchantBase {
  merchantsBdName?: string;
  merchantsBdPhone?: string;

  tenantSource?: string;
  tenantSourceDesc?: string;
  /** Free text, for a source that isn't listed. */
  tenantSourceMsg?: string;
  tenantLevel?: string;

  bankProvinceCode?: number | string;
  bankProvinceName?: string;
  bankCityCode?: number | string;
  bankCityName?: string;
  /** The account of an enterprise. */
  toPublicBankAccount?: string;
  subbranchBank?: string;
  headOfficeBank?: string;
  bankNumber?: string;
  /** The account of a person. */
  bankAccount?: string;
  bankName?: string;

  deviceInventory?: number | string;
  vacancyRates?: number | string;
  deviceOperatorNum?: number | string;
  specialServicePersonnel?: number | string;
  supplyCoverage?: string;
  logisticsCapability?: string;
  supportNightOrder?: boolean;
  supportUrgentOrder?: boolean;
  logisticsCoverageRadius?: number | string;
  serviceCoverageRadius?: number | string;
  paymentMethods?: string;
}

/** Everything the server knows of one merchant. */
export interface Merchant extends MerchantRow, PartyRecord, MerchantBase {
  name?: string;
  merchantAccount?: string;
  merchantsBdId?: string;
  /** A contract is waiting to be signed, so the signer can't be changed. */
  hasNoSignContract?: boolean;

  tenantLevelDesc?: string;
  tenantInvoiceInfoVO?: InvoiceInfo | null;

  cooperationStatusDesc?: string;
  supplyCoverageDesc?: string;
  logisticsCapabilityDesc?: string;
  paymentMethodsDesc?: string;
}
