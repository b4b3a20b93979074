import { act, screen } from '@testing-library/react-native';
import type { BoundDevice } from '@/modules/component/device/deviceLabel';
import { navigationRef } from '@/navigation/NavigationService';
import { events } from '@/services/events';
import { openScreen, openScreenNames, advanceTime } from '@tests/openScreen';
import { pickFiles } from '@tests/pickFiles';
import { fill, press } from '@tests/press';
import { recordRequests } from '@tests/recordRequests';

const MERCHANT_BD = '13800000002';
const entry = { qrcode: { id: '520003', qrcodeNo: '10000003' }, location: { lat: 31.2, lng: 121.4 } };

/** Chooses a category, as our web page does, and adds all photos. */
const enterExcavator = async () => {
  act(() => events.emit('H5_INSTANCE_CATEGORY_SELECT', { deviceName: '小型挖掘机', deviceBaseId: '3011' }));
  URL.createObjectURL = () => 'blob:photo';
  for (const side of ['正面', '背面', '两侧-1', '两侧-2', '铭牌']) {
    const photo = new File(['1'], `${side}.png`, { type: 'image/png' });
    await pickFiles(screen.getByRole('button', { name: `添加${side}照片` }), '从相册选择', [photo]);
  }
};

test('switching to a number plate keeps the chosen number, unless it is 其他', async () => {
  await openScreen('DeviceInfoEntry', { ...entry, merchantId: '200001' }, MERCHANT_BD);
  expect(screen.getByPlaceholderText('请输入自编号，必填')).toBeOnTheScreen();
  await press('车牌号');
  expect(screen.getByPlaceholderText('请输入编号')).toHaveDisplayValue('');
  expect(screen.getByPlaceholderText('请输入自编号，选填')).toBeOnTheScreen();

  await press('设备唯一编号', '其他', 'SN0010003');
  expect(screen.getByPlaceholderText('请输入自编号，选填')).toBeOnTheScreen();
  await press('车牌号');
  expect(screen.getByPlaceholderText('请输入编号')).toHaveDisplayValue('SN0010003');
  await press('设备唯一编号');
  expect(screen.getByText('其他')).toBeOnTheScreen();
});

test('if a merchant has no warehouse, the user can add one, which is then preselected', async () => {
  const gateway = await openScreen('DeviceInfoEntry', { ...entry, merchantId: '200002' }, MERCHANT_BD);
  await press('请选择停放仓库');
  expect(screen.getByText('您还未添加仓库，请先添加一个仓库')).toBeOnTheScreen();
  await press('确定');
  expect(openScreenNames()).toEqual(['Start', 'DeviceInfoEntry', 'MobileWebView']);

  const { addr, regions } = gateway.model.warehouses.all[0]!;
  gateway.model.warehouses.add({ merchantId: '200002', name: '新仓库', addr, regions });
  act(() => void $goBack());
  await advanceTime(1000);
  expect(screen.getByText('新仓库')).toBeOnTheScreen();
});

test('a machine’s existing label is only replaced after the user has confirmed', async () => {
  const { model } = await openScreen('DeviceInfoEntry', { ...entry, merchantId: '200001' }, MERCHANT_BD);
  await enterExcavator();
  await press('其他', 'SN0010001');
  const submit = async (answer: string) => {
    await press('提交信息', '确定');
    expect(screen.getByText('是否为已存在的设备绑定新二维码？')).toBeOnTheScreen();
    await press(answer);
  };
  const labels = () => model.deviceLabels.all.filter(({ deviceId }) => deviceId === '510001');

  await submit('取消');
  expect(labels()).toMatchObject([{ qrcodeNo: '10000001' }]);
  await submit('确定');
  expect(labels()).toMatchObject([{ qrcodeNo: '10000003' }]);
  expect(openScreenNames()).toEqual(['Start', 'DeviceBindingResult']);
});

