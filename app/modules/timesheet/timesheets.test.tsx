import { act, fireEvent, screen } from '@testing-library/react-native';
import { openScreen, openScreenNames, advanceTime } from '@tests/openScreen';
import { fill, press } from '@tests/press';
import { statusOnSide } from './timesheetSides';
import type { WorkOrder } from './WorkOrder';

/** Opens a timesheet that has this status for the customer. */
const openTimesheet = async (status: string, type: 'customer' | 'tenant' = 'customer') => {
  const gateway = await openScreen('WorkOrderList');
  const timesheet = gateway.model.timesheets.all.findLast(({ customerStatus }) => customerStatus === status)!;
  act(() => $navigate('WorkOrderDetails', { workOrderId: timesheet.id, type }));
  await advanceTime(500);
  return { gateway, timesheet };
};

test('an approved timesheet of a customer can be corrected, but not with incomplete or overlapping periods', async () => {
  const { timesheet } = await openTimesheet('WAIT_CHECK');
  await press('审核通过', '确定通过');
  expect(timesheet).toMatchObject({ customerStatus: 'WAIT_CONFIRM', tenantStatus: 'WAIT_CONFIRM' });
  expect(screen.queryByText('驳回')).not.toBeOnTheScreen();

  await press('更多操作', '修改', '新增工作时间段', '选择开始时间', '确定', '提交台班单');
  expect(screen.getAllByText('工作时间段2信息未完善')[0]).toBeOnTheScreen();
  await press('确定', '选择结束时间');
  fireEvent.press(screen.getByText('09时'));
  await press('确定', '提交台班单');
  expect(screen.getAllByText('工作时间段2重复啦')[0]).toBeOnTheScreen();
  await press('确定', '删除', '王建国', '林俊峰', '提交台班单');
  expect(screen.getByText('提交成功')).toBeOnTheScreen();
  expect(timesheet).toMatchObject({ customerConfirmId: '820002', customerConfirmPhone: '13919167720' });
  await press('确定');
  expect(openScreenNames()).toEqual(['Start', 'WorkOrderList', 'WorkOrderDetails']);
});

test('choosing the same person again takes over the corrected phone number', async () => {
  const { gateway, timesheet } = await openTimesheet('WAIT_CONFIRM');
  gateway.model.authorizers.get(timesheet.customerConfirmId).authorizerPhone = '13900001111';
  await press('更多操作', '修改', '王建国', '王建国', '提交台班单');
  expect(timesheet.customerConfirmPhone).toBe('13900001111');
});

test('status and number that are missing for one side are taken from the other side', () => {
  const merchants = {
    tenantStatus: 'WAIT_CHECK',
    tenantStatusDesc: '待审核',
    codeTenant: 'TB1',
  } as WorkOrder;
  const standing = { status: 'WAIT_CHECK', statusText: '待审核', number: 'TB1' };
  expect(statusOnSide(merchants, 'customer')).toEqual(standing);
  const both = { ...merchants, customerStatus: 'CONFIRMED', codeCustomer: '' } as WorkOrder;
  expect(statusOnSide(both, 'customer')).toEqual({ status: 'CONFIRMED', number: 'TB1' });
  expect(statusOnSide(both, 'tenant')).toEqual(standing);
});

test('a merchant’s timesheet can’t be corrected', async () => {
  await openTimesheet('WAIT_CONFIRM', 'tenant');
  expect(screen.getByText('出租方')).toBeOnTheScreen();
  expect(screen.queryByLabelText('更多操作')).not.toBeOnTheScreen();
});

test('the electronic timesheet opens, even though the server sends a single record instead of a list', async () => {
  await openTimesheet('WAIT_CHECK');
  await press('电子台班单.pdf');
  expect(openScreenNames()).toEqual(['Start', 'WorkOrderList', 'WorkOrderDetails', 'PdfView']);
});

test('a rejection needs a reason, and shows a notice if the day has already been billed', async () => {
  const { gateway, timesheet } = await openTimesheet('WAIT_CHECK');
  const { orderId } = gateway.model.serviceDevices.get(timesheet.deviceId);
  const [bill] = gateway.model.bills.all;
  Object.assign(bill!, {
    side: 'customer',
    orderId,
    month: timesheet.workDate.slice(0, 7),
    status: 'BILLED',
  });
  const enterReason = () => fill('请输入驳回原因', '时长不符');
  await press('驳回');
  enterReason();
  await press('取消', '驳回', '驳回');
  expect(timesheet.customerStatus).toBe('WAIT_CHECK');
  enterReason();
  await press('驳回');
  expect(screen.getByText(/该日数据已出账/)).toBeOnTheScreen();
  await press('确定');
  expect(screen.getAllByText('时长不符')[0]).toBeOnTheScreen();
});

test('rejecting a timesheet that a colleague has already decided shows an error and returns to the list', async () => {
  const { timesheet } = await openTimesheet('WAIT_CHECK');
  await press('驳回');
  fill('请输入驳回原因', '时长不符');
  timesheet.customerStatus = 'CONFIRMED';
  await press('驳回');
  expect(screen.getByText('该台班单状态不属于待审核')).toBeOnTheScreen();
  expect(openScreenNames()).toEqual(['Start', 'WorkOrderList']);
});

test('a timesheet whose hours were corrected meanwhile isn’t approved unseen', async () => {
  const { timesheet } = await openTimesheet('WAIT_CHECK');
  timesheet.workDurationInput = '12:00';
  await press('审核通过', '确定通过');
  expect(timesheet.customerStatus).toBe('WAIT_CHECK');
  expect(screen.getByText('12小时')).toBeOnTheScreen();
});

test('a timesheet that has been withdrawn meanwhile closes', async () => {
  const { timesheet } = await openTimesheet('WAIT_CHECK');
  timesheet.isWithdrawn = true;
  await press('审核通过', '确定通过');
  await advanceTime(2000);
  expect(openScreenNames()).toEqual(['Start', 'WorkOrderList']);
});
