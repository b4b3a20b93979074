import { act, screen } from '@testing-library/react-native';
import { where } from '@gateway/lists';
import { openScreen, openScreenNames, advanceTime } from '@tests/openScreen';
import { fill, press } from '@tests/press';

test.each([
  ['a sales BD', '13800000001', 'business'],
  ['a merchants’ BD', '13800000002', 'sublet'],
] as const)('%s can follow the approval of the whole opportunity', async (_who, mobile, type) => {
  const { model } = await openScreen('BusinessList', undefined, mobile);
  const [part] = model.subletOrders.all;
  const opportunity = model.opportunities.change(part!.opportunityId, { salesBdId: '1001' });
  for (const [statusCode, action, ...texts] of [
    ['WAIT_APPROVAL', '审批进度', /^大区总经理/],
    ['APPROVAL_FAILED', '审批结果', /^风控经理/, '毛利率过低'],
  ] as const) {
    Object.assign(opportunity, { statusCode, approvalOpinion: '毛利率过低' });
    act(() => $push('BusinessDetail', { id: type === 'sublet' ? part!.id : opportunity.id, type }));
    await advanceTime(500);
    await press('更多操作', action);
    for (const text of texts) expect(screen.getByText(text)).toBeOnTheScreen();
    await press('确定');
  }
});

test('a merchant’s order needs a signed contract with our company that the opportunity names', async () => {
  const { model } = await openScreen('BusinessDetail', { id: '360004', type: 'sublet' }, '13800000002');
  const { merchantId, opportunityId } = model.subletOrders.get('360004');
  const [former] = where(model.tenantContracts.all, { merchantId });
  model.tenantContracts.remove(former!.id);
  const { profile } = model.merchants.get(merchantId);
  const { bankAccount } = profile;
  delete profile.bankAccount;
  const makeContract = () => press('更多操作', '创建订单', '创建商户合同');
  await makeContract();
  expect(screen.getByText('请完善商户信息')).toBeOnTheScreen();
  expect(screen.queryByText('线上签约')).toBeNull();

  Object.assign(profile, { bankAccount });
  await makeContract();
  await press('线上签约', '提交签署');
  const [contract] = model.tenantContracts.all;
  const { subjectId } = model.opportunities.get(opportunityId);
  expect(contract).toMatchObject({ merchantId, subjectId });

  act(() => $goBack());
  await advanceTime(500);
  await press('更多操作', '创建订单');
  expect(screen.getByText('该商户未签署框架协议，请邀请商户线上签约')).toBeOnTheScreen();
  contract!.status = 'HAVE_SIGN';
  await press('更多操作', '创建订单');
  expect(openScreenNames()).toEqual(['Start', 'BusinessDetail', 'OrderCreate']);
});

test('marking an opportunity as lost needs a reason, which its page shows', async () => {
  const { model } = await openScreen('BusinessDetail', { id: '340001' });
  await press('更多操作', '战败', '请选择一级战败原因', '价格原因', '提交');
  expect(screen.getAllByText('二级战败原因信息未完善')[0]).toBeOnTheScreen();
  await press('请选择二级战败原因', '报价高于同行');
  fill(/^请描述战败原因/, '低两成');
  await press('提交');
  expect(model.opportunities.get('340001').statusCode).toBe('DEFEAT');
  expect(screen.getByText('报价高于同行 （低两成）')).toBeOnTheScreen();
});

test.each([
  ['13800000001', 'business'],
  ['13800000002', 'sublet'],
] as const)('for %s, 查看订单 opens the order of that side: %s', async (mobile, type) => {
  const { model } = await openScreen('BusinessList', undefined, mobile);
  const merchants = model.tenantOrders.all.find(({ signDate }) => signDate)!;
  const { id: part, opportunityId: whole } = model.subletOrders.get(merchants.subletId);
  const [customers] = where(model.customerOrders.all, { opportunityId: whole });
  const [id, order] = type === 'sublet' ? [part, merchants] : [whole, customers];
  act(() => $navigate('BusinessDetail', { id, type }));
  await advanceTime(500);
  await press('更多操作', '查看订单');
  expect(openScreenNames()?.at(-1)).toBe('OrderDetails');
  await press('主体信息');
  expect(screen.getByText(`DD${order!.id}`)).toBeOnTheScreen();
});
