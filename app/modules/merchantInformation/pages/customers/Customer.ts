import type { PagedResult, PagedQuery } from '@/api/Calls';
import type { InvoiceBank } from '@/modules/component/party/InvoiceBank';
import type { PartyNature } from '@/modules/component/party/partyCodes';
import type { InvoiceInfo } from '@/modules/component/party/partyProfile';
import type { PartyForm, PartyRecord } from '@/modules/component/party/PartyRecord';
import type { EnterpriseTag } from '@/modules/component/party/reasonedTags';
import type { StaffMember } from '@/modules/component/staff/pickNewBd';
import type { CustomerRow } from './customerRecord';

declare module '@/api/Calls' {
  interface Calls {
    'customer.addCustomerNew': (form: CustomerForm) => string;
    'customer.updateCustomerNew': (form: CustomerForm & { id: string }) => void;
    'customer.addAssociateCustomer': (form: MerchantAsCustomer) => string;
    'customer.details': (query: { id: string }) => CustomerSummary | undefined;
    /** The response doesn't include the customer's id. */
    'customer.detailsNew': (query: { id: string }) => Omit<Customer, 'id'>;
    'customer.listNew': (query: CustomerQuery) => PagedResult<CustomerRow>;
    'customer.getCustomerSourceTree': () => CustomerSource[];
    /** Starts the customer's verification. `fileId` is the letter that authorizes the signer, if there is one. */
    'customer.submitVerify': (form: { customerId: string; fileId?: string | null }) => void;
    'customer.transfer': (form: CustomerReassignment) => void;
    'customer.addCooperate': (form: { customerId: string; bdIds: string[]; bdType: 2; type: 1 }) => void;
    'customer.checkCustomerAuth': (query: { customerId: string }) => boolean;
  }
}

/** The filters of the customer list. */
interface CustomerQuery extends PagedQuery {
  provinceCode?: string;
  cityCode?: string;
  districtCode?: string;
  regionId?: string;
  salesBdId?: string;
  unionSearch?: string;
}

/** The request that registers a merchant as a customer, for merchants who also rent machines. */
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

/** What a customer's record and the request that saves it have in common, except for what all parties have. */
interface CustomerBase extends InvoiceBank {
  salesBdName?: string;
  salesBdPhone?: string;
  customerLevel?: string;
  enterpriseType?: string;
  businessDomains?: string[];
  constructionTypes?: string[];
  deviceTypes?: string[];
  businessCoverage?: string;
  paymentMethod?: string;
  hasMaster?: boolean;
}

/** The request that saves a customer. */
export interface CustomerForm extends PartyForm, CustomerBase {
  nature: PartyNature;
  salesBdId: string;
  customerSourceId: string;
  customerSourceSubId: string;
}

/** How a customer was found: a tree of two levels, such as 自主开发 with 陌生拜访 below it. */
interface CustomerSource {
  id: string;
  sourceName: string;
  children?: CustomerSource[];
}

interface CustomerReassignment {
  ids: string[];
  salesBdId: string;
  salesBdName?: string;
  /** Reassigns the customers' clues, opportunities and orders as well. */
  transferData?: boolean;
}

/** Prefills forms about a customer: clues, opportunities and contracts. */
interface CustomerSummary {
  id: string;
  name?: string;
  contacts?: string;
  phone?: string;
  customerNature?: PartyNature;
  /** Some responses have this field instead of `customerNature`. */
  nature?: PartyNature;
  enterpriseId?: string;
}

/** Everything the server knows of one customer. */
export interface Customer extends CustomerRow, PartyRecord, CustomerBase {
  /** The contact person: the signer, unless somebody else was named. */
  contacts?: string;
  phone?: string;
  /** Only personal customers have one. */
  idCardNum?: string;
  /** Street and number. */
  address?: string;
  signerAccount?: string;
  cooperateBds?: StaffMember[];
  hasContract?: boolean;
  /** Whether the customer's identity is settled. If missing, verification and contracts decide. */
  customerVerified?: boolean;
  enterpriseTags?: EnterpriseTag[];

  customerSourceId?: string;
  customerSourceSubId?: string;
  customerSourceSubDesc?: string;
  customerInvoiceInfoVO?: InvoiceInfo | null;

  enterpriseTypeDesc?: string;
  customerLevelDesc?: string;
  businessDomainLabels?: string[];
  constructionTypeLabels?: string[];
  deviceTypeLabels?: string[];
  businessCoverageDesc?: string;
  paymentMethodDesc?: string;
}
