import { type BankKeys, bankFields } from '@/modules/component/party/form/bankFields';
import { invoiceFields } from '@/modules/component/party/form/invoiceFields';
import { bankAccountField, registerFields } from '@/modules/component/party/form/partyFields';
import type { PagesOfForm } from '@/kit/screen/FormScreen';
import type { Merchant } from '../Merchant';
import { isSignerSettled, type MerchantChoices, merchantFields } from './merchantFields';
import { supplyFields } from './supplyFields';

export const merchantBank = {
  address: 'bankAddress',
  account: 'toPublicBankAccount',
  branch: 'subbranchBank',
  head: 'headOfficeBank',
  number: 'bankNumber',
  accountTitle: '企业银行账号',
} as const satisfies BankKeys;

const personalBank = {
  bankAccount: bankAccountField('银行账号'),
  bankName: { title: '开户行', maxLength: 30 },
};

/** The pages of a merchant's form. */
export function merchantPages(personal: boolean, isEditing: boolean) {
  return [
    {
      title: '基本信息',
      fields: (values: MerchantChoices, record: Partial<Merchant>) =>
        merchantFields({ personal, isEditing, record }, values),
    },
    {
      title: '收款信息',
      fields: personal
        ? personalBank
        : (values, record) =>
            bankFields(merchantBank, {
              locked: isSignerSettled({ personal, isEditing, record }),
              // A stored account can be edited even if the place of its bank is missing.
              address: isEditing || !!values[merchantBank.address],
              account: !!values[merchantBank.account],
            }),
    },
    { title: '开票信息', fields: invoiceFields(personal) },
    { title: '业务信息', fields: supplyFields(personal) },
    ...(personal ? [] : [{ title: '企业信息', fields: registerFields }]),
  ] satisfies PagesOfForm<Merchant>;
}
