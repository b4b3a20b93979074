import { openScreen, openScreens, pass } from '@tests/openScreen';
import { makeCustomerContract } from './makeCustomerContract';

test.each([
  [false, 'NewCustomer'],
  [true, 'CustomerContractForm'],
])('with a customer of whom all is known: %j, a contract begins at %s', async (isKnown, name) => {
  const { model } = await openScreen('BusinessList');
  const { id } = model.customers.all.find(
    ({ salesBdId, profile }) =>
      salesBdId === '1001' && profile.nature === 'PERSONAL' && !!profile.idCardFront === isKnown,
  )!;
  void makeCustomerContract(id);
  await pass(1000);
  expect(openScreens()).toEqual(['Start', 'BusinessList', name]);
});
