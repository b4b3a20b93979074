import type { BusinessOpportunity } from '@/modules/component/opportunity/BusinessOpportunity';
import type { PartyNature } from '@/modules/component/party/partyCodes';
import type { SettlementInvoiceTerms } from '@/modules/component/settlement/SettlementInvoiceTerms';
import type { ValuationTerms } from '@/modules/component/valuation/ValuationTerms';
import type { Divisions } from '@/services/places/divisions';
import type { DeviceDemand } from '../device/DeviceDemand';
import type { CostCatalogEntry, CostRow } from './CostRow';
import type { TaxRateNode } from './taxRates';

interface Choice {
  label?: string;
  value?: string;
}

/** A customer as the list hands it over; one of a stored opportunity has a name and an id. */
export interface CustomerChoice extends Choice {
  contacts?: string;
  phone?: string;
  nature?: PartyNature;
  unifiedSocialCreditCode?: string;
}

/** One of the operator's companies. */
export interface SubjectChoice extends Choice {
  taxpayerQualificationType?: string;
}

/** A device among others: lists are replaced as a whole, so each line has a key of its own. */
export interface DeviceLine extends DeviceDemand {
  key: number;
}

/**
 * What the form of an opportunity holds. Terms of payment and valuation stand beside the rest, each under its key.
 * `startingValues` fills it in, `opportunityRequest` says what of it is sent.
 */
export interface OpportunityValues extends SettlementInvoiceTerms, ValuationTerms {
  /** The record that was there before; what the form doesn't know of it goes back as it came. */
  record?: Partial<BusinessOpportunity>;

  customer?: CustomerChoice | null;
  customerNature?: PartyNature;
  needTransferEnterpriseOrder?: boolean | null;
  subject?: SubjectChoice | null;
  /** Who signs for the customer, as it is shown. */
  singer?: string;
  singerName?: string;
  singerPhone?: string;
  customerContacts?: string;
  customerContactsPhone?: string;
  project?: Choice | null;
  division?: Divisions | null;
  address?: string;
  constructionContentTypes?: string[];
  projectContent?: string;
  deliveryMethod?: string;

  devices?: DeviceLine[];
  costs?: CostRow[];
  /** What the customer will pay as things stand. */
  totalTentativeOrderPay?: number;

  // What the server keeps for all opportunities.
  taxRateTable?: TaxRateNode[];
  costCatalog?: CostCatalogEntry[];
}
