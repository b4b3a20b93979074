import { samplePicture } from '@gateway/areas/files/samplePicture';
import { act, screen } from '@testing-library/react-native';
import { openScreen, openScreenNames, advanceTime } from '@tests/openScreen';
import { fill, press } from '@tests/press';
import { recordRequests } from '@tests/recordRequests';
import { api } from '@/api/api';
import { navigationRef } from '@/navigation/NavigationService';
import { divisionsOf } from '@/services/places/divisions';

const BDS = { customer: '13800000001', tenant: '13800000002', league: '13800000001' };

test('an order without machines on the site still shows the devices that were agreed', async () => {
  const { model } = await openScreen('OrderDetails', { id: '350002', orderType: 'customer' });
  await press('设备信息');
  const { devices } = model.opportunities.get(model.customerOrders.get('350002').opportunityId);
  expect(devices).not.toHaveLength(0);
  for (const { deviceName = '' } of devices) expect(screen.getByText(deviceName)).toBeOnTheScreen();
});

test('the header of an order shows the customer and the site', async () => {
  const { model } = await openScreen('OrderDetails', { id: '350002', orderType: 'customer' });
  const { projectId } = model.opportunities.get(model.customerOrders.get('350002').opportunityId);
  const { districtName = '' } = divisionsOf(model.projects.get(projectId).projectAddr);
  expect(screen.getByText(new RegExp(`^施工地点：.+${districtName}$`))).toBeOnTheScreen();
  const { partyBName = '' } = (await api.order.customerOrderDetails({ id: '350002' })).basic ?? {};
  // Once in the header, and once among the parties.
  expect(screen.getAllByText(partyBName)).toHaveLength(2);
});

test('设备报停 on a merchant’s order suspends machines of the customer’s order', async () => {
  const { model } = await openScreen('OrderDetails');
  const { id, opportunityId } = model.tenantOrders.all.find(({ status }) => status === 'COMPLETED_SIGN')!;
  act(() => $navigate('OrderDetails', { id, orderType: 'tenant' }));
  await advanceTime(500);
  await press('更多操作', '设备报停');
  const { id: customerOrderId } = model.customerOrders.all.find(
    order => order.opportunityId === opportunityId,
  )!;
  expect(navigationRef.getCurrentRoute()).toMatchObject({
    name: 'ApplySuspensionType',
    params: { customerOrderId },
  });
});

test.each([
  ['customer', 'APPROVE_IN', '审批进度', 'order.enterApprovalResultList'],
  ['tenant', 'APPROVE_IN', '审批进度', 'order.tenantOrderApprovalProgress'],
  ['tenant', 'APPROVE_NO_PASS', '审批结果', 'order.tenantOrderApprovalResult'],
  ['league', 'APPROVE_IN', '审批进度', 'leagueOrder.orderApprovalResultList'],
] as const)(
  'the approval of a %s order in the state %s is loaded once when it is opened',
  async (side, status, action, endpoint) => {
    const { model, successfulRequests } = await openScreen('Order', undefined, BDS[side]);
    const { id } = Object.assign(model[`${side}Orders`].all[0]!, { status });
    const details = side === 'league' ? 'LeagueOrderDetails' : 'OrderDetails';
    act(() => $navigate(details, { id, orderType: side }));
    await advanceTime(500);
    await press('更多操作', action);
    expect(screen.getByText(/^审批人/)).toBeOnTheScreen();
    expect(successfulRequests.filter(name => name === endpoint)).toHaveLength(1);
  },
);

test('after a reassignment an order belongs to the new BD, and 转交 is no longer offered', async () => {
  const { model } = await openScreen('OrderDetails', { id: '350002', orderType: 'customer' });
  const sent = recordRequests();
  await press('更多操作', '转交', '刘海波 - 华东销售部', '确定');
  expect(sent.transfer).toEqual({ ids: ['350002'], salesBdId: '1005', salesBdName: '刘海波' });
  expect(model.customerOrders.get('350002').salesBdId).toBe('1005');
  await press('更多操作');
  expect(screen.queryByText('转交')).toBeNull();
});

