import { act, fireEvent, screen } from '@testing-library/react-native';
import { renderWithProviders } from '@tests/renderWithProviders';
import { VyButton } from './VyButton';

const press = () => fireEvent.press(screen.getByRole('button'));
const pass = (millis: number) => act(() => jest.advanceTimersByTimeAsync(millis));

beforeEach(() => {
  jest.useFakeTimers();
});

test('counts at most one press per second', async () => {
  const onPress = jest.fn();
  renderWithProviders(<VyButton title="提交" onPress={onPress} />);
  press();
  await pass(999);
  press();
  expect(onPress).toHaveBeenCalledTimes(1);
  await pass(1);
  press();
  expect(onPress).toHaveBeenCalledTimes(2);
});

test('a button stays busy until the promise of its onPress settles', async () => {
  let finish: () => void = () => undefined;
  const save = jest.fn(() => new Promise<void>(resolve => (finish = resolve)));
  renderWithProviders(<VyButton title="提交" onPress={save} />);
  press();
  await pass(5000);
  press();
  expect(save).toHaveBeenCalledTimes(1);
  expect(screen.queryByText('提交')).toBeNull();

  finish();
  await pass(0);
  expect(screen.getByText('提交')).toBeTruthy();
  press();
  expect(save).toHaveBeenCalledTimes(2);
});
