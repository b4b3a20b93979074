import type { PagedResult, PagedQuery } from '@/api/Calls';
import type { InvoiceBank } from '@/modules/component/party/InvoiceBank';
import type { PartyNature } from '@/modules/component/party/partyCodes';
import type { InvoiceInfo } from '@/modules/component/party/partyProfile';
import type { PartyForm, PartyRecord } from '@/modules/component/party/PartyRecord';
import type { EnterpriseTag } from '@/modules/component/party/reasonedTags';
import type { StaffMember } from '@/modules/component/staff/pickTransfer';
import type { CustomerRow } from './customerRecord';

declare module '@/api/Calls' {
  interface Calls {
    'customer.addCustomerNew': (form: CustomerForm) => string;
    'customer.updateCustomerNew': (form: CustomerForm & { id: string }) => void;
    'customer.addAssociateCustomer': (form: MerchantAsCustomer) => string;
    'customer.details': (query: { id: string }) => CustomerSummary | undefined;
    /** Whoever is asked for by their id comes without it. */
    'customer.detailsNew': (query: { id: string }) => Omit<Customer, 'id'>;
    'customer.listNew': (query: CustomerQuery) => PagedResult<CustomerRow>;
    'customer.getCustomerSourceTree': () => CustomerSource[];
    /** Starts the verification of the customer, with the letter that authorizes the signer, if there is one. */
    'customer.submitVerify': (form: { customerId: string; fileId?: string | null }) => void;
    'customer.transfer': (form: CustomerTransfer) => void;
    'customer.addCooperate': (form: { customerId: string; bdIds: string[]; bdType: 2; type: 1 }) => void;
    'customer.checkCustomerAuth': (query: { customerId: string }) => boolean;
  }
}

/** What the list of customers can be narrowed down by. */
interface CustomerQuery extends PagedQuery {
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

/** What is sent to save a customer. */
export interface CustomerForm extends PartyForm, InvoiceBank {
  nature: PartyNature;
  salesBdId: string;
  salesBdName?: string;
  salesBdPhone?: string;
  customerSourceId: string;
  customerSourceSubId: string;
  customerLevel?: string;
  enterpriseType?: string;
  businessDomains?: string[];
  constructionTypes?: string[];
  deviceTypes?: string[];
  businessCoverage?: string;
  paymentMethod?: string;
  hasMaster?: boolean;
}

/** How customers were found, in two steps. */
interface CustomerSource {
  id: string;
  sourceName: string;
  children?: CustomerSource[];
}

interface CustomerTransfer {
  ids: string[];
  salesBdId: string;
  salesBdName?: string;
  /** Hands over the customers' clues, opportunities and orders as well. */
  transferData?: boolean;
}

/** What a form that is about a customer begins with. */
interface CustomerSummary {
  id: string;
  name?: string;
  contacts?: string;
  phone?: string;
  customerNature?: PartyNature;
  /** Told in place of it at times. */
  nature?: PartyNature;
  enterpriseId?: string;
}

/** Everything the server knows of one customer. */
export interface Customer extends CustomerRow, PartyRecord, InvoiceBank {
  /** Whom to talk to; the signer unless somebody else was named. */
  contacts?: string;
  phone?: string;
  /** Of a person. */
  idCardNum?: string;
  /** Street and number. */
  address?: string;
  signerAccount?: string;
  salesBdName?: string;
  salesBdPhone?: string;
  cooperateBds?: StaffMember[];
  hasContract?: boolean;
  /** Who they are is settled; told by the verification and the contracts where the server does not say. */
  customerVerified?: boolean;
  enterpriseTags?: EnterpriseTag[];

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
