import { api } from '@/api/api';
import { time } from '../../model/clock';
import type { Connection } from '../../connectGateway';
import { signedIn } from '../../signedIn';

const DELIVERY_BD = '13800000003';

/** A signed order whose machines are still to come, and its lines: four platforms, and a crane with its operator. */
const ORDER = '350021';
const [PLATFORMS, CRANE] = ['360090', '360091'];
/** The label of a platform that their merchant has ready. */
const FITTING = '10000005';

const line = (customerOrderDeviceId: string, num: number) => ({
  ...{ customerOrderDeviceId, num, unitValue: 30 },
  ...{ deviceName: '', deviceLeasingTags: [], leasingModel: '', valuationWay: '' },
});

const askFor = async (...deviceList: ReturnType<typeof line>[]) =>
  String(
    await api.enter.addEnterApply({
      customerOrderId: ORDER,
      deviceList,
      deliveryAddress: { address: '人民北路1799弄' },
      ...{ firstContactsName: '孙俊峰', firstContactsPhone: '13917310310' },
      ...{ preEntryTime: time(), logisticsAmount: '1600' },
    }),
  );

const load = (serviceDeviceId: string, serialNumber: string, more = {}) => ({
  ...{ serviceDeviceId, serialNumber, enterNoticeId: '', tenantId: '', operators: [] },
  ...more,
});

/** Sends machines for all places of a merchant on one vehicle, and answers with its id. */
async function send({ model }: Connection, subletId: string, more: object[] = []) {
  const places = model.places.all.filter(place => place.subletId === subletId);
  const enterNoticeId = places[0]!.noticeId!;
  await api.enterNotice.enterDeviceConfirm({
    ...{ enterNoticeId, fulfillId: enterNoticeId, fulfillType: 'ENTER_NOTICE', logisticsMethod: 'TENANT' },
    ...{ transportNumber: '沪A12345', driverPhone: '13917310311', preTime: time() },
    serviceDevices: places.map(({ id }, number) => load(id, `T${id}`, more[number])),
  });
  return model.vehicles.all[0]!.id;
}

const launch = (enterApplyId: string, ids: string[]) =>
  api.enterConfirm.enterConfirmLaunch({
    ...{ enterApplyId, leaseBeginTime: time(), enterDeliverWay: 'SCENE', feeItemList: [] },
    devices: ids.map(serviceDeviceId => ({ serviceDeviceId })),
  });

test('an apply and its notices follow the machine that is furthest behind', async () => {
  const gateway = await signedIn(DELIVERY_BD);
  const { model, act } = gateway;
  const enterApplyId = await askFor(line(PLATFORMS, 2), line(CRANE, 1));
  const expectStatus = async (status: string, more = {}) =>
    expect(await api.enter.enterApplyDetail({ enterApplyId })).toMatchObject({ status, ...more });
  const machines = () => model.serviceDevices.all.filter(({ enter }) => enter.applyId === enterApplyId);

  await expectStatus('WAITING_FOR_DEPART', { noticeTenantNum: 0, num: 3 });
  act('调度通知商户进场', enterApplyId);
  await expectStatus('WAITING_FOR_DEPART', { noticeTenantNum: 2 });

  const first = await send(gateway, PLATFORMS, [{ qrCode: FITTING }]);
  await expectStatus('PARTIAL_DEPART');
  expect(await api.enter.noticeTenantList({ enterApplyId })).toMatchObject([
    { status: 'WAITING_FOR_DEPART' },
    { status: 'WAITING_FOR_DELIVER', sendDeviceNum: 2, enterDeviceNum: 0 },
  ]);
  await expect(send(gateway, CRANE)).rejects.toThrow('需添加机手');
  const operators = [{ operatorId: '550008', operatorName: '王玉珍', operatorPhone: '13700001008' }];
  const second = await send(gateway, CRANE, [{ operators }]);
  await expectStatus('WAITING_FOR_DELIVER');

  await api.enter.arrive({ arriveTime: time(), logisticsIds: [first, second] });
  const ids = machines().map(({ id }) => id);
  await expect(launch(enterApplyId, ids)).rejects.toThrow('扫描车身上的二维码');
  const dedicated = machines().find(device => device.qrCode)!;
  const scan = { device: { qrCode: FITTING }, deviceInstanceSimpleLog: {}, qrCodeInfo: undefined };
  expect(await api.enter.scanVerify({ ...scan, serviceDeviceId: dedicated.id })).toMatchObject({
    verified: true,
  });
  await launch(enterApplyId, ids);
  await expectStatus('WAITING_FOR_CONFIRM');

  act('客户确认进场', enterApplyId);
  await expectStatus('COMPLETE_APPROACH');
  expect(await api.order.customerOrderDetails({ id: ORDER })).toMatchObject({ rentingNum: 3 });
});
