import { act, fireEvent, screen } from '@testing-library/react-native';
import { openScreen, openScreenNames, advanceTime } from '@tests/openScreen';
import { fill, press } from '@tests/press';
import { recordRequests } from '@tests/recordRequests';
import dayjs from 'dayjs';
import type { EndpointName } from '@/api/endpoints';
import { http } from '@/api/fetchFactory';
import { SPRING_FESTIVAL_EVE_DATES } from '@/config/enums/suspensionEnums';
import { matchesCustomerTerms } from './form/confirmMerchant';

const DELIVERY_BD = '13800000003';

/** Opens the details of a suspension with this status on top of the list. */
async function openSuspension(side: 'customer' | 'tenant', status: string) {
  const gateway = await openScreen('ApplySuspensionList', undefined, DELIVERY_BD);
  const { customerSuspensions, tenantSuspensions } = gateway.model;
  const all = side === 'customer' ? customerSuspensions.all : tenantSuspensions.all;
  const suspension = all.find(one => one.status === status && one.type !== 'SPRING_FESTIVAL')!;
  const details = side === 'customer' ? 'CustomerApplySuspensionDetail' : 'TenantApplySuspensionDetail';
  act(() => $navigate(details, { id: suspension.id }));
  await advanceTime(500);
  return { gateway, suspension };
}

test.each<['customer' | 'tenant', string, presses: string[], EndpointName, shown: string]>([
  [
    'customer',
    'WAIT_CHECK',
    ['更多操作', '分配交付BD', '黄立新 13800000010', '确定'],
    'suspension.customerDistributeDeliverBD',
    '交付BD：黄立新',
  ],
  ['customer', 'WAIT_CHECK', ['发起审批', '发起审批'], 'suspension.initiateApprove', '审核中'],
  ['customer', 'CHECKING', ['查看审批进度'], 'suspension.queryApprovalResult', '审批中'],
  ['customer', 'REJECT', ['查看审批结果'], 'suspension.queryApprovalResult', '审批不通过'],
  ['customer', 'WAIT_SIGN', ['更多操作', '取消', '确定'], 'suspension.customerCancel', '已取消'],
  ['tenant', 'PENDING', ['更多操作', '取消', '确定'], 'suspension.tenantCancel', '已取消'],
  ['tenant', 'PENDING', ['报停设备明细'], 'suspension.tenantDeviceList', '共1台设备'],
])(
  'a suspension offers the next steps for its status: %s, %s, %j',
  async (side, status, presses, endpoint, shown) => {
    const { gateway } = await openSuspension(side, status);
    await press(...presses);
    expect(gateway.successfulRequests).toContain(endpoint);
    expect(screen.getByText(shown)).toBeOnTheScreen();
  },
);

test('the chosen signer can be sent the link, and then a text message', async () => {
  const { suspension } = await openSuspension('customer', 'WAIT_SIGN');
  const share = jest.fn(() => Promise.resolve());
  Object.assign(navigator, { share });
  const sent = recordRequests();
  await press('提醒客户签署', '林俊峰 139****7720', '分享签署链接');
  const text: unknown = expect.stringMatching(/^http/);
  expect(share).toHaveBeenCalledWith({ title: '设备报停签署链接', text });
  await press('提醒客户签署', '发送短信通知');
  expect(sent['send-notice-msg']).toEqual({ id: suspension.id, contactId: '820002' });
});

test('a signer without a phone number can be sent the link, but no text message', async () => {
  const { gateway } = await openSuspension('customer', 'WAIT_SIGN');
  gateway.model.authorizers.get('820002').authorizerPhone = '';
  const share = jest.fn(() => Promise.resolve());
  Object.assign(navigator, { share });
  await press('提醒客户签署', '林俊峰');
  expect(screen.getByRole('button', { name: '发送短信通知' })).toBeDisabled();
  await press('分享签署链接');
  expect(share).toHaveBeenCalled();
});

