import { api } from '@/api/api';
import type { Model } from '../../model/createModel';
import { date, time } from '../../model/clock';
import { signedIn } from '../../signedIn';

const DELIVERY_BD = '13800000003';

/** This order has three labelled platforms and a crane on rent, and a fourth platform that is about to leave. */
const ORDER = '350001';

const rented = ({ serviceDevices }: Model) =>
  serviceDevices.all.filter(({ orderId, status }) => orderId === ORDER && status === 'RENTING');

async function applyFor(model: Model, serviceDeviceIds: string[], day = 0): Promise<string> {
  await api.exit.exitApplyLaunch({
    customerOrderId: ORDER,
    serviceDeviceIds,
    firstContactsName: '孙俊峰',
    firstContactsPhone: '13917310310',
    preLeaseEndTime: `${date(day)} 17:00:00`,
    preLeaveTime: `${date(day + 1)} 09:00:00`,
  });
  return model.exitApplies.all[0]!.id;
}

const scanOf = (exitApplyId: string, qrCode: string | undefined) => ({
  exitApplyId,
  device: { qrCode },
  deviceInstanceSimpleLog: {},
  qrCodeInfo: undefined,
});

const launch = (exitApplyId: string, ids: string[]) =>
  api.exitConfirm.exitConfirmLaunch({
    exitApplyId,
    exitDeliverWay: 'SCENE',
    feeItemList: [],
    devices: ids.map(serviceDeviceId => ({ serviceDeviceId })),
  });

const upload = (exitApplyId: string, serviceDeviceIds: string[]) =>
  api.exitConfirm.uploadConfirmOrder({
    exitApplyId,
    serviceDeviceIds,
    customerId: '800001',
    customerConfirmId: '820001',
    confirmFormFiles: [{ url: 'data:,' }],
  });

test('after two machines have left, the order has two fewer on rent', async () => {
  const { model, actOutside } = await signedIn(DELIVERY_BD);
  const expectRented = async (rentingNum: number) =>
    expect(await api.order.customerOrderDetails({ id: ORDER })).toMatchObject({ rentingNum });
  const ids = rented(model)
    .slice(0, 2)
    .map(({ id }) => id);
  await expectRented(4);
  const exitApplyId = await applyFor(model, ids);
  const expectStatus = async (status: string) =>
    expect(await api.exit.exitApplyDetail({ exitApplyId })).toMatchObject({ status, num: 2 });
  await expectStatus('WAITING_END_LEASE');
  actOutside('调度通知商户退场', exitApplyId);

  await expect(launch(exitApplyId, ids)).rejects.toThrow('扫描车身上的二维码');
  for (const { qrCode } of model.serviceDevices.all.filter(({ exit }) => exit.applyId === exitApplyId))
    expect(await api.exit.exitScanVerify(scanOf(exitApplyId, qrCode))).toMatchObject({ verified: true });
  await launch(exitApplyId, ids);
  await expectStatus('WAITING_CONFIRM');
  actOutside('客户确认退场', exitApplyId);
  await expectStatus('WAITING_LEAVE');
  expect(await api.exit.checkApplyCancel({ exitApplyId })).toBe(2);

  const [notice] = await api.exitNotice.notifyTenantList({ exitApplyId });
  const { exitNoticeId } = notice!;
  await api.exitConfirm.confirmLeave({ exitNoticeId, serviceDeviceIds: ids.slice(1) });
  await expectStatus('WAITING_LEAVE');
  await api.exitConfirm.confirmLeave({ exitNoticeId, serviceDeviceIds: ids.slice(0, 1) });
  await expectStatus('COMPLETE_LEAVE');
  await expectRented(2);
});

test('an exit can’t be sent for confirmation before the lease ends', async () => {
  const { model } = await signedIn(DELIVERY_BD);
  const crane = rented(model).find(({ qrCode }) => !qrCode)!;
  await expect(launch(await applyFor(model, [crane.id], 1), [crane.id])).rejects.toThrow('未到退租日期');
});

