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
 * All that is known of a business opportunity; or of the part of it that one merchant supplies, which has fields of
 * its own and the terms agreed with that merchant.
 */
export interface BusinessOpportunity extends Opportunity, ValuedRecord, SettledRecord {
  id: string;
  businessInfoCode?: string;
  /** False where the mode is not settled yet. */
  showCooperationMode?: boolean;
  costs?: CostItem[] | null;
  profitEstimate?: unknown;

  customerId?: string;
  /** ENTERPRISE or PERSONAL */
  customerNature?: PartyNature;
  customerContacts?: string;
  customerContactsPhone?: string;
  /** Whoever signs for the party that the record is about. */
  singerName?: string;
  singerPhone?: string;
  /** The operator's company that the contract is made with. */
  subjectId?: string;
  subjectName?: string;
  contractId?: string;
  /** Once there is an order. For machines added to one, that order. */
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

  // Of a merchant's part.
  /** The opportunity that it is part of. */
  businessId?: string;
  subBusinessInfoCode?: string;
  tenantId?: string;
  tenantCode?: string;
  tenantContacts?: string;
  tenantPhone?: string;
  /** Whom to ask for on the site. */
  siteContactName?: string;
  siteContactPhone?: string;
  /** The merchant's nature. */
  property?: PartyNature;
  carrierLogisticsTypeDesc?: string;
}
