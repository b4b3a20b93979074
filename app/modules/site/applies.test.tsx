import { act, fireEvent, screen } from '@testing-library/react-native';
import { openScreen, advanceTime } from '@tests/openScreen';
import { fill, press } from '@tests/press';
import { recordRequests } from '@tests/recordRequests';
import dayjs from 'dayjs';
import { api } from '@/api/api';
import type { EndpointName } from '@/api/endpoints';
import { navigationRef } from '@/navigation/NavigationService';
import { events } from '@/services/events';
import type { FeatureScreen, Screens } from '@/services/screens';

const DELIVERY_BD = '13800000003';

/** Opens a tab. Its text alone isn't unique, as devices in the lists show the same words as their state. */
const show = async (tab: string) => {
  fireEvent.press(screen.getByRole('tab', { name: tab }));
  await advanceTime(500);
};

test('fills in the freight agreed in the order, unless the user has typed an amount meanwhile', async () => {
  const gateway = await openScreen('NewApply', { customerOrderId: '350021' }, DELIVERY_BD);
  screen.getAllByRole('checkbox').forEach(box => fireEvent.press(box));
  await advanceTime(500);
  await press('下一步');
  const freight = () => screen.getByPlaceholderText('填写往返运费').props.value as string;
  expect(Number(freight())).toBeGreaterThan(0);

  await press('返回');
  const release = gateway.holdResponse('enter.getDefaultLogisticsAmount');
  await press('下一步');
  fill('填写往返运费', '999');
  release();
  await advanceTime(500);
  expect(freight()).toBe('999');
});

test.each<[FeatureScreen, customerOrderId: string]>([
  ['NewApply', '350021'],
  ['LeagueNewApply', '370005'],
  ['ExitNewApply', '350011'],
  ['LeagueExitNewApply', '370003'],
])('%s sends the address from the map and the suggested contact', async (name, customerOrderId) => {
  const { model } = await openScreen(name, { customerOrderId }, DELIVERY_BD);
  await press(/^(用车|装车)地址/);
  const { onSelectChange } = navigationRef.getCurrentRoute()!.params as Screens['AddressPickerPage'];
  const place = model.warehouses.all[0]!.addr;
  act(() => {
    $goBack();
    onSelectChange?.(place);
  });
  await advanceTime(500);
  fireEvent.press(screen.getAllByRole('checkbox').at(-1)!);
  await advanceTime(500);
  await press('下一步');
  if (name === 'LeagueNewApply') await press('继续进场');

  fireEvent(screen.getByPlaceholderText(/^填写现场/), 'focus');
  await advanceTime(1000);
  const person = screen.getAllByText(/，1\d{10}$/).at(-1)!;
  const [firstContactsName, firstContactsPhone] = (person.props as { children: string }).children.split('，');
  fireEvent.press(person);
  while (screen.queryAllByRole('button', { name: /请选择日期$/ }).length) {
    await press(/请选择日期$/, '确定');
  }
  screen.queryAllByPlaceholderText('填写往返运费').forEach(input => fireEvent.changeText(input, '100'));
  const sent = recordRequests();
  await press(/^(提交|发起退场)$/);
  expect(screen.getByText('提交成功！')).toBeOnTheScreen();
  expect(sent.add ?? sent.launch).toMatchObject({
    firstContactsName,
    firstContactsPhone,
    deliveryAddress: name.startsWith('League') ? { ...place, detailedAddress: place.address } : place,
  });
});

test('passes a joint venture’s machines on exactly as the server returned them', async () => {
  const customerOrderId = '370003';
  await openScreen('LeagueExitNewApply', { customerOrderId }, DELIVERY_BD);
  const { applyDevices, projectAddr } = await api.exit.leagueExitPreApplyInfo({ customerOrderId });
  fireEvent.press(screen.getByRole('checkbox', { name: applyDevices[0]!.customerSellItemName }));
  await advanceTime(500);
  await press('下一步');
  const { devicesList, deliveryAddress } = navigationRef.getCurrentRoute()!
    .params as Screens['LeagueExitNewApplyConfirm'];
  expect(devicesList.map(({ item }) => item)).toEqual([applyDevices[0]]);
  expect(deliveryAddress).toEqual(projectAddr);
});