test('a paper under review locks its machines, and cancelling the exit resets them', async () => {
  const { model } = await signedIn(DELIVERY_BD);
  const crane = rented(model).find(({ qrCode }) => !qrCode)!;
  const exitApplyId = await applyFor(model, [crane.id]);
  await launch(exitApplyId, [crane.id]);
  await upload(exitApplyId, [crane.id]);
  expect(await api.exit.checkApplyCancel({ exitApplyId })).toBe(1);
  await expect(api.exit.exitApplyCancel({ exitApplyId })).rejects.toThrow('待审核的纸质确认单');
  await expect(
    api.exitConfirm.editExitInfo({ serviceDeviceId: crane.id, exitDeliverWay: 'REMOTE' }),
  ).rejects.toThrow('请等待调度审核');

  const confirmations = async () => (await api.exitConfirm.list({ condition: 'KH800001' })).records;
  const { exitConfirmId } = (await confirmations())[0]!;
  await api.exitConfirm.examineReject({ exitConfirmId, rejectedReason: '看不清' });
  expect(await api.exitConfirm.detail({ exitConfirmId })).toMatchObject({ status: 'REJECTED', num: 1 });
  // The machine is back in the electronic confirmation, and waits for the customer again.
  expect((await confirmations())[1]).toMatchObject({
    type: 'ELECTRONIC_FORM',
    status: 'WAITING_CONFIRM',
    num: 1,
  });

  await api.exit.exitApplyCancel({ exitApplyId });
  expect(crane).toMatchObject({ status: 'RENTING', exit: {} });
  expect(await api.exit.exitApplyDetail({ exitApplyId })).toMatchObject({ status: 'CANCEL', num: 1 });
  expect((await confirmations()).slice(0, 2)).toMatchObject([{ status: 'CANCEL' }, { status: 'CANCEL' }]);
});

test('scanning a label shows whether its machine leaves, and can add one that is on rent', async () => {
  const { model } = await signedIn(DELIVERY_BD);
  const [first, second] = rented(model).filter(({ qrCode }) => qrCode);
  const exitApplyId = await applyFor(model, [first!.id]);
  const answers = [
    [first!.qrCode, { verified: true }],
    [second!.qrCode, { addable: true, scanVerifyResult: 'DEVICE_IN_RENTING' }],
    // A machine that leaves by another application, one in the merchant's yard, one of another merchant, and a label
    // without a machine.
    ['10000013', { scanVerifyResult: 'STATUS_NOT_ALLOW' }],
    ['10000002', { scanVerifyResult: 'DEVICE_NOT_IN_ORDER' }],
    ['10000005', { scanVerifyResult: 'OTHER_TENANT_DEVICE' }],
    ['10000003', { scanVerifyResult: 'QR_STATUS_INVALID' }],
  ] as const;
  for (const [qrCode, answer] of answers)
    expect(await api.exit.exitScanVerify(scanOf(exitApplyId, qrCode))).toMatchObject(answer);

  await api.exit.exitScanAdd(scanOf(exitApplyId, second!.qrCode));
  await api.exit.cxlExit({ serviceDeviceId: first!.id });
  expect(await api.exit.exitApplyDetail({ exitApplyId })).toMatchObject({ num: 1 });
  await api.exit.cxlExit({ serviceDeviceId: second!.id });
  expect(await api.exit.exitApplyDetail({ exitApplyId })).toMatchObject({ status: 'CANCEL' });
});

test('a joint venture returns those machines first that came first', async () => {
  const { model } = await signedIn('13800000001');
  const customerOrderId = '370003';
  const { applyDevices, ...order } = await api.exit.leagueExitPreApplyInfo({ customerOrderId });
  const item = applyDevices.find(({ maxCount }) => maxCount === 3)!;
  const send = (count: number) =>
    api.exit.leagueExitApplyLaunch({
      customerOrderId,
      projectId: order.projectId,
      projectName: '',
      merchantId: order.merchantId,
      firstContactsName: '孙俊峰',
      firstContactsPhone: '13917310310',
      releaseTime: time(),
      exitSiteTime: time(1),
      customerOrderDeviceRequirements: [{ ...item, count }],
    });
  await expect(send(4)).rejects.toThrow('可退场3台');
  await send(2);
  const { applyDevices: left } = await api.exit.leagueExitPreApplyInfo({ customerOrderId });
  expect(left.find(({ subletId }) => subletId === item.subletId)).toMatchObject({ maxCount: 1 });
  expect(model.exitApplies.all[0]).toMatchObject({ orderId: customerOrderId });
});

test('when a joint venture’s lease ends, machines that haven’t worked yet are turned back', async () => {
  const { model, actOutside } = await signedIn('13800000001');
  const own = model.serviceDevices.all.filter(({ orderId }) => orderId === '370003');
  const coming = own.find(({ status }) => status === 'ALREADY_DEPART')!;
  const working = own.find(({ status }) => status === 'RENTING')!;
  actOutside('联营租赁结束', '370003');
  expect(working.status).toBe('COMPLETE_EXIT');
  expect(working.exit.leaveTime).toBeDefined();
  expect(coming).toMatchObject({ status: 'REFUSE_APPROACH' });
  expect(await api.enter.enterApplyDetail({ enterApplyId: coming.enter.applyId })).toMatchObject({
    status: 'CANCEL',
  });
});
