import { act, fireEvent, screen } from '@testing-library/react-native';
import { renderWithProviders } from '@tests/renderWithProviders';
import { FormAddress } from './FormAddress';

const pass = (millis: number) => act(() => jest.advanceTimersByTimeAsync(millis));

test('a region can be confirmed only when all levels are chosen', async () => {
  jest.useFakeTimers();
  const onChange = jest.fn();
  renderWithProviders(
    <FormAddress title="开户行" level="cities" value={{ provinceCode: '440000' }} onChange={onChange} />,
  );
  fireEvent.press(screen.getByRole('button'));
  await pass(300);
  expect(screen.getByText('地址选择（到市级）')).toBeVisible();

  fireEvent.press(screen.getByText('完成'));
  expect(onChange).not.toHaveBeenCalled();
  fireEvent.press(screen.getByText('广州市'));
  fireEvent.press(screen.getByText('完成'));
  expect(onChange).toHaveBeenCalledWith(
    expect.objectContaining({ addressName: '广东省广州市', addressCode: '440100' }),
  );
  await pass(300);
  expect(screen.queryByText('完成')).toBeNull();
});
