import { act, fireEvent, screen } from '@testing-library/react-native';
import dayjs from 'dayjs';
import { openScreen, advanceTime } from '@tests/openScreen';
import { fill, press } from '@tests/press';
import { recordRequests } from '@tests/recordRequests';
import { mockLocation } from '@tests/mockLocation';
import { http } from '@/api/fetchFactory';
import type { DeviceOperator } from '@/modules/component/operator/DeviceOperator';
import { navigationRef } from '@/navigation/NavigationService';
import type { CodeCameraProps } from '@/platform/CodeCamera';
import { events } from '@/services/events';
import type { FeatureScreen } from '@/services/screens';

/** The props of the mocked camera. Tests call `onRead` to simulate a scan. */
let camera: CodeCameraProps | undefined;
jest.mock('@/platform/CodeCamera', () => ({
  CodeCamera: (props: CodeCameraProps) => {
    camera = props;
    return null;
  },
}));

const DELIVERY_BD = '13800000003';

test('去发车 opens the departure page with the notice’s machines, and its event confirms the departure', async () => {
  const gateway = await openScreen('EnterWork', undefined, DELIVERY_BD);
  const { noticeId: enterNoticeId } = gateway.model.awaitedMachines.all.find(({ noticeId }) => noticeId)!;
  act(() => $navigate('EnterNotifyDetail', { enterNoticeId: enterNoticeId!, status: 'WAITING_FOR_DEPART' }));
  await advanceTime(500);
  // The carrier is changed meanwhile.
  gateway.model.enterNotices.change(enterNoticeId, { logisticsMethod: 'TENANT' });
  await press('去发车');
  expect(navigationRef.getCurrentRoute()).toMatchObject({
    name: 'CustomWebView',
    params: {
      uri: '/delivery',
      enterNoticeId,
      enterNoticeDevices: [{ enterNoticeId }],
      logisticsMethod: 'TENANT',
    },
  });
  act(() => events.emit('H5_DELIVERY', {}));
  await advanceTime(500);
  expect(screen.getByText('已确认发车！')).toBeOnTheScreen();
});

test('shows the machines to load even if the notice has no carrier', async () => {
  const gateway = await openScreen('EnterWork', undefined, DELIVERY_BD);
  const { noticeId: enterNoticeId } = gateway.model.awaitedMachines.all.find(({ noticeId }) => noticeId)!;
  act(() => $navigate('DeviceStart', { enterNoticeId: enterNoticeId!, tenantId: '' }));
  await advanceTime(500);
  expect(screen.getByText('添加设备')).toBeOnTheScreen();
});

test('confirming a departure sends the machine, its operator and the platform’s vehicle', async () => {
  const { model } = await openScreen('EnterWork', undefined, DELIVERY_BD);
  const enterNoticeId = '450017';
  const awaited = model.awaitedMachines.all.find(({ noticeId }) => noticeId === enterNoticeId)!;
  const { merchantId: tenantId } = model.enterNotices.get(enterNoticeId);
  const vehicle = { transportNumber: '沪A00001', driverPhone: '13917310310', preTime: '2099-01-01 08:00:00' };
  const { id: logisticsId } = model.vehicles.add({
    ...vehicle,
    noticeId: enterNoticeId,
    logisticsMethod: 'PLATFORM',
  });
  const operator = model.operators.all.find(({ tenantIds }) => tenantIds.includes(tenantId))!;

  act(() => $navigate('DeviceStart', { enterNoticeId, tenantId, logisticsMethod: 'PLATFORM' }));
  await advanceTime(500);
  const sent = recordRequests();
  await press('请选择物流信息', '确定', /^添加设备/);
  fill('填写设备编号', 'SB1');
  await press('添加机手', new RegExp(operator.name), '确认', '确认添加', '确认发车');
  expect(sent.confirm).toMatchObject({
    ...vehicle,
    logisticsMethod: 'PLATFORM',
    logisticsId,
    logisticsInfo: logisticsId,
    enterNoticeId,
    fulfillId: enterNoticeId,
    fulfillType: 'ENTER_NOTICE',
    serviceDevices: [
      {
        serialNumber: 'SB1',
        serviceDeviceId: awaited.id,
        enterNoticeDeviceId: awaited.subletId,
        operators: [{ operatorId: operator.id }],
      },
    ],
  });
  expect(screen.getByText('已确认发车！')).toBeOnTheScreen();
});

