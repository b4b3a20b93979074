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

/** A customer as chosen from the list. The customer of a stored opportunity only has `label` and `value`. */
export interface CustomerChoice extends Choice {
  contacts?: string;
  phone?: string;
  nature?: PartyNature;
  unifiedSocialCreditCode?: string;
}

/** One of our companies. */
export interface SubjectChoice extends Choice {
  taxpayerQualificationType?: string;
}

/** A device in the form's list. Each change replaces the list, so `key` identifies the device among the others. */
export interface DeviceLine extends DeviceDemand {
  key: number;
}

/**
 * The values of the opportunity form. The terms of payment and valuation are on the same level as the other fields.
 * `startingValues` fills the form, `opportunityRequest` builds the request from it.
 */
export interface OpportunityValues extends SettlementInvoiceTerms, ValuationTerms {
  /** The stored record. What the form has no field for is sent back unchanged. */
  record?: Partial<BusinessOpportunity>;

  customer?: CustomerChoice | null;
  customerNature?: PartyNature;
  needTransferEnterpriseOrder?: boolean | null;
  subject?: SubjectChoice | null;
  /** The text for the customer's signer: name and phone number. */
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
  /** The expected total that the customer will pay, in yuan. */
  totalTentativeOrderPay?: number;

  // The server's catalogs, which are the same for all opportunities.
  taxRateTable?: TaxRateNode[];
  costCatalog?: CostCatalogEntry[];
}
