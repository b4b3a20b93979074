import { act, fireEvent, screen } from '@testing-library/react-native';
import { openScreen, pass } from '@tests/openScreen';
import { recordSent } from '@tests/recordSent';
import { api } from '@/api/api';
import { navigationRef } from '@/navigation/NavigationService';
import { events } from '@/services/events';
import type { Screens } from '@/services/screens';

const DELIVERY_BD = '13800000003';

const press = async (name: string) => {
  fireEvent.press(screen.getAllByRole('button', { name }).at(-1)!);
  await pass(1500);
};

const show = async (tab: string) => {
  fireEvent.press(screen.getByRole('tab', { name: tab }));
  await pass(500);
};

test('the freight of the order is filled in, unless another one was typed meanwhile', async () => {
  const gateway = await openScreen('NewApply', { customerOrderId: '350021' }, DELIVERY_BD);
  screen.getAllByRole('checkbox').forEach(box => fireEvent.press(box));
  await pass(500);
  await press('下一步');
  const freight = () => screen.getByPlaceholderText('填写往返运费').props.value as string;
  expect(Number(freight())).toBeGreaterThan(0);

  await press('返回');
  const release = gateway.hold('enter.getDefaultLogisticsAmount');
  await press('下一步');
  fireEvent.changeText(screen.getByPlaceholderText('填写往返运费'), '999');
  release();
  await pass(500);
  expect(freight()).toBe('999');
});

test('what the server says of a joint venture’s machines goes back to it as it came', async () => {
  const customerOrderId = '370003';
  await openScreen('LeagueExitNewApply', { customerOrderId }, DELIVERY_BD);
  const { applyDevices, projectAddr } = await api.exit.leagueExitPreApplyInfo({ customerOrderId });
  fireEvent.press(screen.getByRole('checkbox', { name: applyDevices[0]!.customerSellItemName }));
  await pass(500);
  await press('下一步');
  const { devicesList, deliveryAddress } = navigationRef.getCurrentRoute()!
    .params as Screens['LeagueExitNewApplyConfirm'];
  expect(devicesList.map(({ item }) => item)).toEqual([applyDevices[0]]);
  expect(deliveryAddress).toEqual(projectAddr);
});

test('a count of machines that there are not gives the last one back', async () => {
  await openScreen('LeagueExitNewApply', { customerOrderId: '370003' }, DELIVERY_BD);
  const count = () => screen.getAllByLabelText('本次申请退场').at(-1)!;
  for (const text of ['2', '99']) fireEvent.changeText(count(), text);
  await pass(500);
  expect(screen.getByText(/^本次申请退场应为1~\d+台$/)).toBeOnTheScreen();
  fireEvent(count(), 'blur');
  await pass(1500);
  fireEvent.press(screen.getAllByRole('checkbox').at(-2)!);
  await press('下一步');
  expect(screen.getByText('2 台')).toBeOnTheScreen();
});

test('a launch says which machines have fees, the latest of each', async () => {
  const gateway = await openScreen('EnterWork', undefined, DELIVERY_BD);
  const { id, enter } = gateway.model.serviceDevices.all.find(({ status }) => status === 'ALREADY_ARRIVE')!;
  const inTime = { customerName: '', projectName: '', preEntryTime: '2099-01-01 08:00:00' };
  act(() => $navigate('EnterConfirm', { ...inTime, enterApplyId: enter.applyId, serviceDeviceIds: [id] }));
  await pass(500);
  const sent = recordSent();
  const fee = (serviceDeviceId: string | number, amountCustomer: string) =>
    act(() =>
      events.emit('H5_PERFORMANCE_FEE_BACK', {
        // A page may name the machine by a number.
        feeItemList: [
          { serviceDeviceId: serviceDeviceId as string, feeItemAdditionList: [{ amountCustomer }] },
        ],
      }),
    );
  fee(Number(id), '12');
  expect(screen.getByText('共1项，合计12元')).toBeOnTheScreen();
  fee(id, '300.5');
  fee('another', '7');
  expect(screen.getByText('共1项，合计300.5元')).toBeOnTheScreen();
  await press('提交');
  expect(sent.launch).toMatchObject({
    feeItemList: [{ serviceDeviceId: id, feeItemAdditionList: [{ amountCustomer: '300.5' }] }],
    devices: [{ serviceDeviceId: id, serviceFee: '' }],
  });
});

test('a notice that was cancelled can neither be cancelled nor depart, whatever its opener knew', async () => {
  const gateway = await openScreen('EnterWork', undefined, DELIVERY_BD);
  const place = gateway.model.places.all.find(({ noticeId }) => noticeId)!;
  act(() => $navigate('EnterNotifyDetail', { enterNoticeId: place.noticeId!, status: 'WAITING_FOR_DEPART' }));
  await pass(500);
  expect(screen.getByRole('button', { name: '去发车' })).toBeOnTheScreen();
  await press('更多操作');
  fireEvent.press(screen.getByRole('menuitem', { name: '取消进场通知' }));
  await pass(500);
  await press('确定');
  expect(screen.getByText('已取消')).toBeOnTheScreen();
  expect(screen.queryByRole('button', { name: '去发车' })).toBeNull();
});

