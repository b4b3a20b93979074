import type { FileAttachment } from '@/form/attachments/FileAttachment';
import type { Divisions } from '@/services/places/divisions';
import type { PartyAddress } from './form/partyAddress';
import type { InvoiceKinds } from './invoiceKinds';
import type { DecisionMaker } from './partyProfile';

/** What lists show of customers and merchants alike. */
export interface PartyRow {
  id: string;
  contractSignerName?: string;
  contractSignerPhone?: string;
  enterpriseName?: string;
  enterpriseId?: string;
  provinceName?: string;
  cityName?: string;
  districtName?: string;
  infoPerfectStatus?: string;
  infoPerfectStatusDesc?: string;
  enterpriseRealNameAuth?: string;
  enterpriseRealNameAuthDesc?: string;
  /** The profile has what a contract needs. */
  canCreateContract?: boolean;
}

/** What the server knows of customers and merchants alike. */
export interface PartyRecord extends PartyRow, Divisions, InvoiceKinds, DecisionMaker {
  code?: string;
  contractSignerId?: string;
  contractSignerIdNumber?: string;
  regionName?: string;
  addr?: PartyAddress;

  authType?: string;
  authTypeDesc?: string;
  authorizationLetter?: FileAttachment[];
  idCardFront?: FileAttachment[];
  idCardBack?: FileAttachment[];
  unifiedSocialCreditCode?: string;
  legalPerson?: string;

  personnelSize?: string;
  personnelSizeDesc?: string;
  totalAssets?: number | string;
  assetLiabilityRatio?: number | string;
}
