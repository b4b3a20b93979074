import { type BankKeys, bankFields } from '@/modules/component/party/form/bankFields';
import { invoiceFields } from '@/modules/component/party/form/invoiceFields';
import { registerFields } from '@/modules/component/party/form/partyFields';
import type { PagesOfForm } from '@/kit/screen/FormScreen';
import type { Customer } from '../Customer';
import { baseFields, type BaseValues, NEEDED_TO_SIGN } from './baseFields';
import { businessFields } from './businessFields';

export const customerBank = {
  address: 'invoiceBankAddress',
  account: 'invoiceBankAccount',
  branch: 'invoiceBankName',
  head: 'invoiceHeadBankName',
  number: 'invoiceBankNum',
  accountTitle: '企业对公账号',
  needed: NEEDED_TO_SIGN,
  isBranchReported: true,
} as const satisfies BankKeys;

/** The pages of a customer's form. Persons have neither a registry entry nor an account for contracts. */
export function customerPages(personal: boolean, isEditing: boolean) {
  const base = {
    title: '基本信息',
    fields: (values: BaseValues, record: Partial<Customer>) =>
      baseFields({ personal, isEditing, record }, values),
  };
  const invoice = { title: '开票信息', fields: invoiceFields(personal) };
  const business = { title: '业务信息', fields: businessFields(personal) };
  if (personal) return [base, invoice, business] satisfies PagesOfForm<Customer>;
  return [
    base,
    {
      title: '收款信息',
      // Contracts name the account, so the first contract locks it.
      fields: (values, { hasContract }) =>
        bankFields(customerBank, {
          locked: !!hasContract,
          address: !!values[customerBank.address],
          account: !!values[customerBank.account],
        }),
    },
    invoice,
    { title: '企业信息', fields: registerFields },
    business,
  ] satisfies PagesOfForm<Customer>;
}