test('operators stay selected until the user removes them, even if the server no longer lists them', async () => {
  const { model } = await openScreen('EnterWork', undefined, DELIVERY_BD);
  const { id: operatorId, name, phone, tenantIds } = model.operators.all[0]!;
  // The server returns the operators of departed machines without their ids.
  const listed = { operatorName: name, operatorPhone: phone } as DeviceOperator;
  const gone = { operatorId: '1', operatorName: '王小明', operatorPhone: '13917310310' };
  const setOperators = jest.fn();
  const open = async (operatorsList: DeviceOperator[]) => {
    act(() => $navigate('SelectBot', { tenantId: tenantIds[0]!, operatorsList, setOperators }));
    await advanceTime(500);
  };
  await open([listed, gone]);
  await press('确认');
  expect(setOperators).toHaveBeenLastCalledWith([{ ...listed, operatorId }, gone]);
  await open([listed, gone]);
  await press(/^王小明/, '确认');
  expect(setOperators).toHaveBeenLastCalledWith([{ ...listed, operatorId }]);
  await open([listed]);
  await press(new RegExp(`^${name}`), '确认');
  expect(setOperators).toHaveBeenLastCalledWith([]);
});

test('loaded machines can be edited, removed and replaced before departure', async () => {
  mockLocation({ latitude: 31.2, longitude: 121.4 });
  const scan = async (digits: string) => {
    act(() => camera!.onRead(`LQ:D/${digits}`));
    await advanceTime(1500);
  };
  const notice = { enterNoticeId: '450012', tenantId: '200005', logisticsMethod: 'TENANT' } as const;
  await openScreen('DeviceStart', notice, DELIVERY_BD);

  await press(/^添加设备/, '添加其他设备');
  fill('填写设备编号', 'SB1');
  await press('确认添加', '编辑');
  fireEvent.changeText(screen.getByDisplayValue('SB1'), 'SB2');
  await press('保存');
  expect(screen.getByText('SB2')).toBeOnTheScreen();
  expect(screen.queryByText('SB1')).toBeNull();
  await press('删除', '删除');
  expect(screen.queryByText('SB2')).toBeNull();

  await press(/^添加设备/, '扫描二维码');
  await scan('10000009');
  await press('确认添加');
  expect(screen.getByText(/^设备型号不符合要求/)).toBeOnTheScreen();
  await press('更换设备');
  await scan('10000008');
  await press('确认添加');
  expect(screen.getByText('10000008')).toBeOnTheScreen();
  expect(screen.getByRole('button', { name: '确认发车' })).toBeEnabled();
});

test('the default time of arrival is two hours after the carrier is picked', async () => {
  await openScreen('DeviceStart', { enterNoticeId: '450012', logisticsMethod: 'TENANT' }, DELIVERY_BD);
  jest.setSystemTime(dayjs().add(3, 'hour').valueOf());
  await press(/^物流类型/, '商户物流');
  const expected = dayjs().add(2, 'hour').format('YYYY-MM-DD HH:00:00');
  expect(screen.getByText(expected)).toBeOnTheScreen();
});

test('a vehicle that has already left gets no default time of arrival: the user has to enter it', async () => {
  const { model } = await openScreen('EnterWork', undefined, DELIVERY_BD);
  const vehicle = model.vehicles.get('460015');
  delete vehicle.preTime;
  act(() =>
    $navigate('ChangeLogisticsDevice', {
      enterNoticeId: vehicle.noticeId,
      logisticsId: vehicle.id,
      tenantId: '',
    }),
  );
  await advanceTime(500);
  await press('保存物流信息');
  expect(screen.getAllByText('预计到达时间信息未完善')[0]).toBeOnTheScreen();
  // Nor does switching the carrier to the platform and back fill it in.
  await press('商户物流', '平台物流', '平台物流', '商户物流');
  expect(screen.getByRole('button', { name: '预计到达时间，请选择日期' })).toBeOnTheScreen();
});

