import { act } from '@testing-library/react-native';
import { openScreen, openScreenNames, advanceTime } from '@tests/openScreen';
import { press } from '@tests/press';

test('a reassigned opportunity closes if its former BD may no longer see it', async () => {
  const { model } = await openScreen('CustomerList', undefined, '13800000006');
  const opportunity = model.opportunities.change('340001', { salesBdId: '1006' });
  act(() => $navigate('BusinessDetail', { id: opportunity.id }));
  await advanceTime(500);
  await press('更多操作', '转交', '陈志远 - 华东销售部', '确定');
  expect(opportunity.salesBdId).toBe('1001');
  expect(openScreenNames()).toEqual(['Start', 'CustomerList']);
});