/** Opens the form for a new suspension, where the response of one endpoint is lost. */
async function openNewWithout(endpoint: EndpointName) {
  const gateway = await openScreen('ApplySuspensionList', undefined, DELIVERY_BD);
  const customerOrderId = gateway.model.customerOrders.all[0]!.id;
  gateway.loseResponse(endpoint);
  act(() => $navigate('ApplySuspensionEdit', { type: 'FORCE', customerOrderId }));
  await advanceTime(500);
}

test('contacts are suggested even if they failed to load when the form was opened', async () => {
  await openNewWithout('enter.firstContract');
  fireEvent(screen.getByPlaceholderText('请填写联系人姓名'), 'focus');
  await advanceTime(1000);
  expect(screen.getAllByText(/，1\d{10}$/).length).toBeGreaterThan(0);
});

test('a customer’s refused suspension is raised again as a new one, for which devices have to be chosen', async () => {
  const { gateway, suspension } = await openSuspension('customer', 'REJECT');
  expect(screen.getByText(suspension.rejectedReason!)).toBeOnTheScreen();
  await press('重新发起');
  // No devices are chosen yet, and the explanation isn't copied from the refused suspension.
  expect(screen.getByRole('button', { name: '提交' })).toBeDisabled();
  await press('全选', '提交');
  expect(screen.getAllByText('请填写报停原因说明')[0]).toBeOnTheScreen();
  fill('描述报停原因，提高审核效率', '停工检查延期');
  await press('提交');
  expect(screen.getByText('客户报停提交成功')).toBeOnTheScreen();
  await press('稍后发起');
  expect(gateway.model.customerSuspensions.all[0]).toMatchObject({
    status: 'WAIT_CHECK',
    reasonExplain: '停工检查延期',
    beginTime: suspension.beginTime,
  });
  expect(suspension.status).toBe('REJECT');
});

test.each([
  [undefined, ['春节报停', '维修报停', '不可抗力报停', '客户原因报停']],
  [
    ['FORCE', 'REPAIR'],
    ['维修报停', '不可抗力报停'],
  ],
])('if the server allows the types %j, these are offered: %j', async (allowed, types) => {
  await openScreen('ApplySuspensionList', undefined, DELIVERY_BD);
  http.interceptors.response.use(reply => {
    if (reply.config.url!.endsWith('/suspension-types'))
      Object.assign(reply.data as object, { data: allowed });
    return reply;
  });
  act(() => $navigate('ApplySuspensionType', { customerOrderId: '1' }));
  await advanceTime(500);
  const offered = screen.getAllByText(/报停$/).map(({ props }) => (props as { children: string }).children);
  expect(offered).toEqual(types);
});

test('without an id in the response, an edited suspension can still be approved, and a new one is confirmed', async () => {
  const { gateway, suspension } = await openSuspension('customer', 'WAIT_CHECK');
  http.interceptors.response.use(reply => {
    if (/suspension\/customer\/(update|submit)$/.test(reply.config.url!))
      Object.assign(reply.data as object, { data: null });
    return reply;
  });
  await press('更多操作', '修改', '提交', '发起审批');
  expect(suspension.status).toBe('CHECKING');

  const { orderId: customerOrderId } = gateway.model.customerSuspensions.get(suspension.id);
  act(() => $navigate('ApplySuspensionType', { customerOrderId }));
  await advanceTime(500);
  await press(/客户原因报停/, '全选');
  // The end, the beginning, which clears the end, and the end again.
  for (let time = 0; time < 3; time++) await press('请选择日期', '确定');
  fill('请填写联系人姓名', '林小芳');
  fill('请填写手机号', '13917040013');
  await press('请选择报停原因', '停工检查');
  fill('描述报停原因，提高审核效率', '停工检查延期');
  await press('提交');
  expect(screen.getByText('客户报停提交成功')).toBeOnTheScreen();
  expect(openScreenNames()).toEqual(['Start', 'ApplySuspensionList', 'CustomerApplySuspensionDetail']);
  expect(gateway.model.customerSuspensions.all[0]).not.toBe(suspension);
});

