import { validateFormFields } from '@/form/validateFormFields';
import { invoiceFields, invoiceValues } from './invoiceFields';
import { bankAccountField } from './partyFields';

test.each([
  ['1e123456', '对公银行账号只能输入数字！'],
  ['6222 0210', '对公银行账号只能输入数字！'],
  ['1234567', '对公银行账号最少输入8位'],
])('a bank account of %s is refused', async (account, message) => {
  const check = validateFormFields([], { account: bankAccountField('账号') }, { account });
  await expect(check).rejects.toThrow(message);
  const ofInvoice = validateFormFields([], invoiceFields(true), invoiceValues({ bankAccount: account }));
  await expect(ofInvoice).rejects.toThrow(message);
});
