import { act, fireEvent, screen } from '@testing-library/react-native';
import type { TenantOrder } from '@gateway/areas/orders/Order';
import { openScreen, advanceTime } from '@tests/openScreen';
import { press } from '@tests/press';
import { navigationRef } from '@/navigation/NavigationService';

const show = async (tab: string) => {
  fireEvent.press(screen.getByRole('tab', { name: tab }));
  await advanceTime(500);
};

test('an order that the customer signs meanwhile moves to 已签约, even if that tab was opened before', async () => {
  const { actOutside } = await openScreen('Order');
  await show('已签约');
  expect(screen.queryByText('DD350002')).toBeNull();
  await show('待签约');
  expect(screen.getByText('DD350002')).toBeOnTheScreen();
  actOutside('线上签署订单', '350002');
  await show('已签约');
  expect(screen.getByText('DD350002')).toBeOnTheScreen();
});

test('a merchant BD finds the orders of all merchants, and those of one merchant on the merchant’s page', async () => {
  const { model, successfulRequests } = await openScreen('Order', undefined, '13800000002');
  const [{ id, merchantId, opportunityId }] = model.tenantOrders.all as [TenantOrder];
  expect(screen.getByText(`DD${id}`)).toBeOnTheScreen();
  act(() => $navigate('MerchantDetails', { id: merchantId }));
  await advanceTime(500);
  await show('订单');
  expect(successfulRequests).toContain('order.tenantOrder');
  const { projectName } = model.projects.get(model.opportunities.get(opportunityId).projectId);
  await press(new RegExp(projectName));
  expect(navigationRef.getRootState()?.routes.at(-1)).toMatchObject({
    name: 'OrderDetails',
    params: { id, orderType: 'tenant' },
  });
});
