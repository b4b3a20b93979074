import { act, fireEvent, screen } from '@testing-library/react-native';
import { openScreen, openScreens, pass } from '@tests/openScreen';
import dayjs from 'dayjs';
import { http } from '@/api/fetchFactory';
import { SPRING_FESTIVAL_EVE_DATES } from '@/config/enums/suspensionEnums';
import { isAsAgreed } from './form/confirmMerchant';

const DELIVERY_BD = '13800000003';

const press = async (name: string | RegExp) => {
  fireEvent.press(screen.getAllByText(name).at(-1)!);
  await pass(1500);
};

const tick = async (name: string | RegExp) => {
  fireEvent.press(screen.getAllByRole('checkbox', { name }).at(-1)!);
  await pass();
};

/** Opens one in that state, from the list of both sides. */
async function openSuspension(side: 'customer' | 'tenant', status: string) {
  const gateway = await openScreen('ApplySuspensionList', undefined, DELIVERY_BD);
  const { customerSuspensions, tenantSuspensions } = gateway.model;
  const all = side === 'customer' ? customerSuspensions.all : tenantSuspensions.all;
  const suspension = all.find(one => one.status === status && one.type !== 'SPRING_FESTIVAL')!;
  const details = side === 'customer' ? 'CustomerApplySuspensionDetail' : 'TenantApplySuspensionDetail';
  act(() => $navigate(details, { id: suspension.id }));
  await pass(500);
  return { gateway, suspension };
}

test('a refused suspension of a customer is raised again, as a new one with new devices', async () => {
  const { gateway, suspension } = await openSuspension('customer', 'REJECT');
  expect(screen.getByText(suspension.rejectedReason!)).toBeOnTheScreen();
  await press('重新发起');
  // Nothing is chosen yet, and the explanation is for the new one to give.
  expect(screen.getByRole('button', { name: '提交' })).toBeDisabled();
  await tick('全选');
  await press('提交');
  expect(screen.getAllByText('请填写报停原因说明')[0]).toBeOnTheScreen();
  fireEvent.changeText(screen.getByPlaceholderText('描述报停原因，提高审核效率'), '停工检查延期');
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

test('a server that names no types allows all of them', async () => {
  await openScreen('ApplySuspensionType', { customerOrderId: '1' }, DELIVERY_BD);
  const offered = screen.getAllByText(/报停$/).map(({ props }) => (props as { children: string }).children);
  expect(offered).toEqual(['春节报停', '维修报停', '不可抗力报停', '客户原因报停']);
});

test('where the server doesn’t say which suspension it saved, a changed one goes on and a new one is told', async () => {
  const { gateway, suspension } = await openSuspension('customer', 'WAIT_CHECK');
  http.interceptors.response.use(reply => {
    if (/suspension\/customer\/(update|submit)$/.test(reply.config.url!))
      Object.assign(reply.data as object, { data: null });
    return reply;
  });
  fireEvent.press(screen.getByRole('button', { name: '更多操作' }));
  await press('修改');
  await press('提交');
  await press('发起审批');
  expect(suspension.status).toBe('CHECKING');

  const { id, type, orderId: customerOrderId } = gateway.model.customerSuspensions.get(suspension.id);
  act(() => $navigate('ApplySuspensionType', { customerOrderId }));
  await pass(500);
  act(() => $navigate('ApplySuspensionEdit', { id, type, customerOrderId }));
  await pass(500);
  await tick('全选');
  fireEvent.changeText(screen.getByPlaceholderText('描述报停原因，提高审核效率'), '停工检查延期');
  await press('提交');
  expect(screen.getByText('客户报停提交成功')).toBeOnTheScreen();
  expect(openScreens()).toEqual(['Start', 'ApplySuspensionList', 'CustomerApplySuspensionDetail']);
  expect(gateway.model.customerSuspensions.all[0]).not.toBe(suspension);
});

test('a refused suspension of a merchant gives way to the one that is raised again', async () => {
  const { gateway, suspension } = await openSuspension('tenant', 'REJECT');
  await press('重新发起');
  await press('确认提交');
  await press('提交');
  const [renewed] = gateway.model.tenantSuspensions.all;
  expect(renewed).toMatchObject({ status: 'WAIT_CONFIRM', deviceIds: suspension.deviceIds });
  expect(openScreens()).toEqual(['Start', 'ApplySuspensionList', 'TenantApplySuspensionDetail']);
  expect(screen.getByText(`报停编码：BT${renewed!.id}`)).toBeOnTheScreen();
});

test('devices that rest over the festival already can’t be chosen, but for the suspension that they belong to', async () => {
  // A festival ten days from now, whatever today is.
  SPRING_FESTIVAL_EVE_DATES.unshift(dayjs().add(10, 'day').format('YYYY-MM-DD'));
  const gateway = await openScreen('ApplySuspensionList', undefined, DELIVERY_BD);
  const { customerSuspensions } = gateway.model;
  const festival = customerSuspensions.all.find(({ type }) => type === 'SPRING_FESTIVAL')!;
  const { id, orderId: customerOrderId } = festival;
  const { serialNumber } = gateway.model.serviceDevices.get(festival.deviceIds[0]);
  const params = { type: 'SPRING_FESTIVAL', customerOrderId } as const;
  act(() => $navigate('ApplySuspensionEdit', params));
  await pass(500);
  expect(screen.getByRole('checkbox', { name: serialNumber })).toBeDisabled();
  await tick('全选');
  expect(screen.getByRole('checkbox', { name: serialNumber })).not.toBeChecked();

  festival.status = 'WAIT_CHECK';
  act(() => $navigate('ApplySuspensionEdit', { ...params, id, actionType: 'EDIT' }));
  await pass(500);
  expect(screen.getByRole('checkbox', { name: serialNumber })).toBeChecked();
  await press('提交');
  expect(screen.getByText('客户报停修改成功')).toBeOnTheScreen();
});

test('whoever changes the devices is asked about those that somebody else has chosen meanwhile, not about their own', async () => {
  const { gateway, suspension } = await openSuspension('customer', 'WAIT_CHECK');
  fireEvent.press(screen.getByRole('button', { name: '更多操作' }));
  await press('修改');
  await tick('全选');
  suspension.deviceIds = ['390002'];
  await press('提交');
  expect(screen.getByText(/被更新：报停设备。/)).toBeOnTheScreen();
  gateway.lose('suspension.customerUpdate');
  await press('直接保存');
  await press('提交');
  expect(screen.getByText('客户报停修改成功')).toBeOnTheScreen();
});

test('devices that could not be loaded are not told as none', async () => {
  const gateway = await openScreen('ApplySuspensionList', undefined, DELIVERY_BD);
  const customerOrderId = gateway.model.customerOrders.all[0]!.id;
  gateway.lose('suspension.rentingDeviceList');
  act(() => $navigate('ApplySuspensionEdit', { type: 'FORCE', customerOrderId }));
  await pass(500);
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
  ['a device less', original, { ...same, serviceDeviceIds: ['1'] }, false],
  ['nothing known of the customer’s', {}, same, false],
])('a merchant is asked for what the customer agreed to: %s', (_case, agreed, asked, isSame) => {
  expect(isAsAgreed(agreed, asked)).toBe(isSame);
});
