import { act, fireEvent, screen } from '@testing-library/react-native';
import { openScreen, openScreenNames, advanceTime } from '@tests/openScreen';
import { fill, press } from '@tests/press';
import { recordRequests } from '@tests/recordRequests';

const MERCHANT_BD = '13800000002';

test('choosing another category drops the former one’s parameter filters and reloads the list', async () => {
  const gateway = await openScreen('DeviceList', undefined, MERCHANT_BD);
  // Filter panels open below the bar, so the bar needs a layout.
  const layout = { x: 0, y: 0, width: 375, height: 44 };
  fireEvent(screen.getByText('筛选'), 'layout', { nativeEvent: { layout } });
  await press('设备品类', '挖掘机', '确定', '筛选');
  fireEvent.changeText(screen.getByLabelText('整机重量最小值'), '1000');
  // On phones, pressing the button doesn't blur the input.
  const most = screen.getByLabelText('整机重量最大值');
  fireEvent(most, 'focus');
  fireEvent.changeText(most, '9');
  const sent = recordRequests();
  await press('确定');
  expect(sent.query).toMatchObject({ params: [{ startVal: '1000', endVal: '1000' }] });
  expect(screen.getByText('暂无数据')).toBeOnTheScreen();

  await press('挖掘机', '起重机', '确定');
  const cranes = gateway.model.deviceModels.all.filter(({ categoryId }) => categoryId.startsWith('302'));
  expect(screen.getAllByText('汽车起重机')).toHaveLength(cranes.length);
});

test('stock that was entered is kept when a warehouse is added meanwhile', async () => {
  const gateway = await openScreen('NewDeviceModel', { tenantId: '200001' }, MERCHANT_BD);
  fireEvent.press(screen.getByLabelText('增加总台量'));
  await advanceTime();
  act(() => $navigate('NewWarehouse', { tenantId: '200001' }));
  await advanceTime(500);
  const { addr, regions } = gateway.model.warehouses.all[0]!;
  const { id } = gateway.model.warehouses.add({ merchantId: '200001', name: '新仓库', addr, regions });
  act(() => void $goBack());
  await advanceTime(500);

  await press('请选择设备品类', '高空作业平台', '剪叉式平台');
  for (const name of ['最大工作高度', '出厂年份']) fireEvent.changeText(screen.getByLabelText(name), '12');
  await press('保存');
  expect(openScreenNames()).toEqual(['Start', 'DeviceDetails']);
  const [saved] = gateway.model.deviceModels.all;
  expect(saved).toMatchObject({ leaseMode: 'DRY_LEASE', prices: [{ leaseMode: 'DRY_LEASE' }] });
  expect(saved!.counts).toEqual([
    { storageId: id, totalCount: 1, deviceCount: 1 },
    { storageId: '210001', totalCount: 2, deviceCount: 1 },
  ]);
});

test('if parameters fail to load, a first save stops, a second goes without them, and re-choosing retries', async () => {
  const { loseResponse, model } = await openScreen(
    'NewDeviceModel',
    { id: '530001', tenantId: '200001' },
    MERCHANT_BD,
  );
  const stored = () => model.deviceModels.get('530001');
  loseResponse('devices.deviceModel');
  await press('小型挖掘机', '中型挖掘机');
  await press('干租、湿租均可', '仅干租');
  loseResponse('devices.deviceModel');
  await press('保存');
  expect(openScreenNames()).toEqual(['Start', 'NewDeviceModel']);
  loseResponse('devices.deviceModel');
  await press('保存');
  expect(stored().params).toEqual([]);

  act(() => $navigate('NewDeviceModel', { id: '530001', tenantId: '200001' }));
  await advanceTime(500);
  await press('中型挖掘机', '中型挖掘机');
  for (const name of ['整机重量', '斗容量', '出厂年份'])
    fireEvent.changeText(screen.getByLabelText(name), '12');
  await press('保存');
  expect(stored()).toMatchObject({ leaseMode: 'DRY_LEASE', params: Array(3).fill({ paramVal: '12' }) });
});

test('deselecting a warehouse while its stock is being typed resets the stock to 0', async () => {
  await openScreen('NewDeviceModel', { tenantId: '200001' }, MERCHANT_BD);
  const total = () => screen.getByLabelText('总台量');
  fireEvent(total(), 'focus');
  fireEvent.changeText(total(), '5');
  fireEvent.press(screen.getByLabelText('取消选择'));
  await press('保存');
  expect(total()).toHaveDisplayValue('0');
});

test('adding a machine raises the stock, deleting one lowers it', async () => {
  const gateway = await openScreen('DeviceDetails', { id: '530001' }, MERCHANT_BD);
  const stock = () => gateway.model.deviceModels.get('530001').counts[0]!.totalCount;
  const before = stock();
  act(() => $navigate('NewDeviceDetail', { deviceId: '530001', tenantId: '200001' }));
  await advanceTime(500);
  fill('填写设备唯一编号', 'A 1');
  await press('保存');
  expect(screen.getAllByText(/不支持中文/)[0]).toBeOnTheScreen();
  fill('填写设备唯一编号', 'A-1');
  await press('选择品牌', '三一', '请选择停放仓库', '徐汇区1号仓库', '保存');
  expect(stock()).toBe(before + 1);
  expect(screen.getByText(`共 ${before + 1} 台，其中 3 台闲置待租`)).toBeOnTheScreen();

  await press('设备明细');
  fireEvent.press(screen.getAllByText('删除')[0]!);
  await advanceTime(1000);
  await press('确定');
  expect(screen.queryByText('A-1')).toBeNull();
  expect(stock()).toBe(before);
});

test('below a model’s machines, 删除 says that it deletes them all', async () => {
  await openScreen('DeviceDetails', { id: '530001' }, MERCHANT_BD);
  await press('设备明细', '删除');
  expect(screen.getByText(/整个型号.*所有设备/)).toBeOnTheScreen();
});

test('a model can’t be deleted while one of its machines is rented out; once deleted, it leaves the list', async () => {
  const { model } = await openScreen('DeviceList', undefined, MERCHANT_BD);
  const { id, deviceId } = model.deviceItems.all[0]!;
  act(() => $navigate('DeviceDetails', { id: deviceId }));
  await advanceTime(500);
  for (const [state, left] of [
    ['RENT', ['Start', 'DeviceList', 'DeviceDetails']],
    ['NO_RENT', ['Start', 'DeviceList']],
  ] as const) {
    model.deviceItems.change(id, { state });
    await press('删除', '确定');
    expect(openScreenNames()).toEqual(left);
  }
  expect(screen.getAllByText('总台量')).toHaveLength(model.deviceModels.all.length);
});
