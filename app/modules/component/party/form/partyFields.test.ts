import { validateFormFields } from '@/form/validateFormFields';
import { bankFields } from './bankFields';
import { invoiceFields, invoiceValues } from './invoiceFields';
import { bankAccountField, registerFields, signerFields } from './partyFields';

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

test('fields that can no longer be edited never prevent saving, whatever their format', async () => {
  const bank = { address: 'place', account: 'account', branch: 'branch', head: 'head', number: 'number' };
  const fields = {
    ...signerFields({ title: '签署人', needed: '', editable: false }),
    ...registerFields,
    ...bankFields({ ...bank, accountTitle: '账号' }, { locked: true, address: true, account: true }),
  };
  await validateFormFields([], fields, {
    contractSignerPhone: '021-64000000',
    contractSignerIdNumber: 'H10293847',
    unifiedSocialCreditCode: '310104600123456',
    account: '6222 0210 0111',
    number: 'ICBKCNBJ',
  });
});
