import type { FileAttachment } from '@/form/attachments/FileAttachment';
import type { PartyAddress } from '@/modules/component/party/form/partyAddress';
import type { InvoiceKinds } from '@/modules/component/party/invoiceKinds';
import type { DecisionMaker, InvoiceInfo } from '@/modules/component/party/partyProfile';
import type { MerchantRow } from './merchantRecord';

/** Everything the server knows of one merchant. */
export interface Merchant extends MerchantRow, InvoiceKinds, DecisionMaker {
  code?: string;
  name?: string;
  contractSignerId?: string;
  contractSignerIdNumber?: string;
  merchantAccount?: string;
  merchantsBdId?: string;
  merchantsBdName?: string;
  merchantsBdPhone?: string;
  regionName?: string;
  provinceCode?: number | string;
  cityCode?: number | string;
  districtCode?: number | string;
  addr?: PartyAddress;
  /** A contract waits for signatures, so who signs is settled. */
  hasNoSignContract?: boolean;

  authType?: string;
  authTypeDesc?: string;
  authorizationLetter?: FileAttachment[];
  idCardFront?: FileAttachment[];
  idCardBack?: FileAttachment[];
  unifiedSocialCreditCode?: string;
  legalPerson?: string;

  tenantSource?: string;
  tenantSourceDesc?: string;
  /** In words, where it is none of the listed sources. */
  tenantSourceMsg?: string;
  personnelSize?: string;
  personnelSizeDesc?: string;
  tenantLevel?: string;
  tenantLevelDesc?: string;
  totalAssets?: number | string;
  assetLiabilityRatio?: number | string;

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
