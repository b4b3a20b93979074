import type { RequestFunction } from '@/api/fetchFactory';
import type { FormValues } from '@/form/fields';
import type { PagesOfForm } from '@/modules/component/screen/FormScreen';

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
  request: (values: FormValues, isNew: boolean) => object;
  add: RequestFunction;
  update: RequestFunction;
  /** The other party's enterprise, if they are one. */
  enterpriseOf: (request: FormValues) => Promise<string | undefined>;

  /** The endpoint that lists these contracts. */
  list: RequestFunction;
  details: 'ContractDetails' | 'CustomerContractDetails';
}
