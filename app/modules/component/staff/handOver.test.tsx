import { act, fireEvent, screen } from '@testing-library/react-native';
import { openScreen, openScreens, pass } from '@tests/openScreen';

const press = async (name: string, role: 'button' | 'menuitem' = 'button') => {
  fireEvent.press(screen.getAllByRole(role, { name }).at(-1)!);
  await pass(1000);
};

test('an opportunity that goes back to its region closes for whoever had it', async () => {
  const { model } = await openScreen('CustomerList', undefined, '13800000006');
  const opportunity = model.opportunities.change('340001', { salesBdId: '1006' });
  act(() => $navigate('BusinessDetail', { id: opportunity.id }));
  await pass(500);
  await press('更多操作');
  await press('转交', 'menuitem');
  await press('陈志远 - 华东销售部', 'menuitem');
  await press('确定');
  expect(opportunity.salesBdId).toBe('1001');
  expect(openScreens()).toEqual(['Start', 'CustomerList']);
});
