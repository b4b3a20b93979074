import type { MapAddress } from '@/services/places/MapAddress';
import type { PartyNature } from '../party/partyCodes';
import type { SettledRecord } from '../settlement/settlementRows';
import type { ValuedRecord } from '../valuation/valuationCards';
import type { CostItem } from './costs';
import type { Opportunity } from './opportunity';

declare module '@/api/Calls' {
  interface Calls {
    'business.subletDetail': (query: { id: string }) => BusinessOpportunity;
  }
}

/**
 * The full record of a business opportunity, or of the part of it that one merchant supplies. Such a part has fields of
 * its own, and the terms agreed with that merchant.
 */
export interface BusinessOpportunity extends Opportunity, ValuedRecord, SettledRecord {
  id: string;
  businessInfoCode?: string;
  /** False as long as the mode of cooperation is undecided. */
  showCooperationMode?: boolean;
  costs?: CostItem[] | null;
  profitEstimate?: unknown;

  customerId?: string;
  /** ENTERPRISE or PERSONAL */
  customerNature?: PartyNature;
  customerContacts?: string;
  customerContactsPhone?: string;
  /** The signer of the party that the record is about. */
  singerName?: string;
  singerPhone?: string;
  /** Our company that the contract is made with. */
  subjectId?: string;
  subjectName?: string;
  contractId?: string;
  /** The order that the opportunity has led to, or the one that it adds machines to. */
  customerOrderId?: string;
  customerOrderCode?: string;
  relationBusinessId?: string;
  relationBusinessCode?: string;

  address?: string;
  projectAddr?: Partial<MapAddress>;
  constructionContentTypeDescList?: string[] | null;
  projectContent?: string;
  deliveryMethod?: string;
  deliveryMethodDesc?: string;

  salesBdId?: string;
  salesBdName?: string;
  customerBdName?: string;
  merchantsBdName?: string;
  belongScheduleUserName?: string;
  regionName?: string;
  creator?: string;
  createTime?: string;
  updateTime?: string;

  defeatCauseTypeName?: string;
  unionDefeatCause?: string;

  // Fields of a part that a merchant supplies:
  /** The opportunity that it belongs to. */
  businessId?: string;
  subBusinessInfoCode?: string;
  tenantId?: string;
  tenantCode?: string;
  tenantContacts?: string;
  tenantPhone?: string;
  /** The contact on the site. */
  siteContactName?: string;
  siteContactPhone?: string;
  /** Whether the merchant is an enterprise or a person. */
  property?: PartyNature;
  carrierLogisticsTypeDesc?: string;
}
