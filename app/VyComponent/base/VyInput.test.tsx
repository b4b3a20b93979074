import { act, fireEvent, screen } from '@testing-library/react-native';
import { renderWithProviders } from '@tests/renderWithProviders';
import { VyInput, type VyInputProps } from './VyInput';

const calls: unknown[][] = [];
const note =
  (name: string) =>
  (...values: unknown[]) =>
    calls.push([name, ...values.slice(0, 1)]);
const input = () => screen.getByPlaceholderText('输入');
const drawInput = (props: VyInputProps) => renderWithProviders(<VyInput placeholder="输入" {...props} />);

beforeEach(() => {
  jest.useFakeTimers();
  calls.splice(0);
});

test('reports the end of editing once the text has not changed for a while', () => {
  drawInput({ onEndEditing: note('end') });
  for (const text of ['a', 'ab', 'abc']) {
    fireEvent.changeText(input(), text);
    act(() => jest.advanceTimersByTime(400));
  }
  expect(calls).toEqual([]);
  act(() => jest.advanceTimersByTime(100));
  expect(calls).toEqual([['end', 'abc']]);
});

test('the clear icon shows only while there is text, and calls the handlers in order', () => {
  drawInput({
    clearButtonMode: true,
    clear: note('clear'),
    onChangeText: note('change'),
    onInputClear: note('cleared'),
    onEndEditing: note('end'),
  });
  expect(screen.queryByLabelText('清除')).toBeNull();
  fireEvent.changeText(input(), '塔吊');
  calls.splice(0);
  fireEvent.press(screen.getByRole('button', { name: '清除' }));
  act(() => jest.advanceTimersByTime(500));
  expect(calls).toEqual([['clear'], ['change', ''], ['cleared'], ['end', '']]);
  expect(screen.queryByLabelText('清除')).toBeNull();
});

test.each([
  ['typed', {}, '塔吊'],
  ['given', { value: 0 }, '0'],
])('the search icon reports the text as %s', (_, props, expected) => {
  drawInput({ ...props, onSearch: note('search') });
  if (!('value' in props)) fireEvent.changeText(input(), expected);
  fireEvent.press(screen.getByRole('button', { name: '搜索' }));
  expect(calls).toEqual([['search', expected]]);
});

test('a press on a read-only input shows the explanation, then calls onPressOut', () => {
  globalThis.$toast = note('toast');
  drawInput({ editable: false, disabledToastText: '不能修改', onPressOut: note('press') });
  fireEvent.press(input());
  expect(calls).toEqual([['toast', '不能修改'], ['press']]);
});