test('editing a loaded machine keeps its pictures, and none of its numbers can be used for another one', async () => {
  const gateway = await openScreen('EnterWork', undefined, DELIVERY_BD);
  const { awaitedMachines, serviceDevices, vehicles } = gateway.model;
  const { enter } = serviceDevices.all.find(
    ({ status, qrCode, enter }) =>
      status === 'ALREADY_DEPART' &&
      !qrCode &&
      awaitedMachines.all.some(({ noticeId }) => noticeId === enter.noticeId),
  )!;
  vehicles.get(enter.vehicleId).logisticsMethod = 'PLATFORM';

  // Our server returns pictures and numbers under other names than the local gateway.
  const uploadFileModels = [{ url: 'https://example.com/a.jpg', fileName: 'a.jpg' }];
  const sent = recordRequests();
  http.interceptors.response.use(reply => {
    const { data } = reply.data as { data?: { serviceDevices?: { serviceDevices: object[] }[] } };
    for (const device of data?.serviceDevices?.flatMap(line => line.serviceDevices) ?? [])
      Object.assign(device, { files: null, uploadFileModels, deviceCode: 'SB1' });
    return reply;
  });

  const { noticeId: enterNoticeId, vehicleId: logisticsId } = enter;
  act(() => $navigate('ChangeLogisticsDevice', { enterNoticeId, logisticsId, tenantId: '' }));
  await advanceTime(500);
  await press('编辑');
  gateway.loseResponse('enterNotice.updateDevice');
  await press('保存', '保存');
  expect(sent['edit-device']).toMatchObject({ uploadFileModels });

  await press('保存物流信息');
  expect(sent['edit-logistics']).toMatchObject({ logisticsId, newLogisticsId: logisticsId });
  expect(sent['edit-logistics']).not.toHaveProperty('serviceDevices');

  await press(/^添加设备/);
  fill('填写设备编号', 'SB1');
  await press('确认添加');
  expect(screen.getByText('已添加该设备')).toBeOnTheScreen();

  fill('填写设备编号', 'SB2');
  await press('确认添加');
  expect(sent['add-device']).toMatchObject({
    enterNoticeId,
    logisticsId,
    serviceDevices: [{ serialNumber: 'SB2', serviceDeviceId: expect.any(String) as string }],
  });
  expect(screen.getByText('SB2')).toBeOnTheScreen();
});

test.each<[string, FeatureScreen, notices: 'enterNotices' | 'exitNotices', idKey: string]>([
  ['ENTER_NOTICE', 'EnterNotifyDetail', 'enterNotices', 'enterNoticeId'],
  ['EXIT_NOTICE', 'ExitNotifyDetail', 'exitNotices', 'exitNoticeId'],
])(
  'a vehicle of the platform can be added to its %s, edited and deleted',
  async (fulfillType, name, notices, idKey) => {
    const { model } = await openScreen('EnterWork', undefined, DELIVERY_BD);
    const notice = model[notices].all[0]!;
    notice.logisticsMethod = 'PLATFORM';
    act(() => $navigate(name, { [idKey]: notice.id }));
    await advanceTime(500);
    const sent = recordRequests();
    const NONE = '暂无物流信息';
    await press(NONE, '添加承运车辆');
    const entered = { transportNumber: '沪A00001', driverPhone: '13917310310' };
    fill('填写车牌号', entered.transportNumber);
    fill('填写司机电话', entered.driverPhone);
    await press('保存');
    const noticeKey = { fulfillId: notice.id, fulfillType, logisticsMethod: 'PLATFORM' };
    expect(sent['add-logistics']).toEqual({ ...entered, ...noticeKey });
    const { id: logisticsId } = model.vehicles.all[0]!;
    await press('修改');
    fireEvent.changeText(screen.getByDisplayValue('沪A00001'), '沪A00002');
    await press('保存');
    const changed = { ...entered, ...noticeKey, logisticsId, transportNumber: '沪A00002' };
    expect(sent['edit-logistics']).toMatchObject(changed);
    expect(screen.getByText('沪A00002')).toBeOnTheScreen();
    await press('删除', '确认删除');
    expect(sent['delete-logistics']).toEqual({ logisticsId });
    expect(screen.getByText('暂无数据')).toBeOnTheScreen();
    act(() => $goBack());
    await advanceTime(500);
    expect(screen.getByText(NONE)).toBeOnTheScreen();
  },
);