test('raising a merchant’s refused suspension again opens the new one in its place', async () => {
  const { gateway, suspension } = await openSuspension('tenant', 'REJECT');
  await press('重新发起', '确认提交', '提交');
  const [renewed] = gateway.model.tenantSuspensions.all;
  expect(renewed).toMatchObject({ status: 'WAIT_CONFIRM', deviceIds: suspension.deviceIds });
  expect(openScreenNames()).toEqual(['Start', 'ApplySuspensionList', 'TenantApplySuspensionDetail']);
  expect(screen.getByText(`报停编码：BT${renewed!.id}`)).toBeOnTheScreen();
});

test('devices with a festival suspension can only be chosen when that suspension is edited', async () => {
  // A festival ten days from now, whatever today is.
  SPRING_FESTIVAL_EVE_DATES.unshift(dayjs().add(10, 'day').format('YYYY-MM-DD'));
  const gateway = await openScreen('ApplySuspensionList', undefined, DELIVERY_BD);
  const { customerSuspensions } = gateway.model;
  const festival = customerSuspensions.all.find(({ type }) => type === 'SPRING_FESTIVAL')!;
  const { id, orderId: customerOrderId } = festival;
  const { serialNumber } = gateway.model.serviceDevices.get(festival.deviceIds[0]);
  const params = { type: 'SPRING_FESTIVAL', customerOrderId } as const;
  act(() => $navigate('ApplySuspensionEdit', params));
  await advanceTime(500);
  expect(screen.getByRole('checkbox', { name: serialNumber })).toBeDisabled();
  await press('全选');
  expect(screen.getByRole('checkbox', { name: serialNumber })).not.toBeChecked();

  festival.status = 'WAIT_CHECK';
  act(() => $navigate('ApplySuspensionEdit', { ...params, id, actionType: 'EDIT' }));
  await advanceTime(500);
  expect(screen.getByRole('checkbox', { name: serialNumber })).toBeChecked();
  await press('提交');
  expect(screen.getByText('客户报停修改成功')).toBeOnTheScreen();
});

test('a colleague’s change of the devices is reported before saving, the user’s own change isn’t', async () => {
  const { gateway, suspension } = await openSuspension('customer', 'WAIT_CHECK');
  await press('更多操作', '修改', '全选');
  suspension.deviceIds = ['390002'];
  await press('提交');
  expect(screen.getByText(/被更新：报停设备。/)).toBeOnTheScreen();
  gateway.loseResponse('suspension.customerUpdate');
  await press('直接保存', '提交');
  expect(screen.getByText('客户报停修改成功')).toBeOnTheScreen();
});

test('a device that was returned meanwhile leaves the suspension only if the user agrees', async () => {
  const { gateway, suspension } = await openSuspension('customer', 'WAIT_CHECK');
  const returned = gateway.model.serviceDevices.get('390002');
  suspension.deviceIds = [returned.id, '390003'];
  returned.status = 'WAITING_QUIT';
  await press('更多操作', '修改', '提交');
  expect(screen.getByText(new RegExp(`移除：${returned.serialNumber}$`))).toBeOnTheScreen();
  await press('先不提交');
  expect(suspension.deviceIds).toHaveLength(2);
});

test('devices that failed to load aren’t shown as an empty list', async () => {
  await openNewWithout('suspension.rentingDeviceList');
  expect(screen.getByText('网络连接错误！')).toBeOnTheScreen();
  expect(screen.queryByText('暂无可报停的设备')).not.toBeOnTheScreen();
});

const original = {
  originalBeginTime: '2027-01-04 08:00:00',
  originalEndTime: '2027-01-06T18:00:00',
  originalServiceDeviceIds: ['1', '2'],
};
const same = {
  beginTime: '2027-01-04 08:00:00',
  endTime: '2027-01-06 18:00:00',
  serviceDeviceIds: ['2', '1'],
};

test.each([
  ['the same', original, same, true],
  ['another end', original, { ...same, endTime: '2027-01-06 18:01:00' }, false],
  ['one device fewer', original, { ...same, serviceDeviceIds: ['1'] }, false],
  ['unknown terms of the customer', {}, same, false],
])('the merchant’s terms are compared with the customer’s: %s', (_case, agreed, asked, isSame) => {
  expect(matchesCustomerTerms(agreed, asked)).toBe(isSame);
});