test('returns to the last valid count when the user enters more machines than there are', async () => {
  await openScreen('LeagueExitNewApply', { customerOrderId: '370003' }, DELIVERY_BD);
  const count = () => screen.getAllByLabelText('本次申请退场').at(-1)!;
  for (const text of ['2', '99']) fireEvent.changeText(count(), text);
  await advanceTime(500);
  expect(screen.getByText(/^本次申请退场应为1~\d+台$/)).toBeOnTheScreen();
  fireEvent(count(), 'blur');
  await advanceTime(1500);
  fireEvent.press(screen.getAllByRole('checkbox').at(-2)!);
  await press('下一步');
  expect(screen.getByText('2 台')).toBeOnTheScreen();
});

test('asking for an entry confirmation sends the latest fees of each machine', async () => {
  const gateway = await openScreen('EnterWork', undefined, DELIVERY_BD);
  const { id, enter } = gateway.model.serviceDevices.all.find(({ status }) => status === 'ALREADY_ARRIVE')!;
  const params = { enterApplyId: enter.applyId, preEntryTime: '2099-01-01 08:00:00', serviceDeviceIds: [id] };
  act(() => $navigate('EnterConfirm', params as never));
  await advanceTime(500);
  const sent = recordRequests();
  const fee = (serviceDeviceId: string | number, amountCustomer: string) =>
    act(() =>
      events.emit('H5_PERFORMANCE_FEE_BACK', {
        // The web page may send the id as a number.
        feeItemList: [
          { serviceDeviceId: serviceDeviceId as string, feeItemAdditionList: [{ amountCustomer }] },
        ],
      }),
    );
  fee(Number(id), '12');
  expect(screen.getByText('共1项，合计12元')).toBeOnTheScreen();
  fee(id, '300.5');
  fee('another', '7');
  // When the fee page is opened again, it gets the fees that were entered before.
  await press('附加费用，共1项，合计300.5元');
  expect(navigationRef.getCurrentRoute()!.params).toMatchObject({
    uri: `/fee/create/${id}?type=enter`,
    feeItemList: [{ feeItemAdditionList: [{ amountCustomer: '300.5' }] }],
  });
  act(() => $goBack());
  await press('提交');
  expect(sent.launch).toMatchObject({
    feeItemList: [{ serviceDeviceId: id, feeItemAdditionList: [{ amountCustomer: '300.5' }] }],
    devices: [{ serviceDeviceId: id, serviceFee: '' }],
  });
});

test.each([
  ['today', 0, '已提交！'],
  ['tomorrow', 1, '未到退租日期，不可发起退场确认'],
])(
  'an exit can be confirmed from the last day of the lease on, not earlier: the lease ends %s',
  async (_day, days, message) => {
    const { model } = await openScreen('ExitWork', undefined, DELIVERY_BD);
    const { exit, serialNumber } = model.serviceDevices.all.find(({ status }) => status === 'WAITING_QUIT')!;
    const exitApplyId = exit.applyId!;
    const preLeaseEndTime = dayjs().add(days, 'day').endOf('day').format('YYYY-MM-DD HH:mm:ss');
    Object.assign(model.exitApplies.get(exitApplyId), { preLeaseEndTime });
    act(() => $navigate('ExitApplyDetail', { exitApplyId }));
    await advanceTime(500);
    await press('退场设备清单');
    fireEvent.press(screen.getByRole('checkbox', { name: serialNumber }));
    await press('发起退场确认');
    const sent = recordRequests();
    await press('提交');
    expect(screen.getByText(message)).toBeOnTheScreen();
    expect('launch' in sent).toBe(days === 0);
  },
);

test('a cancelled notice no longer offers 去发车, although the screen was opened with its former status', async () => {
  const gateway = await openScreen('EnterWork', undefined, DELIVERY_BD);
  const awaited = gateway.model.awaitedMachines.all.find(({ noticeId }) => noticeId)!;
  act(() =>
    $navigate('EnterNotifyDetail', { enterNoticeId: awaited.noticeId!, status: 'WAITING_FOR_DEPART' }),
  );
  await advanceTime(500);
  expect(screen.getByRole('button', { name: '去发车' })).toBeOnTheScreen();
  await press('更多操作', '取消进场通知', '确定');
  expect(screen.getByText('已取消')).toBeOnTheScreen();
  expect(screen.queryByRole('button', { name: '去发车' })).toBeNull();
});

