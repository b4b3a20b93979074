import type { FileAttachment } from '@/form/upload/UploadResult';
import type { ReasonedTag } from '@/modules/component/party/reasonedTags';
import type { StaffMember } from '@/modules/component/TransferBdModal';
import type { MapPoint } from '@/services/GEO';
import { customerStore } from '@/stores/customerStore';
import type { CustomerRow } from './customerRecord';

export interface CustomerAddress extends MapPoint {
  provinceCode?: number | string;
  provinceName?: string;
  cityCode?: number | string;
  cityName?: string;
  districtCode?: number | string;
  districtName?: string;
}

export interface InvoiceInfo {
  id?: string;
  invoiceSubject?: string;
  txIdNum?: string;
  contactAddress?: string;
  phone?: string;
  bankName?: string;
  bankAccount?: string;
}

/** Everything the server knows of one customer. */
export interface Customer extends CustomerRow {
  code?: string;
  contractSignerId?: string;
  contractSignerIdNumber?: string;
  signerAccount?: string;
  salesBdName?: string;
  salesBdPhone?: string;
  regionName?: string;
  provinceCode?: number | string;
  cityCode?: number | string;
  districtCode?: number | string;
  cooperateBds?: StaffMember[];
  hasContract?: boolean;
  /** Who they are is settled; told by the verification and the contracts where the server does not say. */
  customerVerified?: boolean;
  enterpriseTags?: ReasonedTag[];

  authType?: string;
  authTypeDesc?: string;
  authorizationLetter?: FileAttachment[];
  idCardFront?: FileAttachment[];
  idCardBack?: FileAttachment[];
  unifiedSocialCreditCode?: string;
  legalPerson?: string;

  customerSourceId?: string;
  customerSourceSubId?: string;
  customerSourceSubDesc?: string;
  enterpriseType?: string;
  enterpriseTypeDesc?: string;
  personnelSize?: string;
  personnelSizeDesc?: string;
  customerLevel?: string;
  customerLevelDesc?: string;
  totalAssets?: number | string;
  assetLiabilityRatio?: number | string;
  addr?: CustomerAddress;

  invoiceBankAccount?: string;
  invoiceHeadBankName?: string;
  invoiceBankName?: string;
  invoiceBankNum?: string;
  invoiceBankProvinceName?: string;
  invoiceBankProvinceCode?: string;
  invoiceBankCityName?: string;
  invoiceBankCityCode?: string;
  customerInvoiceInfoVO?: InvoiceInfo | null;

  ordinaryInvoice?: boolean;
  specialInvoice?: boolean;
  noInvoice?: boolean;
  businessDomains?: string[];
  businessDomainLabels?: string[];
  constructionTypes?: string[];
  constructionTypeLabels?: string[];
  deviceTypes?: string[];
  deviceTypeLabels?: string[];
  businessCoverage?: string;
  businessCoverageDesc?: string;
  paymentMethod?: string;
  paymentMethodDesc?: string;
  hasMaster?: boolean;
  keyDecisionMaker?: string;
  decisionMakerTel?: string;
  decisionMakerAge?: string;
  decisionMakerAgeDesc?: string;
  decisionMakerPosition?: string;
}

/** The customer whose screen is open; empty until it has loaded. */
export const openCustomer = (): Partial<Customer> => customerStore.customerDetails;
