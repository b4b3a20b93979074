import type { InvoiceBank } from '@/modules/component/party/InvoiceBank';
import type { PartyRecord } from '@/modules/component/party/PartyRecord';
import type { InvoiceInfo } from '@/modules/component/party/partyProfile';
import type { ReasonedTag } from '@/modules/component/party/reasonedTags';
import type { StaffMember } from '@/modules/component/staff/pickTransfer';
import type { CustomerRow } from './customerRecord';

/** Everything the server knows of one customer. */
export interface Customer extends CustomerRow, PartyRecord, InvoiceBank {
  signerAccount?: string;
  salesBdName?: string;
  salesBdPhone?: string;
  cooperateBds?: StaffMember[];
  hasContract?: boolean;
  /** Who they are is settled; told by the verification and the contracts where the server does not say. */
  customerVerified?: boolean;
  enterpriseTags?: ReasonedTag[];

  customerSourceId?: string;
  customerSourceSubId?: string;
  customerSourceSubDesc?: string;
  enterpriseType?: string;
  enterpriseTypeDesc?: string;
  customerLevel?: string;
  customerLevelDesc?: string;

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
