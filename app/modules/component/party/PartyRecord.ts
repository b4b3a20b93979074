import type { StoredPictures } from '@/form/attachments/FileAttachment';
import type { Divisions } from '@/services/places/divisions';
import type { MapAddress } from '@/services/places/MapAddress';
import type { PartyAddress } from './form/partyAddress';
import type { InvoiceKinds } from './invoiceKinds';
import type { DecisionMaker, InvoiceInfo } from './partyProfile';

/** What lists show of both customers and merchants. */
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

/** What the server knows about both customers and merchants. */
export interface PartyRecord extends Omit<PartyRow, 'id'>, Divisions, InvoiceKinds, DecisionMaker {
  code?: string;
  contractSignerId?: string;
  contractSignerIdNumber?: string;
  regionName?: string;
  addr?: PartyAddress;

  authType?: string;
  authTypeDesc?: string;
  authorizationLetter?: StoredPictures;
  idCardFront?: StoredPictures;
  idCardBack?: StoredPictures;
  unifiedSocialCreditCode?: string;
  legalPerson?: string;

  personnelSize?: string;
  personnelSizeDesc?: string;
  totalAssets?: number | string;
  assetLiabilityRatio?: number | string;
}

/** What is sent to save a customer or a merchant. */
export interface PartyForm extends Divisions, InvoiceKinds, Omit<DecisionMaker, 'decisionMakerAgeDesc'> {
  /** Set when a known signer was chosen. */
  contractSignerId?: string;
  contractSignerName: string;
  contractSignerPhone: string;
  contractSignerIdNumber?: string;
  enterpriseId?: string;
  enterpriseName?: string;
  addr: MapAddress;

  authType?: string;
  authorizationLetter?: StoredPictures;
  idCardFront?: StoredPictures;
  idCardBack?: StoredPictures;

  personnelSize?: string;
  totalAssets?: number | string;
  assetLiabilityRatio?: number | string;

  invoiceInfoAddDTO?: InvoiceInfo;
  invoiceId?: string;
}
