import { act, fireEvent, screen } from '@testing-library/react-native';
import { openScreen, pass } from '@tests/openScreen';
import { recordSent } from '@tests/recordSent';
import { http } from '@/api/fetchFactory';
import { navigationRef } from '@/navigation/NavigationService';
import { events } from '@/services/events';

const DELIVERY_BD = '13800000003';

const press = async (name: string | RegExp) => {
  fireEvent.press(screen.getAllByRole('button', { name }).at(-1)!);
  await pass(1500);
};

test('machines leave from the operator’s page, which is told what they are and tells when they have left', async () => {
  const gateway = await openScreen('EnterWork', undefined, DELIVERY_BD);
  const { noticeId: enterNoticeId } = gateway.model.places.all.find(({ noticeId }) => noticeId)!;
  act(() => $navigate('EnterNotifyDetail', { enterNoticeId: enterNoticeId!, status: 'WAITING_FOR_DEPART' }));
  await pass(500);
  await press('去发车');
  expect(navigationRef.getCurrentRoute()).toMatchObject({
    name: 'CustomWebView',
    params: { uri: '/delivery', enterNoticeId, enterNoticeDevices: [{ enterNoticeId }] },
  });
  act(() => events.emit('H5_DELIVERY', {}));
  await pass(500);
  expect(screen.getByText('已确认发车！')).toBeOnTheScreen();
});

test('what is to be loaded shows also where nobody has said who drives', async () => {
  const gateway = await openScreen('EnterWork', undefined, DELIVERY_BD);
  const { noticeId: enterNoticeId } = gateway.model.places.all.find(({ noticeId }) => noticeId)!;
  act(() => $navigate('DeviceStart', { enterNoticeId: enterNoticeId!, tenantId: '' }));
  await pass(500);
  expect(screen.getByText('添加设备')).toBeOnTheScreen();
});

test('a machine on board keeps its pictures, and no other one gets any of its numbers', async () => {
  const gateway = await openScreen('EnterWork', undefined, DELIVERY_BD);
  const { places, serviceDevices, vehicles } = gateway.model;
  const { enter } = serviceDevices.all.find(
    ({ status, qrCode, enter }) =>
      status === 'ALREADY_DEPART' &&
      !qrCode &&
      places.all.some(({ noticeId }) => noticeId === enter.noticeId),
  )!;
  vehicles.get(enter.vehicleId).logisticsMethod = 'PLATFORM';

  // The operator's server has other names for them than the local gateway.
  const uploadFileModels = [{ url: 'https://example.com/a.jpg', fileName: 'a.jpg' }];
  const sent = recordSent();
  http.interceptors.response.use(reply => {
    const { data } = reply.data as { data?: { serviceDevices?: { serviceDevices: object[] }[] } };
    for (const device of data?.serviceDevices?.flatMap(line => line.serviceDevices) ?? [])
      Object.assign(device, { files: null, uploadFileModels, deviceCode: 'SB1' });
    return reply;
  });

  const { noticeId: enterNoticeId, vehicleId: logisticsId } = enter;
  act(() => $navigate('ChangeLogisticsDevice', { enterNoticeId, logisticsId, tenantId: '' }));
  await pass(500);
  await press('编辑');
  gateway.lose('enterNotice.updateDevice');
  await press('保存');
  await press('保存');
  expect(sent['edit-device']).toMatchObject({ uploadFileModels });

  await press('保存物流信息');
  expect(sent['edit-logistics']).toMatchObject({ logisticsId, newLogisticsId: logisticsId });
  expect(sent['edit-logistics']).not.toHaveProperty('serviceDevices');

  await press(/^添加设备/);
  fireEvent.changeText(screen.getByPlaceholderText('填写设备编号'), 'SB1');
  await press('确认添加');
  expect(screen.getByText('已添加该设备')).toBeOnTheScreen();
});
