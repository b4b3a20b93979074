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

/** Who makes the contract. One of the two is the operator's company. */
export interface ContractRequest {
  partyAId: string;
  partyBId: string;
  /** How an enterprise proves who it is. */
  authType?: string;
  authorizationLetter?: StoredPictures;
}

/** How the contracts of one side are written. Everything but the operator's company is known already. */
export interface ContractFormSide {
  /** What it is, for the title. */
  name: string;
  pages: (nature?: string) => PagesOfForm<object>;
  /** The field with the operator's company. */
  subject: 'partyA' | 'partyB';
  /** What the form shows of the other party, for a new contract. */
  loadParty: (id: string) => Promise<FormValues>;
  loadContract: (id: string) => Promise<FormValues>;
  /** What the other party's record lacks, if anything. Until then it can't be saved. */
  missingData?: (values: FormValues, nature?: string) => string | false;

  /** What is sent besides the contract's id. */
  request: (values: FormValues, isNew: boolean) => ContractRequest;
  add: (form: ContractRequest) => Promise<string | PromptResult>;
  update: (form: ContractRequest & { id: string }) => Promise<PromptResult | undefined>;
  /** The other party's enterprise, if they are one. */
  loadEnterpriseId: (request: ContractRequest) => Promise<string | undefined>;

  /** The endpoint that lists these contracts. */
  list: AnyCall;
  details: 'ContractDetails' | 'CustomerContractDetails';
}