test('when the server refuses an approval, the dialog stays open with the reason until it is dismissed', async () => {
  await openScreen('EnterWork', undefined, DELIVERY_BD);
  const { records } = await api.enterConfirm.list({ status: 'WAITING_EXAMINE' });
  const { enterConfirmId } = records[0]!;
  act(() => $navigate('EnterConfirmDetail', { enterConfirmId }));
  await advanceTime(500);
  await api.enterConfirm.examinePass({ enterConfirmId });
  await press('审核通过', '确认');
  expect(screen.getByText('确认单状态已变化，请刷新后重试')).toBeOnTheScreen();
  await press('稍后');
  expect(screen.queryByRole('button', { name: '确认' })).toBeNull();
  expect(screen.getByText('已确认')).toBeOnTheScreen();
});

test('ticked devices stay ticked while the lists reload', async () => {
  const gateway = await openScreen('EnterWork', undefined, DELIVERY_BD);
  const machine = gateway.model.serviceDevices.all.find(({ status }) => status === 'ALREADY_DEPART')!;
  act(() => $navigate('EnterApplyDetail', { enterApplyId: machine.enter.applyId }));
  await advanceTime(500);
  await press('进场设备清单');
  const all = () => screen.getByRole('checkbox', { name: '全选' });
  fireEvent.press(all());
  await show('已到达');
  await show('已发车');
  expect(all()).toBeChecked();
  expect(screen.getByRole('button', { name: '确认到达' })).toBeEnabled();
});

test('a device list that fails to reload after a handover offers 刷新 instead of the outdated devices', async () => {
  const gateway = await openScreen('EnterWork', undefined, DELIVERY_BD);
  const { enter, serialNumber } = gateway.model.serviceDevices.all.find(
    ({ status, qrCode }) => status === 'ALREADY_ARRIVE' && !qrCode,
  )!;
  act(() => $navigate('EnterApplyDetail', { enterApplyId: enter.applyId }));
  await advanceTime(500);
  await press('进场设备清单');
  await show('已到达');
  fireEvent.press(screen.getByRole('checkbox', { name: '全选' }));
  await press('发起进场确认');
  screen.queryAllByPlaceholderText('填写超时原因').forEach(input => fireEvent.changeText(input, '堵车'));
  gateway.loseResponse('enter.deviceList');
  await press('提交');
  expect(screen.getByText('已提交！')).toBeOnTheScreen();
  expect(screen.queryByText(serialNumber)).toBeNull();
  await press('刷新');
  expect(screen.getByText('暂无数据')).toBeOnTheScreen();
});

test('opening the device list for another notice shows its first tab again', async () => {
  const gateway = await openScreen('EnterWork', undefined, DELIVERY_BD);
  const [one, other] = gateway.model.serviceDevices.all.filter(({ status }) => status === 'ALREADY_DEPART');
  for (const { enter, serialNumber } of [one!, other!]) {
    act(() => $navigate('EnterNotifyDeviceList', { enterNoticeId: enter.noticeId, tenantId: '' }));
    await advanceTime(500);
    expect(screen.getByRole('tab', { selected: true })).toHaveAccessibleName('已发车');
    expect(screen.getByText(serialNumber)).toBeOnTheScreen();
    if (serialNumber === one!.serialNumber) await show('已到达');
  }
  expect(screen.queryByText(one!.serialNumber)).toBeNull();
});

