import { screen } from '@testing-library/react-native';
import { openScreen, openScreens, pass } from '@tests/openScreen';
import { startEntry } from './startEntry';

test('a person’s machines may come as soon as the server names nothing that is due', async () => {
  const { model } = await openScreen('Order');
  const { id, opportunityId } = model.customerOrders.all.find(
    ({ status, customerId }) =>
      status === 'COMPLETED_SIGN' && model.customers.get(customerId).profile.nature === 'PERSONAL',
  )!;
  const begin = async (prePayment: number) => {
    const settlementInvoiceTerms = { settlementPaymentType: 'REPAY_ON_TIME', prePayment };
    const terms = { settlementInvoiceTerms, needTransferEnterpriseOrder: false };
    model.opportunities.change(opportunityId, terms);
    void startEntry({ id });
    await pass(1000);
  };
  await begin(99999);
  expect(screen.getByText('个人客户还需预付99999元，才可发起进场。')).toBeOnTheScreen();
  await begin(0);
  expect(openScreens()).toEqual(['Start', 'Order', 'NewApply']);
});

test('a company hears on the spot that its order has to be signed first', async () => {
  const { model } = await openScreen('Order');
  const { id } = model.customerOrders.all.find(
    ({ status, customerId }) =>
      status === 'WAIT_SIGN' && model.customers.get(customerId).profile.nature === 'ENTERPRISE',
  )!;
  void startEntry({ id });
  await pass(1000);
  expect(screen.getByText('订单尚未签约，不能发起进场')).toBeOnTheScreen();
  expect(openScreens()).toEqual(['Start', 'Order']);
});
