import { fireEvent, screen } from '@testing-library/react-native';
import { openScreen, pass } from '@tests/openScreen';

const press = async (element: Parameters<typeof fireEvent.press>[0]) => {
  fireEvent.press(element);
  await pass(600);
};

test('regions are chosen on a whole screen, which closes without changing them', async () => {
  await openScreen('NewWarehouse', { id: '210001', tenantId: '200001' }, '13800000002');
  const open = () => press(screen.getByRole('button', { name: /租赁覆盖区域/ }));
  const addBeijing = async () => {
    await press(screen.getByText('北京市'));
    await press(screen.getByText('全部'));
  };

  await open();
  await addBeijing();
  await press(screen.getAllByRole('button', { name: '返回' }).at(-1)!);
  expect(screen.queryByText('北京市')).toBeNull();

  await open();
  await addBeijing();
  await press(screen.getByText('确定'));
  expect(screen.getAllByText('北京市')).not.toHaveLength(0);
});
