import type { FileAttachment } from '@/form/attachments/FileAttachment';
import type { PartyAddress } from '@/modules/component/party/form/partyAddress';
import type { InvoiceKinds } from '@/modules/component/party/invoiceKinds';
import type { DecisionMaker, InvoiceInfo } from '@/modules/component/party/partyProfile';
import type { ReasonedTag } from '@/modules/component/party/reasonedTags';
import type { StaffMember } from '@/modules/component/staff/TransferBdModal';
import type { CustomerRow } from './customerRecord';

/** Everything the server knows of one customer. */
export interface Customer extends CustomerRow, InvoiceKinds, DecisionMaker {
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
  addr?: PartyAddress;

  invoiceBankAccount?: string;
  invoiceHeadBankName?: string;
  invoiceBankName?: string;
  invoiceBankNum?: string;
  invoiceBankProvinceName?: string;
  invoiceBankProvinceCode?: string;
  invoiceBankCityName?: string;
  invoiceBankCityCode?: string;
  customerInvoiceInfoVO?: InvoiceInfo | null;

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
}
