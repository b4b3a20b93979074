import type { AnyCall } from '@/api/Calls';
import type { PromptResult } from '@/api/fetchFactory';
import type { StoredPictures } from '@/form/attachments/FileAttachment';
import type { FormValues } from '@/form/fields';
import type { PagesOfForm } from '@/kit/screen/FormScreen';

type AddContract = (form: ContractRequest) => string | PromptResult;
type UpdateContract = (form: ContractRequest & { id: string }) => void;

declare module '@/api/Calls' {
  interface Calls {
    'contract.createCustomerContract': AddContract;
    'contract.updateCustomerContract': UpdateContract;
    'contract.customerContractAdd': AddContract;
    'contract.customerContractUpdate': UpdateContract;
    'contract.tenantContractAdd': AddContract;
    'contract.tenantContractUpdate': UpdateContract;
  }
}

/** The request that saves a contract. One of its two parties is our company. */
export interface ContractRequest {
  partyAId: string;
  partyBId: string;
  /** How an enterprise has verified itself, such as AUTHORIZATION_LETTER. */
  authType?: string;
  authorizationLetter?: StoredPictures;
}

/** How a form creates or changes contracts of one kind. The user only chooses our company. */
export interface ContractFormSide {
  /** The kind of contract, as shown in the title. */
  name: string;
  pages: (nature?: string) => PagesOfForm<object>;
  /** The field with our company. */
  subject: 'partyA' | 'partyB';
  /** Loads the other party's data for a new contract. */
  loadParty: (id: string) => Promise<FormValues>;
  loadContract: (id: string) => Promise<FormValues>;
  /** Says what is missing in the other party's record, if anything. The contract can't be saved then. */
  missingData?: (values: FormValues, nature?: string) => string | false;

  /** Builds the request, without the contract's id. */
  request: (values: FormValues, isNew: boolean) => ContractRequest;
  add: (form: ContractRequest) => Promise<string | PromptResult>;
  update: (form: ContractRequest & { id: string }) => Promise<PromptResult | undefined>;
  /** Loads the id of the other party's enterprise; undefined for a person. */
  loadEnterpriseId: (request: ContractRequest) => Promise<string | undefined>;

  /** The endpoint that lists these contracts. */
  list: AnyCall;
  details: 'ContractDetails' | 'CustomerContractDetails';
}
