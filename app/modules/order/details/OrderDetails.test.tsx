import { fireEvent, screen } from '@testing-library/react-native';
import { openScreen, pass } from '@tests/openScreen';

test('an order without machines on its site tells all the same which devices were agreed', async () => {
  const { model } = await openScreen('OrderDetails', { id: '350002', orderType: 'customer' });
  fireEvent.press(screen.getByRole('tab', { name: '设备信息' }));
  await pass(500);
  const { devices } = model.opportunities.get(model.customerOrders.get('350002').opportunityId);
  expect(devices).not.toHaveLength(0);
  for (const { deviceName = '' } of devices) expect(screen.getByText(deviceName)).toBeOnTheScreen();
});
