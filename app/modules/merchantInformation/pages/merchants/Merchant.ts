import type { PartyRecord } from '@/modules/component/party/PartyRecord';
import type { InvoiceInfo } from '@/modules/component/party/partyProfile';
import type { MerchantRow } from './merchantRecord';

/** Everything the server knows of one merchant. */
export interface Merchant extends MerchantRow, PartyRecord {
  name?: string;
  merchantAccount?: string;
  merchantsBdId?: string;
  merchantsBdName?: string;
  merchantsBdPhone?: string;
  /** A contract waits for signatures, so who signs is settled. */
  hasNoSignContract?: boolean;

  tenantSource?: string;
  tenantSourceDesc?: string;
  /** In words, where it is none of the listed sources. */
  tenantSourceMsg?: string;
  tenantLevel?: string;
  tenantLevelDesc?: string;

  bankProvinceCode?: number | string;
  bankProvinceName?: string;
  bankCityCode?: number | string;
  bankCityName?: string;
  /** Of an enterprise. */
  toPublicBankAccount?: string;
  subbranchBank?: string;
  headOfficeBank?: string;
  bankNumber?: string;
  /** Of a person. */
  bankAccount?: string;
  bankName?: string;
  tenantInvoiceInfoVO?: InvoiceInfo | null;

  cooperationStatusDesc?: string;
  deviceInventory?: number | string;
  vacancyRates?: number | string;
  deviceOperatorNum?: number | string;
  specialServicePersonnel?: number | string;
  supplyCoverage?: string;
  supplyCoverageDesc?: string;
  logisticsCapability?: string;
  logisticsCapabilityDesc?: string;
  supportNightOrder?: boolean;
  supportUrgentOrder?: boolean;
  logisticsCoverageRadius?: number | string;
  serviceCoverageRadius?: number | string;
  paymentMethods?: string;
  paymentMethodsDesc?: string;
}