test('devices confirmed by SMS code disappear from the list even if the response was lost', async () => {
  const gateway = await openScreen('EnterWork', undefined, DELIVERY_BD);
  const { serviceDevices, enterConfirmations } = gateway.model;
  const machine = serviceDevices.all.find(({ status }) => status === 'WAITING_CONFIRM_APPROACH')!;
  const { id } = serviceDevices.add({ ...machine, serialNumber: '10000099' });
  enterConfirmations.all.find(({ deviceIds }) => deviceIds.includes(machine.id))!.deviceIds.push(id);
  act(() => $navigate('EnterApplyDetail', { enterApplyId: machine.enter.applyId }));
  await advanceTime(500);
  await press('进场设备清单');
  await show('待确认进场');
  expect(screen.getByText(machine.serialNumber)).toBeOnTheScreen();
  await press('提醒客户确认', '验证码确认全部 2 台');
  expect(screen.getByText(/^已发送至 .*，有效期10分钟$/)).toBeOnTheScreen();
  gateway.loseResponse('user.sendSmsCaptchaOnlyThird');
  await press('获取验证码');
  expect(screen.getByText('网络连接错误！')).toBeOnTheScreen();
  await advanceTime(60_000);
  await press('重新发送');
  expect(screen.getByText(/^已发送至 /)).toBeOnTheScreen();
  fireEvent.changeText(screen.getByLabelText('验证码'), '123456');
  gateway.loseResponse('enterConfirm.enterConfirmAdd');
  await press('确定', '关闭');
  expect(screen.queryByText(machine.serialNumber)).toBeNull();
});

/** A sample record whose work hasn't started: the tab that lists it, its details screen and that screen's parameter. */
interface Begun {
  list: string;
  name: FeatureScreen;
  id: object;
}

const COMING: Begun = { list: '进场申请', name: 'EnterApplyDetail', id: { enterApplyId: '440016' } };
const LEAVING: Begun = { list: '退场申请', name: 'ExitApplyDetail', id: { exitApplyId: '445008' } };
const BRINGING: Begun = { list: '进场通知', name: 'EnterNotifyDetail', id: { enterNoticeId: '450017' } };
const FETCHING: Begun = { list: '退场通知', name: 'ExitNotifyDetail', id: { exitNoticeId: '455008' } };

test.each<[EndpointName, Begun, presses: (string | RegExp)[], sent: object, outcome: string]>([
  ['enter.enterApplyCancel', COMING, ['取消', '确定'], COMING.id, '已取消'],
  ['exit.exitApplyCancel', LEAVING, ['取消', '确定'], LEAVING.id, '已取消'],
  [
    'enter.distributeBD',
    COMING,
    ['分配交付BD', /^黄立新/, '确定'],
    { ...COMING.id, deliverBdId: '1010' },
    '交付BD：黄立新',
  ],
  [
    'exit.distributeBD',
    LEAVING,
    ['分配交付BD', /^黄立新/, '确定'],
    { ...LEAVING.id, deliverBdId: '1010' },
    '交付BD：黄立新',
  ],
  [
    'enterNotice.updateCarrier',
    BRINGING,
    ['更换承运方', '确认'],
    { id: '450017', logisticsMethod: 'TENANT' },
    '承运方：商户物流',
  ],
  [
    'exitNotice.exitUpdateCarrier',
    FETCHING,
    ['更换承运方', '确认'],
    { id: '455008', logisticsMethod: 'PLATFORM' },
    '承运方：平台物流',
  ],
])('%s: the result shows at once, and in the list', async (endpoint, begun, presses, form, outcome) => {
  const { list, name, id } = begun;
  const work = list.startsWith('进场') ? 'EnterWork' : 'ExitWork';
  const { successfulRequests } = await openScreen(work, undefined, DELIVERY_BD);
  await show(list);
  const shown = () => screen.queryAllByText(outcome).length;
  const before = shown();
  act(() => $navigate(name, id as never));
  await advanceTime(500);
  const sent = recordRequests();
  await press('更多操作', ...presses);
  expect(successfulRequests).toContain(endpoint);
  expect(Object.values(sent)).toContainEqual(form);
  expect(shown()).toBe(1);
  act(() => $goBack());
  await advanceTime(500);
  expect(shown()).toBe(before + 1);
});

