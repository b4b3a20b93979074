import type { BankKeys } from '@/modules/component/party/form/bankFields';
import { BankPage } from '@/modules/component/party/form/BankPage';
import { usePartyForm } from '@/modules/component/party/form/PartyForm';
import type { Customer } from '../Customer';

const keys: BankKeys = {
  address: 'invoiceBankAddress',
  account: 'invoiceBankAccount',
  branch: 'invoiceBankName',
  head: 'invoiceHeadBankName',
  number: 'invoiceBankNum',
  accountTitle: '企业对公账号',
};

/** The account that the customer's enterprise pays from. Contracts name it, so it is fixed with the first one. */
export const CollectionPage = () => (
  <BankPage keys={keys} locked={!!usePartyForm<Customer>().record.hasContract} />
);