test('a machine bound by its number plate keeps the plate when a 自编号 is added', async () => {
  const { model } = await openScreen('DeviceInfoEntry', { ...entry, merchantId: '200001' }, MERCHANT_BD);
  const submit = async () => {
    await press('提交信息');
    expect(screen.getByText(/^车牌号：沪A12345，/)).toBeOnTheScreen();
    await press('确定');
  };
  await enterExcavator();
  await press('车牌号');
  fill('请输入编号', '沪A12345');
  await submit();
  const [device] = model.boundDevices.all;
  expect(device).toMatchObject({ deviceNoType: 'CAR_NO', deviceNo: '沪A12345' });

  const sent = recordRequests();
  await press('编辑设备信息');
  fill('请输入自编号，选填', '9号机');
  await submit();
  expect(sent['edit-device-instance']).toMatchObject({ deviceNoType: 'CAR_NO', deviceNo: '沪A12345' });
  expect(device).toMatchObject({ selfNo: '9号机' });
});

test('another merchant’s device is read-only', async () => {
  await openScreen(
    'DeviceInfoEntry',
    { ...entry, id: '510002', merchantId: '200001', onlyView: true },
    MERCHANT_BD,
  );
  expect(screen.getByText(/^当前设备属于【.+】$/)).toBeOnTheScreen();
  expect(screen.queryByText('提交信息')).toBeNull();
  expect(screen.queryByText('解除绑定')).toBeNull();
});

test('the owner’s details open even if the user may not see the device', async () => {
  await openScreen('MerchantDetails', { id: '200001' }, MERCHANT_BD);
  const boundData = { merchantId: '200002', merchantName: '宏远租赁' } as BoundDevice;
  act(() => $navigate('DeviceInfoEntry', { ...entry, id: 'unseen', onlyView: true, boundData }));
  await advanceTime(500);
  expect(screen.getByText('当前设备属于【宏远租赁】')).toBeOnTheScreen();
  await press('立即前往');
  expect(navigationRef.getRootState()?.routes).toMatchObject([
    { name: 'Start' },
    { name: 'MerchantDetails', params: { id: '200002' } },
  ]);
});

test('a device in service can’t be withdrawn (下架), and the screen shows its status', async () => {
  const gateway = await openScreen('DeviceBindingResult', { id: '510001' }, MERCHANT_BD);
  gateway.model.boundDevices.change('510001', { status: 'IN_SERVICE' });
  await press('操作设备下架');
  expect(screen.getByText('下架失败')).toBeOnTheScreen();
  expect(screen.getByText('当前设备状态为服务中')).toBeOnTheScreen();
  gateway.model.boundDevices.change('510001', { status: 'ONLINE_WAIT_USE' });
  await press('操作设备下架');
  expect(screen.getByText('该设备已下架')).toBeOnTheScreen();
});

test('the next device is scanned for the same merchant, even if the last one failed to load at first', async () => {
  const gateway = await openScreen('MerchantList', undefined, MERCHANT_BD);
  gateway.loseResponse('merchantCenter.device.getDeviceInstanceDetail');
  act(() => $navigate('DeviceBindingResult', { id: '510001' }));
  await advanceTime(1000);
  await press('绑定下一个设备');
  expect(navigationRef.getCurrentRoute()).toMatchObject({
    name: 'QrCodeScanner',
    params: { merchantId: '200001' },
  });
});

test('a device in service keeps its label; otherwise unbinding succeeds, even if the response is lost', async () => {
  const { model, loseResponse } = await openScreen('MerchantDetails', { id: '200001' }, MERCHANT_BD);
  act(() => $navigate('DeviceInfoEntry', { id: '510001' }));
  await advanceTime(500);
  model.boundDevices.change('510001', { status: 'IN_SERVICE' });
  await press('解除绑定', '确定');
  expect(screen.getByText('设备正在服务中，请在退场后操作')).toBeOnTheScreen();
  expect(openScreenNames()).toContain('DeviceInfoEntry');

  model.boundDevices.change('510001', { status: 'STOP_SERVICE' });
  loseResponse('merchantCenter.device.updateInstanceStatus');
  await press('解除绑定', '确定');
  expect(screen.getByText('解绑成功')).toBeOnTheScreen();
  expect(openScreenNames()).not.toContain('DeviceInfoEntry');
});