test.each<[way: string, FeatureScreen, apply: Record<string, string>]>([
  ['进场', 'EnterApplyDetail', { enterApplyId: '440010' }],
  ['退场', 'ExitApplyDetail', { exitApplyId: '445007' }],
])('asks the customer’s signer to confirm the %s by a link or a text message', async (way, name, apply) => {
  await openScreen('EnterWork', undefined, DELIVERY_BD);
  act(() => $navigate(name, apply as never));
  await advanceTime(500);
  await press(`${way}设备清单`);
  await show(`待确认${way}`);
  const sent = recordRequests();
  const share = jest.fn(() => Promise.resolve());
  Object.assign(navigator, { share });
  await press('提醒客户确认', /^分享确认链接/);
  const text: unknown = expect.stringContaining(Object.values(apply)[0]!);
  expect(share).toHaveBeenCalledWith({ title: '确认链接', text });
  await press('发送短信通知');
  expect(sent['send-notice-msg']).toEqual({ customerConfirmId: expect.any(String) as string, ...apply });
  expect(screen.getByText('短信已发送！')).toBeOnTheScreen();
});

test.each<[FeatureScreen, record: object, tab: string, button: string, opens: string, params: object]>([
  [
    'EnterApplyDetail',
    { enterApplyId: '440010' },
    '全部',
    '修改进场信息',
    'ChangeEnterInfo',
    { serviceDeviceId: '390021' },
  ],
  [
    'EnterApplyDetail',
    { enterApplyId: '440013' },
    '全部',
    '修改',
    'CustomWebView',
    { uri: '/delivery/device', tabStatus: 'ALL', serviceDeviceId: '390024' },
  ],
  [
    'EnterNotifyDetail',
    { enterNoticeId: '450016' },
    '已发车',
    '修改物流与设备',
    'CustomWebView',
    { uri: '/delivery', status: 'ALREADY_DEPART', enterNoticeId: '450016', logisticsId: '460016' },
  ],
  [
    'ExitApplyDetail',
    { exitApplyId: '445007' },
    '全部',
    '修改退场信息',
    'ChangeExitInfo',
    { serviceDeviceId: '390007' },
  ],
  [
    'ExitApplyDetail',
    { exitApplyId: '445008' },
    '待退租',
    '添加退场设备',
    'CustomWebView',
    { uri: '/exit/add-devices', customerOrderId: '350001', exitApplyId: '445008' },
  ],
])('%s %j, tab %s: %s opens the right screen', async (opened, record, tab, button, name, params) => {
  await openScreen(opened, record, DELIVERY_BD);
  await press(/^[进退]场设备清单$/);
  await show(tab);
  await press(button);
  expect(navigationRef.getCurrentRoute()).toMatchObject({ name, params });
});

test('refusing a device sends the result of its label check, and an explanation typed for another reason', async () => {
  const { model } = await openScreen('EnterWork', undefined, DELIVERY_BD);
  const machine = model.serviceDevices.all.find(({ status }) => status === 'ALREADY_ARRIVE')!;
  act(() => $navigate('EnterDeviceList', { enterApplyId: machine.enter.applyId } as never));
  await advanceTime(500);
  const device = { serviceDeviceId: machine.id, checkScanTxt: '二维码ID不匹配' } as never;
  act(() => events.emit('H5_QR_CODE_LANDING', { tabStatus: 'ALL', button: '拒绝进场', device }));
  await advanceTime(500);
  await press('请选择', '其他');
  fill('填写详细说明', '漏油');
  await press('其他', '设备故障');
  const sent = recordRequests();
  await press('确认');
  expect(sent.refuse).toMatchObject({
    serviceDeviceId: machine.id,
    refuseEnterRemarks: null,
    refuseEnterDesc: '漏油',
    deviceLog: '二维码ID不匹配',
  });
});

test('choosing 无需索赔 also deletes the stored claim on the server', async () => {
  const { model } = await openScreen('ChangeExitInfo', { serviceDeviceId: '390007' }, DELIVERY_BD);
  expect(screen.getByDisplayValue('1200')).toBeOnTheScreen();
  await press('无需索赔');
  const sent = recordRequests();
  await press('保存');
  expect(sent.edit).toMatchObject({ isCompensate: false, compensateAmount: '', compensateReason: '' });
  expect(model.serviceDevices.get('390007').exit.compensateAmount).toBeUndefined();
});
