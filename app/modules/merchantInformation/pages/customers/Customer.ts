import type { Page, PageQuery } from '@/api/Calls';
import type { InvoiceBank } from '@/modules/component/party/InvoiceBank';
import type { PartyRecord } from '@/modules/component/party/PartyRecord';
import type { InvoiceInfo } from '@/modules/component/party/partyProfile';
import type { ReasonedTag } from '@/modules/component/party/reasonedTags';
import type { StaffMember } from '@/modules/component/staff/pickTransfer';
import type { CustomerRow } from './customerRecord';

declare module '@/api/Calls' {
  interface Calls {
    'customer.addAssociateCustomer': (form: MerchantAsCustomer) => string;
    'customer.details': (query: { id: string }) => CustomerSummary;
    'customer.detailsNew': (query: { id: string }) => Customer;
    'customer.listNew': (query: CustomerQuery) => Page<CustomerRow>;
  }
}

/** What the list of customers can be narrowed down by. */
interface CustomerQuery extends PageQuery {
  provinceCode?: string;
  cityCode?: string;
  districtCode?: string;
  regionId?: string;
  salesBdId?: string;
  unionSearch?: string;
}

/** A merchant who rents machines too. */
interface MerchantAsCustomer {
  tenantId: string;
  salesBdId: string;
  salesBdName?: string;
  contacts?: string;
  phone?: string;
  enterpriseType?: string;
  constructionDomain?: string;
  businessCoverage?: string;
}

/** What a form that is about a customer begins with. */
interface CustomerSummary {
  id: string;
  name?: string;
  contacts?: string;
  phone?: string;
  customerNature?: string;
  enterpriseId?: string;
}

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
