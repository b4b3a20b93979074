import { fireEvent, render, screen } from '@testing-library/react-native';
import { RadioButton } from './RadioButton';

test('`onPress` reports every press, `onChange` only those that choose another item', () => {
  const calls: unknown[][] = [];
  const draw = (disabled: boolean) => (
    <RadioButton
      data={['甲', '乙']}
      defaultValue="甲"
      disabled={disabled}
      onPress={(...press) => calls.push(['press', ...press])}
      onChange={(...change) => calls.push(['change', ...change])}
    />
  );
  const { rerender } = render(draw(true));
  fireEvent.press(screen.getByText('乙'));
  rerender(draw(false));
  fireEvent.press(screen.getByText('甲'));
  fireEvent.press(screen.getByText('乙'));
  expect(calls).toEqual([
    ['press', '乙', 1],
    ['press', '甲', 0],
    ['change', '乙', 1],
    ['press', '乙', 1],
  ]);
  expect(screen.getByRole('radio', { checked: true })).toHaveTextContent('乙');
});
