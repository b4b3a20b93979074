import { act } from '@testing-library/react-native';
import { where } from '@gateway/lists';
import { openScreen, openScreenNames, advanceTime } from '@tests/openScreen';
import { press } from '@tests/press';

test('a joint venture has a single order, the customer’s, which a merchant’s part opens as well', async () => {
  const { model } = await openScreen('BusinessList', undefined, '13800000002');
  const order = model.leagueOrders.all.find(({ status }) => status === 'WAIT_START_SIGN')!;
  const [part] = where(model.subletOrders.all, { opportunityId: order.opportunityId });
  act(() => $navigate('BusinessDetail', { id: part!.id, type: 'sublet' }));
  await advanceTime(500);
  await press('创建订单');
  expect(openScreenNames()?.at(-1)).toBe('LeagueOrderCreate');
  await press('返回');

  order.status = 'WAIT_SIGN';
  model.opportunities.get(order.opportunityId).statusCode = 'WAIT_SIGN_CONTRACT';
  act(() => $replace('BusinessDetail', { id: part!.id, type: 'sublet' }));
  await advanceTime(500);
  await press('查看订单');
  expect(openScreenNames()?.at(-1)).toBe('LeagueOrderDetails');
});