test('a sheet that the server doesn’t let pass keeps its question, until that is left', async () => {
  await openScreen('EnterWork', undefined, DELIVERY_BD);
  const { records } = await api.enterConfirm.list({ status: 'WAITING_EXAMINE' });
  const { enterConfirmId } = records[0]!;
  act(() => $navigate('EnterConfirmDetail', { enterConfirmId }));
  await pass(500);
  await api.enterConfirm.examinePass({ enterConfirmId });
  await press('审核通过');
  await press('确认');
  expect(screen.getByText('确认单状态已变化，请刷新后重试')).toBeOnTheScreen();
  await press('稍后');
  expect(screen.queryByRole('button', { name: '确认' })).toBeNull();
  expect(screen.getByText('已确认')).toBeOnTheScreen();
});

test('what is ticked stays so while the lists load again', async () => {
  const gateway = await openScreen('EnterWork', undefined, DELIVERY_BD);
  const machine = gateway.model.serviceDevices.all.find(({ status }) => status === 'ALREADY_DEPART')!;
  act(() => $navigate('EnterApplyDetail', { enterApplyId: machine.enter.applyId }));
  await pass(500);
  fireEvent.press(screen.getByText('进场设备清单'));
  await pass(500);
  const all = () => screen.getByRole('checkbox', { name: '全选' });
  fireEvent.press(all());
  await show('已到达');
  await show('已发车');
  expect(all()).toBeChecked();
  expect(screen.getByRole('button', { name: '确认到达' })).toBeEnabled();
});

test('machines that were handed over don’t stand there as before while nobody can tell how they stand', async () => {
  const gateway = await openScreen('EnterWork', undefined, DELIVERY_BD);
  const { enter, serialNumber } = gateway.model.serviceDevices.all.find(
    ({ status, qrCode }) => status === 'ALREADY_ARRIVE' && !qrCode,
  )!;
  act(() => $navigate('EnterApplyDetail', { enterApplyId: enter.applyId }));
  await pass(500);
  fireEvent.press(screen.getByText('进场设备清单'));
  await pass(500);
  await show('已到达');
  fireEvent.press(screen.getByRole('checkbox', { name: '全选' }));
  await press('发起进场确认');
  screen.queryAllByPlaceholderText('填写超时原因').forEach(input => fireEvent.changeText(input, '堵车'));
  gateway.lose('enter.deviceList');
  await press('提交');
  expect(screen.getByText('已提交！')).toBeOnTheScreen();
  expect(screen.queryByText(serialNumber)).toBeNull();
  await press('刷新');
  expect(screen.getByText('暂无数据')).toBeOnTheScreen();
});

test('an open list of devices that is asked for another notice begins anew, at its first tab', async () => {
  const gateway = await openScreen('EnterWork', undefined, DELIVERY_BD);
  const [one, other] = gateway.model.serviceDevices.all.filter(({ status }) => status === 'ALREADY_DEPART');
  for (const { enter, serialNumber } of [one!, other!]) {
    act(() => $navigate('EnterNotifyDeviceList', { enterNoticeId: enter.noticeId, tenantId: '' }));
    await pass(500);
    expect(screen.getByRole('tab', { selected: true })).toHaveAccessibleName('已发车');
    expect(screen.getByText(serialNumber)).toBeOnTheScreen();
    if (serialNumber === one!.serialNumber) await show('已到达');
  }
  expect(screen.queryByText(one!.serialNumber)).toBeNull();
});

test('a device that the customer confirmed by code is no longer offered, though the answer was lost', async () => {
  const gateway = await openScreen('EnterWork', undefined, DELIVERY_BD);
  const machine = gateway.model.serviceDevices.all.find(
    ({ status }) => status === 'WAITING_CONFIRM_APPROACH',
  )!;
  act(() => $navigate('EnterApplyDetail', { enterApplyId: machine.enter.applyId }));
  await pass(500);
  fireEvent.press(screen.getByText('进场设备清单'));
  await pass(500);
  await show('待确认进场');
  expect(screen.getByText(machine.serialNumber)).toBeOnTheScreen();
  await press('提醒客户确认');
  await press('验证码确认');
  expect(screen.getByText(/^已发送至 .*，有效期10分钟$/)).toBeOnTheScreen();
  gateway.lose('user.sendSmsCaptchaOnlyThird');
  await press('获取验证码');
  expect(screen.getByText('网络连接错误！')).toBeOnTheScreen();
  await pass(60_000);
  await press('重新发送');
  expect(screen.getByText(/^已发送至 /)).toBeOnTheScreen();
  fireEvent.changeText(screen.getByLabelText('验证码'), '123456');
  gateway.lose('enterConfirm.enterConfirmAdd');
  await press('确定');
  await press('关闭');
  expect(screen.queryByText(machine.serialNumber)).toBeNull();
});
