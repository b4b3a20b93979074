import { api } from '@/api/api';
import { time } from '../../model/clock';
import type { Connection } from '../../connectGateway';
import { signedIn } from '../../signedIn';

const DELIVERY_BD = '13800000003';

/** A signed order that no machine has come for yet, and its lines: four platforms, and a crane with its operator. */
const ORDER = '350021';
const [PLATFORMS, CRANE] = ['360086', '360087'];
/** The label of a platform that the order's merchant has in stock. */
const FITTING = '10000005';

const line = (customerOrderDeviceId: string, num: number) => ({
  customerOrderDeviceId,
  num,
  unitValue: 30,
  deviceName: '',
  deviceLeasingTags: [],
  leasingModel: '',
  valuationWay: '',
});

const askFor = async (...deviceList: ReturnType<typeof line>[]) =>
  String(
    await api.enter.addEnterApply({
      customerOrderId: ORDER,
      deviceList,
      deliveryAddress: { address: '人民北路1799弄' },
      firstContactsName: '孙俊峰',
      firstContactsPhone: '13917310310',
      preEntryTime: time(),
      logisticsAmount: '1600',
    }),
  );

const load = (serviceDeviceId: string, serialNumber: string, more = {}) => ({
  serviceDeviceId,
  serialNumber,
  enterNoticeId: '',
  tenantId: '',
  operators: [],
  ...more,
});

/** Sends all machines that a merchant has to bring on one vehicle, and returns the vehicle's id. */
async function send({ model }: Connection, subletId: string, more: object[] = []) {
  const awaited = model.awaitedMachines.all.filter(machine => machine.subletId === subletId);
  const enterNoticeId = awaited[0]!.noticeId!;
  await api.enterNotice.enterDeviceConfirm({
    enterNoticeId,
    fulfillId: enterNoticeId,
    fulfillType: 'ENTER_NOTICE',
    logisticsMethod: 'TENANT',
    transportNumber: '沪A12345',
    driverPhone: '13917310311',
    preTime: time(),
    serviceDevices: awaited.map(({ id }, index) => load(id, `T${id}`, more[index])),
  });
  return model.vehicles.all[0]!.id;
}

const launch = (enterApplyId: string, ids: string[]) =>
  api.enterConfirm.enterConfirmLaunch({
    enterApplyId,
    leaseBeginTime: time(),
    enterDeliverWay: 'SCENE',
    feeItemList: [],
    devices: ids.map(serviceDeviceId => ({ serviceDeviceId })),
  });

test('the machine with the least progress determines the status of an application and its notices', async () => {
  const gateway = await signedIn(DELIVERY_BD);
  const { model, actOutside } = gateway;
  const enterApplyId = await askFor(line(PLATFORMS, 2), line(CRANE, 1));
  const expectStatus = async (status: string, more = {}) =>
    expect(await api.enter.enterApplyDetail({ enterApplyId })).toMatchObject({ status, ...more });
  const machines = () => model.serviceDevices.all.filter(({ enter }) => enter.applyId === enterApplyId);

  await expectStatus('WAITING_FOR_DEPART', { noticeTenantNum: 0, num: 3 });
  actOutside('调度通知商户进场', enterApplyId);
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

  actOutside('客户确认进场', enterApplyId);
  await expectStatus('COMPLETE_APPROACH');
  expect(await api.order.customerOrderDetails({ id: ORDER })).toMatchObject({ rentingNum: 3 });
});

/** Brings the platforms to the site. */
async function bringPlatforms(gateway: Connection, num: number) {
  const enterApplyId = await askFor(line(PLATFORMS, num));
  gateway.actOutside('调度通知商户进场', enterApplyId);
  const vehicle = await send(gateway, PLATFORMS);
  await api.enter.arrive({ arriveTime: time(), logisticsIds: [vehicle] });
  const machines = gateway.model.serviceDevices.all.filter(({ enter }) => enter.applyId === enterApplyId);
  return { enterApplyId, machines, ids: machines.map(({ id }) => id) };
}

test('the signer confirms all machines except for those whose paper is under review', async () => {
  const gateway = await signedIn(DELIVERY_BD);
  const { enterApplyId, machines, ids } = await bringPlatforms(gateway, 2);
  await launch(enterApplyId, ids);
  const [signer] = await api.enter.firstContract({ customerOrderId: ORDER, hideType: 1 });
  await api.enterConfirm.uploadConfirmOrder({
    enterApplyId,
    customerId: '',
    customerConfirmId: signer!.firstContactsId,
    confirmFormFiles: [{ url: 'data:,' }],
    serviceDeviceIds: ids.slice(1),
  });
  const refusal = { serviceDeviceId: ids[1]!, refuseType: 'BROKEN' };
  await expect(api.enter.refuse(refusal)).rejects.toThrow('请等待调度审核');

  gateway.actOutside('客户确认进场', enterApplyId);
  expect(machines.map(({ status }) => status)).toEqual(['RENTING', 'WAITING_CONFIRM_APPROACH']);
  const { records } = await api.enterConfirm.list({ status: 'WAITING_EXAMINE' });
  await api.enterConfirm.examinePass({ enterConfirmId: records[0]!.enterConfirmId });
  expect(machines[1]).toMatchObject({ status: 'RENTING' });
});

