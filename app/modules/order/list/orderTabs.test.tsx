import { fireEvent, screen } from '@testing-library/react-native';
import { openScreen, pass } from '@tests/openScreen';

const show = async (tab: string) => {
  fireEvent.press(screen.getByRole('tab', { name: tab }));
  await pass(500);
};

test('an order that its customer signs meanwhile stands under the signed ones, also if those were seen before', async () => {
  const { act } = await openScreen('Order');
  await show('已签约');
  expect(screen.queryByText('DD350002')).toBeNull();
  await show('待签约');
  expect(screen.getByText('DD350002')).toBeOnTheScreen();
  act('线上签署订单', '350002');
  await show('已签约');
  expect(screen.getByText('DD350002')).toBeOnTheScreen();
});
