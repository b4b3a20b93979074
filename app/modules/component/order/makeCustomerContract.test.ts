import { screen } from '@testing-library/react-native';
import { openScreen, openScreenNames, advanceTime } from '@tests/openScreen';
import { makeCustomerContract } from './makeCustomerContract';

test.each([
  [false, 'NewCustomer'],
  [true, 'CustomerContractForm'],
])('with complete customer data (%j), making a contract opens %s', async (isKnown, name) => {
  const { model } = await openScreen('BusinessList');
  const { id } = model.customers.all.find(
    ({ salesBdId, profile }) =>
      salesBdId === '1001' && profile.nature === 'PERSONAL' && !!profile.idCardFront === isKnown,
  )!;
  void makeCustomerContract(id);
  await advanceTime(1000);
  expect(openScreenNames()).toEqual(['Start', 'BusinessList', name]);
});

test.each([
  ['收款信息', '收款信息', { invoiceBankNum: '' }, {}],
  ['基本信息', '身份证号码', {}, { idCardNumber: '' }],
  ['收款信息', '身份证号码、收款信息', { invoiceBankNum: '' }, { idCardNumber: '' }],
])(
  'the form of an enterprise opens on the page %s, and a message names what is missing: %s',
  async (page, missing, profile, signer) => {
    const { model } = await openScreen('BusinessList');
    const customer = model.customers.get('800031');
    Object.assign(customer.profile, profile);
    Object.assign(model.signers.get(customer.signerId), signer);
    void makeCustomerContract(customer.id);
    await advanceTime(1000);
    expect(screen.getByRole('tab', { name: page, selected: true })).toBeOnTheScreen();
    expect(screen.getByText(`请完善客户信息：${missing}`)).toBeOnTheScreen();
  },
);
