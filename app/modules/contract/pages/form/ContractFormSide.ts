import type { AnyCall } from '@/api/Calls';
import type { PromptResult } from '@/api/fetchFactory';
import type { StoredPictures } from '@/form/attachments/FileAttachment';
import type { FormValues } from '@/form/fields';
import type { PagesOfForm } from '@/kit/screen/FormScreen';

type Written = (form: WrittenContract) => string | PromptResult;
type Rewritten = (form: WrittenContract & { id: string }) => void;

declare module '@/api/Calls' {
  interface Calls {
    'contract.createCustomerContract': Written;
    'contract.updateCustomerContract': Rewritten;
    'contract.customerContractAdd': Written;
    'contract.customerContractUpdate': Rewritten;
    'contract.tenantContractAdd': Written;
    'contract.tenantContractUpdate': Rewritten;
  }
}

/** Who makes the contract. One of the two is the operator's company. */
export interface WrittenContract {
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
  ofParty: (id: string) => Promise<FormValues>;
  ofContract: (id: string) => Promise<FormValues>;
  /** What the other party's record lacks, if anything. Until then it can't be saved. */
  lack?: (values: FormValues, nature?: string) => string | false;

  /** What is sent besides the contract's id. */
  request: (values: FormValues, isNew: boolean) => WrittenContract;
  add: (form: WrittenContract) => Promise<string | PromptResult>;
  update: (form: WrittenContract & { id: string }) => Promise<PromptResult | undefined>;
  /** The other party's enterprise, if they are one. */
  enterpriseOf: (request: WrittenContract) => Promise<string | undefined>;

  /** The endpoint that lists these contracts. */
  list: AnyCall;
  details: 'ContractDetails' | 'CustomerContractDetails';
}
