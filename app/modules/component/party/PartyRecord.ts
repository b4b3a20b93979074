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

/** What the record of a customer or a merchant and the request that saves it have in common. */
interface PartyBase extends Divisions, InvoiceKinds {
  /** Missing in a request that names a new signer. */
  contractSignerId?: string;
  contractSignerIdNumber?: string;

  authType?: string;
  authorizationLetter?: StoredPictures;
  idCardFront?: StoredPictures;
  idCardBack?: StoredPictures;

  personnelSize?: string;
  totalAssets?: number | string;
  assetLiabilityRatio?: number | string;
}

/** What the server knows about both customers and merchants. */
export interface PartyRecord extends Omit<PartyRow, 'id'>, PartyBase, DecisionMaker {
  code?: string;
  regionName?: string;
  addr?: PartyAddress;
  authTypeDesc?: string;
  unifiedSocialCreditCode?: string;
  legalPerson?: string;
  personnelSizeDesc?: string;
}

/** What is sent to save a customer or a merchant. */
export interface PartyForm extends PartyBase, Omit<DecisionMaker, 'decisionMakerAgeDesc'> {
  contractSignerName: string;
  contractSignerPhone: string;
  enterpriseId?: string;
  enterpriseName?: string;
  addr: MapAddress;

  invoiceInfoAddDTO?: InvoiceInfo;
  invoiceId?: string;
}
