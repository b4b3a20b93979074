import { act, fireEvent, screen } from '@testing-library/react-native';
import { openScreen, advanceTime } from '@tests/openScreen';

test('only the selected machine operators are added to a machine', async () => {
  const { model } = await openScreen('FulfillmentSelectOperater');
  const device = model.serviceDevices.all.find(({ operators }) => operators.length)!;
  const { merchantId: tenantId } = model.subletOrders.get(device.subletId);
  device.operators = [];
  const [known] = model.operators.all.filter(({ tenantIds }) => tenantIds.includes(tenantId));
  model.operators.add({ ...known!, name: '贺小川', phone: '13900002222' });
  act(() => $replace('FulfillmentSelectOperater', { tenantId, serviceDeviceId: device.id }));
  await advanceTime(500);
  fireEvent.press(screen.getByText('贺小川 13900002222'));
  fireEvent.press(screen.getByRole('button', { name: '增加机手' }));
  await advanceTime(500);
  expect(device.operators.map(({ operatorName }) => operatorName)).toEqual(['贺小川']);

  model.operators.all = [];
  act(() => $navigate('FulfillmentSelectOperater', { tenantId, serviceDeviceId: device.id }));
  await advanceTime(500);
  expect(screen.getByText('暂无可操作该型号设备的机手，请联系商户添加~')).toBeOnTheScreen();
  expect(screen.queryByRole('button', { name: '增加机手' })).toBeNull();
});
