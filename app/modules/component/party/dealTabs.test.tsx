import { where } from '@gateway/lists';
import { screen } from '@testing-library/react-native';
import { openScreen } from '@tests/openScreen';
import { press } from '@tests/press';

/** How many records a tab lists. Cards of contracts have no link inside, so their dates are counted. */
async function listed(tab: string): Promise<number> {
  await press(tab);
  return screen.queryAllByRole('link').length || screen.queryAllByText(/^(创建|签约)时间：/).length;
}

test("a customer's tabs list only their own clues, opportunities, orders and contracts", async () => {
  const { model } = await openScreen('CustomerDetails', { id: '800049' });
  const own = { customerId: '800049' };
  expect(await listed('线索')).toBe(where(model.clues.all, own).length);
  expect(await listed('商机')).toBe(where(model.opportunities.all, own).length);
  expect(await listed('订单')).toBe(where(model.customerOrders.all, own).length);
  expect(await listed('合同')).toBe(where(model.customerContracts.all, own).length);
});

test("a merchant's tabs list only the opportunities that they supply, and their own orders and contracts", async () => {
  const { model } = await openScreen('MerchantDetails', { id: '200003' }, '13800000002');
  const own = { merchantId: '200003' };
  expect(await listed('商机')).toBe(where(model.subletOrders.all, own).length);
  expect(await listed('订单')).toBe(where(model.tenantOrders.all, own).length);
  expect(await listed('合同')).toBe(where(model.tenantContracts.all, own).length);
});

test('a delivery BD sees the opportunities of a merchant', async () => {
  const { model } = await openScreen('MerchantDetails', { id: '200003' }, '13800000003');
  expect(await listed('商机')).toBe(where(model.subletOrders.all, { merchantId: '200003' }).length);
});
