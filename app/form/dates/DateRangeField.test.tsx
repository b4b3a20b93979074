import { fireEvent, screen } from '@testing-library/react-native';
import { renderWithProviders } from '@tests/renderWithProviders';
import { press } from '@tests/press';
import { DateRangeField } from './DateRangeField';

test('both days are reported together, and only in the right order, even if the parent does not store them', async () => {
  jest.useFakeTimers({ now: new Date(2024, 2, 5) });
  const onChange = jest.fn();
  renderWithProviders(<DateRangeField onChange={onChange} />);
  const pickEnd = async (day: string) => {
    await press(/^结束/);
    fireEvent.press(screen.getByText(day));
    await press('确定');
  };

  await press(/^开始/, '确定');
  await pickEnd('3日');
  expect(screen.getByText('结束日期不能小于开始日期')).toBeOnTheScreen();
  expect(onChange).toHaveBeenCalledTimes(1);
  await pickEnd('8日');
  expect(onChange).toHaveBeenLastCalledWith({ startTime: '2024-03-05', endTime: '2024-03-08' });
  expect(screen.getByText('2024-03-08')).toBeOnTheScreen();
});