test('a paper that a sales BD has uploaded can be approved outside the app', async () => {
  const { model, actOutside } = await signedIn('13800000001');
  const { id, deviceIds } = model.enterConfirmations.all.find(
    ({ paper, confirmTime, rejectedReason }) => paper && !confirmTime && !rejectedReason,
  )!;
  actOutside('进场纸质确认单审核通过', id);
  expect(model.serviceDevices.get(deviceIds[0])).toMatchObject({ status: 'RENTING' });
});

test('a person whose identity number was added after the order was made can sign', async () => {
  const { model } = await signedIn('13800000001');
  const person = model.authorizers.all.find(({ authorizerIdNumber }) => !authorizerIdNumber)!;
  const order = model.customerOrders.all.find(({ customerId }) => customerId === person.customerId)!;
  order.authorizers = [{ ...person }];
  await api.customer.editAuthorizer({ ...person, authorizerIdNumber: '11010519491231002X' });
  expect(await api.enter.firstContract({ customerOrderId: order.id, hideType: 1 })).toMatchObject([
    { authorizerIdNumber: '11010519491231002X' },
  ]);
});

test('a refused machine has to be replaced by another one', async () => {
  const gateway = await signedIn(DELIVERY_BD);
  const { enterApplyId, ids } = await bringPlatforms(gateway, 2);
  await api.enter.refuse({ serviceDeviceId: ids[0]!, refuseType: 'BROKEN' });
  const [notice] = await api.enter.noticeTenantList({ enterApplyId });
  expect(notice).toMatchObject({ status: 'PARTIAL_DEPART', transferredNum: 2, sendDeviceNum: 1 });
  const [{ serviceDeviceId: places } = {}] = await api.enterNotice.getPreInfo({
    enterNoticeId: notice!.enterNoticeId,
  });
  expect(places).toHaveLength(1);
  await expect(api.enter.enterApplyCancel({ enterApplyId })).rejects.toThrow('已有设备发车');
});

test('machines of a cancelled notice can be announced in a new one', async () => {
  const gateway = await signedIn(DELIVERY_BD);
  const enterApplyId = await askFor(line(PLATFORMS, 1));
  gateway.actOutside('调度通知商户进场', enterApplyId);
  const [notice] = await api.enter.noticeTenantList({ enterApplyId });
  const { enterNoticeId } = notice!;
  await api.enterNotice.cancel({ enterNoticeId });
  expect(await api.enterNotice.detail({ enterNoticeId })).toMatchObject({ status: 'CANCEL' });
  expect(await api.enter.enterApplyDetail({ enterApplyId })).toMatchObject({ noticeTenantNum: 0 });
  gateway.actOutside('调度通知商户进场', enterApplyId);
  await api.enter.enterApplyCancel({ enterApplyId });
  const notices = await api.enter.noticeTenantList({ enterApplyId });
  expect(notices.map(({ status }) => status)).toEqual(['CANCEL', 'CANCEL']);
});

test('scanning a label shows whether its machine may replace the announced one', async () => {
  const { model } = await signedIn(DELIVERY_BD);
  const device = model.serviceDevices.all.find(
    ({ status, qrCode }) => status === 'ALREADY_ARRIVE' && qrCode,
  )!;
  const scan = (qrCode: string) => ({
    serviceDeviceId: device.id,
    device: { qrCode },
    deviceInstanceSimpleLog: {},
    qrCodeInfo: undefined,
  });
  const answers = [
    ['10000009', { verifyResult: 'MODEL_NOT_SATISFIED' }],
    ['10000005', { verifyResult: 'OTHER_TENANT_DEVICE' }],
    ['10000003', { verifyResult: 'QR_STATUS_INVALID' }],
    ['10000008', { replaceable: true }],
  ] as const;
  for (const [qrCode, answer] of answers)
    expect(await api.enter.scanVerify(scan(qrCode))).toMatchObject({ verified: false, ...answer });
  await expect(api.enter.replaceDevice(scan('10000009'))).rejects.toThrow('不能更换');
  await api.enter.replaceDevice(scan('10000008'));
  expect(device).toMatchObject({ qrCode: '10000008', enter: { arriveVerified: 'VERIFIED' } });
});

test('entry applications for an unsigned order are refused before any other check', async () => {
  const { model } = await signedIn(DELIVERY_BD);
  const { id: customerOrderId } = model.customerOrders.all.find(({ status }) => status === 'WAIT_SIGN')!;
  for (const first of [api.enter.preEnterApply, api.enter.orderApproveValid, api.enter.orderPrepayValid])
    await expect(first({ customerOrderId })).rejects.toThrow('订单尚未签约');
});