test('an order for online signing can be switched to signing on paper', async () => {
  await openScreen('OrderDetails', { id: '350002', orderType: 'customer' });
  const sent = recordRequests();
  await press('更多操作', '切换签约方式', '线下签约');
  expect(sent['switch-sign']).toEqual({ id: '350002', signMethod: 'OFFLINE_SIGN' });
  expect(screen.getByText('待签约(线下)')).toBeOnTheScreen();
});

test('a merchant’s order on paper that was rejected can be submitted again unchanged', async () => {
  const { model } = await openScreen('Order', undefined, BDS.tenant);
  const order = model.tenantOrders.all.find(({ status }) => status === 'APPROVE_NO_PASS')!;
  order.paper!.orderContractsType = 'ZERO_RENTAL_ORDER_CONTRACTS';
  act(() => $navigate('OrderDetails', { id: order.id, orderType: 'tenant' }));
  await advanceTime(500);
  await press('更多操作', '上传签约文件');
  const { paper } = order;
  await press('确认并提交审批');
  expect(order).toMatchObject({ status: 'APPROVE_IN', paper });
  expect(openScreenNames()).toEqual(['Start', 'Order', 'OrderDetails']);
});

test.each([
  ['customer', 'OrderDetails', 'order.customerOfflineSign'],
  ['tenant', 'OrderDetails', 'order.tenantOrderOfflineSign'],
  ['league', 'LeagueOrderDetails', 'leagueOrder.customerOfflineSign'],
] as const)(
  'after a lost response, a %s order on paper counts as submitted only if the form still has what was sent',
  async (side, details, endpoint) => {
    const { model, loseResponse } = await openScreen('Order', undefined, BDS[side]);
    const order = model[`${side}Orders`].all[0]!;
    const paper = {
      orderContractsType: 'STANDARD_ORDER_CONTRACTS',
      orderAttachmentList: [...samplePicture('第一页'), ...samplePicture('第二页')],
      signDate: '2024-03-01',
    };
    Object.assign(order, { status: 'APPROVE_NO_PASS', signMethod: 'OFFLINE_SIGN', paper });
    model[`${side}Contracts`].change(order.contractId, { status: 'HAVE_SIGN' });
    act(() => $navigate(details, { id: order.id, orderType: side }));
    await advanceTime(500);
    await press('更多操作', '上传签约文件');
    loseResponse(endpoint);
    await press('确认并提交审批');
    expect(order.status).toBe('APPROVE_IN');

    await press('标准订单合同', '他方合同');
    for (let times = 0; times < 2; times++) {
      await press('确认并提交审批');
      expect(screen.getByText(/^此前的提交没有收到服务器的答复，可能已经生效。/)).toBeOnTheScreen();
      await press('确定');
    }
    expect(screen.queryByText('已提交审批')).toBeNull();

    await press('他方合同', '标准订单合同', '确认并提交审批');
    expect(screen.getByText('已提交审批')).toBeOnTheScreen();
    expect(openScreenNames()).toEqual(['Start', 'Order', details]);
  },
);

test('confirming that a merchant has signed on paper only needs the date', async () => {
  const { model } = await openScreen('TenantOrderSign', { id: '385004' }, BDS.tenant);
  await press('请选择日期', '确定', '确认签约');
  expect(openScreenNames()).toEqual(['Start']);
  expect(model.tenantOrders.get('385004').status).toBe('APPROVE_IN');
});

