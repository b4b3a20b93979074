import { act, fireEvent, screen } from '@testing-library/react-native';
import { openScreen, pass } from '@tests/openScreen';
import { api } from '@/api/api';
import { navigationRef } from '@/navigation/NavigationService';
import { divisionsOf } from '@/services/places/divisions';

test('an order without machines on its site tells all the same which devices were agreed', async () => {
  const { model } = await openScreen('OrderDetails', { id: '350002', orderType: 'customer' });
  fireEvent.press(screen.getByRole('tab', { name: '设备信息' }));
  await pass(500);
  const { devices } = model.opportunities.get(model.customerOrders.get('350002').opportunityId);
  expect(devices).not.toHaveLength(0);
  for (const { deviceName = '' } of devices) expect(screen.getByText(deviceName)).toBeOnTheScreen();
});

test('at its head an order names the customer and the site, which it tells in its parts', async () => {
  const { model } = await openScreen('OrderDetails', { id: '350002', orderType: 'customer' });
  const { projectId } = model.opportunities.get(model.customerOrders.get('350002').opportunityId);
  const { districtName = '' } = divisionsOf(model.projects.get(projectId).projectAddr);
  expect(screen.getByText(new RegExp(`^施工地点：.+${districtName}$`))).toBeOnTheScreen();
  const { partyBName = '' } = (await api.order.customerOrderDetails({ id: '350002' })).basic ?? {};
  // Once more among the parties.
  expect(screen.getAllByText(partyBName)).toHaveLength(2);
});

test('machines of a merchant’s order rest under the customer’s', async () => {
  const { model } = await openScreen('OrderDetails');
  const { id, opportunityId } = model.tenantOrders.all.find(({ status }) => status === 'COMPLETED_SIGN')!;
  act(() => $navigate('OrderDetails', { id, orderType: 'tenant' }));
  await pass(500);
  fireEvent.press(screen.getByRole('button', { name: '更多操作' }));
  await pass(1000);
  fireEvent.press(screen.getByRole('menuitem', { name: '设备报停' }));
  await pass(1000);
  const { id: customerOrderId } = model.customerOrders.all.find(
    order => order.opportunityId === opportunityId,
  )!;
  expect(navigationRef.getCurrentRoute()).toMatchObject({
    name: 'ApplySuspensionType',
    params: { customerOrderId },
  });
});

test('a press asks once how the approval stands', async () => {
  const { model, granted } = await openScreen('OrderDetails');
  const { id } = model.customerOrders.all.find(({ status }) => status === 'APPROVE_IN')!;
  act(() => $navigate('OrderDetails', { id, orderType: 'customer' }));
  await pass(500);
  fireEvent.press(screen.getByRole('button', { name: '更多操作' }));
  await pass(1000);
  fireEvent.press(screen.getByRole('menuitem', { name: '审批进度' }));
  await pass(1000);
  expect(screen.getByText(/^审批人/)).toBeOnTheScreen();
  expect(granted.filter(name => name === 'order.enterApprovalResultList')).toHaveLength(1);
});

test('a customer who has signed meanwhile needs no notice, and the order says so', async () => {
  const { model } = await openScreen('OrderDetails', { id: '350002', orderType: 'customer' });
  expect(screen.getByText('待签约(线上)')).toBeOnTheScreen();
  fireEvent.press(screen.getByRole('button', { name: '更多操作' }));
  await pass(1000);
  fireEvent.press(screen.getByRole('menuitem', { name: '通知客户签约' }));
  await pass(1000);
  model.customerOrders.change('350002', { status: 'COMPLETED_SIGN' });
  fireEvent.press(screen.getByRole('button', { name: '通知客户签约' }));
  await pass(1000);
  expect(screen.getByText('已签约(线上)')).toBeOnTheScreen();
});

test('an order shows what has become of it once the dialog of signing methods is closed', async () => {
  const { model } = await openScreen('OrderDetails', { id: '350002', orderType: 'customer' });
  fireEvent.press(screen.getByRole('button', { name: '更多操作' }));
  await pass(1000);
  fireEvent.press(screen.getByRole('menuitem', { name: '切换签约方式' }));
  await pass(1000);
  model.customerOrders.change('350002', { status: 'COMPLETED_SIGN' });
  fireEvent.press(screen.getByRole('button', { name: '关闭' }));
  await pass(1000);
  expect(screen.getByText('已签约(线上)')).toBeOnTheScreen();
});
