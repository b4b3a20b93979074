/*
 * Checks that `lazyScreen` recovers from a failed load and offers a way back during a slow one.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { renderWithProviders } from '@tests/renderWithProviders';
import { advanceTime } from '@tests/openScreen';
import { lazyScreen } from './lazyScreen';
import { ScreenGuard } from './ScreenGuard';

test('a screen that fails to load or to render can be retried', async () => {
  jest.spyOn(console, 'error').mockImplementation();
  const customer: { name?: string } = {};
  // Throws while `name` is missing, so the code loads but its first render fails.
  const Customer = () => <Text>{customer.name!.trim()}</Text>;
  const load = jest.fn().mockRejectedValueOnce(new Error('offline')).mockResolvedValue(Customer);
  const Screen = lazyScreen(load);

  renderWithProviders(
    <ScreenGuard>
      <Screen />
    </ScreenGuard>,
  );
  expect(await screen.findByText('网络连接错误！')).toBeOnTheScreen();
  // This retry loads the code again, now successfully, and the failure moves from `lazyScreen` to
  // the error boundary of `ScreenGuard`.
  fireEvent.press(screen.getByText('刷新'));
  expect(await screen.findByText('页面出错了')).toBeOnTheScreen();
  customer.name = '王建国';
  fireEvent.press(screen.getByText('刷新'));
  // Needs no waiting: the component is already loaded, so the second retry only renders it again.
  expect(screen.getByText('王建国')).toBeOnTheScreen();
});

test('the user can go back while a screen takes long to load', async () => {
  jest.useFakeTimers();
  const Screen = lazyScreen(() => new Promise(() => undefined));
  renderWithProviders(<Screen />);
  expect(screen.queryByLabelText('返回')).toBeNull();
  await advanceTime(500);
  expect(screen.getByLabelText('返回')).toBeOnTheScreen();
});