test('a customer’s first order on paper includes the contract, which can’t have a later date', async () => {
  const { model } = await openScreen('Order');
  const order = model.customerOrders.all.find(
    ({ status, signMethod }) => status === 'WAIT_SIGN' && signMethod === 'OFFLINE_SIGN',
  )!;
  model.customerContracts.change(order.contractId, { status: 'WAIT_SIGN' });
  const sent = recordRequests();
  const upload = async (contractSignDate: string) => {
    order.paper = {
      orderContractsType: 'STANDARD_ORDER_CONTRACTS',
      orderAttachmentList: samplePicture('订单'),
      signDate: '2024-03-01',
      contracts: samplePicture('合同'),
      contractSignDate,
    };
    act(() => $push('OrderDetails', { id: order.id, orderType: 'customer' }));
    await advanceTime(500);
    await press('更多操作', '上传签约文件', '确认并提交审批');
  };
  await upload('2024-03-02');
  expect(screen.getAllByText('合同签约日期不能晚于订单签约日期')[0]).toBeOnTheScreen();
  expect(sent).not.toHaveProperty('offline-sign');
  await upload('2024-03-01');
  expect(sent['offline-sign']).toMatchObject({
    contractId: order.contractId,
    signContract: true,
    contracts: samplePicture('合同'),
    contractSignDate: '2024-03-01',
  });
  expect(order.status).toBe('APPROVE_IN');
});

test('if the customer has signed meanwhile, 通知客户签约 refreshes the order', async () => {
  const { model } = await openScreen('OrderDetails', { id: '350002', orderType: 'customer' });
  expect(screen.getByText('待签约(线上)')).toBeOnTheScreen();
  await press('更多操作', '通知客户签约');
  model.customerOrders.change('350002', { status: 'COMPLETED_SIGN' });
  await press('通知客户签约');
  expect(screen.getByText('已签约(线上)')).toBeOnTheScreen();
});

test('closing the dialog for the signing method refreshes the order', async () => {
  const { model } = await openScreen('OrderDetails', { id: '350002', orderType: 'customer' });
  await press('更多操作', '切换签约方式');
  model.customerOrders.change('350002', { status: 'COMPLETED_SIGN' });
  await press('关闭');
  expect(screen.getByText('已签约(线上)')).toBeOnTheScreen();
});

test.each([
  ['customer', '客户'],
  ['tenant', '商户'],
] as const)(
  'if order and contract have to be signed together, a banner says whether the %s can sign online',
  async (side, word) => {
    const { model } = await openScreen('OrderDetails');
    const { id, contractId = '' } = model[`${side}Orders`].all.find(({ status }) => status === 'WAIT_SIGN')!;
    model[`${side}Contracts`].change(contractId, { status: 'WAIT_SIGN' });
    const open = async (realNameAuth: 'VERIFIED' | 'UN_VERIFIED') => {
      for (const party of [...model.enterprises.all, ...model.signers.all])
        Object.assign(party, { realNameAuth });
      act(() => $push('OrderDetails', { id, orderType: side }));
      await advanceTime(500);
    };
    await open('VERIFIED');
    expect(screen.getByText(`${word}已认证，可在线签署合同和订单。`)).toBeOnTheScreen();
    await open('UN_VERIFIED');
    expect(screen.getByText(`${word}未认证，请下载打印合同及订单，一同签署。`)).toBeOnTheScreen();
  },
);

test.each([
  // The code is for the amount that is still due.
  [
    'LeagueOrderDetails',
    '370001',
    '收款码',
    { id: '370001', isLeague: true, amount2Received: expect.any(Number) as number },
  ],
  // For an enterprise, the user enters the amount.
  ['LeagueOrderDetails', '370004', '收款码', { id: '370004', isLeague: true, amount2Received: null }],
  ['OrderDetails', '350002', '收款码', { id: '350002', type: 'order' }],
  ['OrderDetails', '350002', '创建费用单', { uri: '/fee/add/350002' }],
] as const)('on %s with the id %s, %s opens a screen for that order', async (name, id, action, params) => {
  await openScreen(name, { id, orderType: 'customer' });
  await press('更多操作', action);
  expect(navigationRef.getRootState()?.routes[2]?.params).toMatchObject(params);
});

test('a new payment code is for what is due after a payment that came while the order was open', async () => {
  const { model, actOutside } = await openScreen('LeagueOrderDetails', { id: '370001' });
  await press('更多操作', '收款码', '修改金额');
  fill('请填写收款金额', '10000');
  await press('生成二维码', '返回');
  actOutside('客户扫码付款', model.paymentCodes.all[0]!.id);
  await press('更多操作', '收款码', '重新生成', '确定');
  expect(screen.getByText('¥84400')).toBeOnTheScreen();
});
