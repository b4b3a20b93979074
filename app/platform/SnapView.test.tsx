import { fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { SnapView } from './SnapView';

const drawn = () => screen.getAllByText(/^\d+$/).map(row => Number(row.props.children));

test('renders only the rows near the middle, wherever the user has scrolled to', () => {
  const onOffset = jest.fn();
  const onStep = jest.fn();
  const view = (rows: number) => (
    <SnapView
      {...{ rows, onOffset, onStep }}
      label="年"
      step={36}
      padding={72}
      startAt={100 * 36}
      renderRow={row => <Text key={row}>{row}</Text>}
      onGrab={() => undefined}
    />
  );
  render(view(200));
  expect(drawn()).toContain(100);
  expect(drawn().length).toBeLessThan(50);

  const wheel = screen.getByLabelText('年');
  fireEvent.scroll(wheel, { nativeEvent: { contentOffset: { x: 0, y: 190 * 36 } } });
  expect(onOffset).toHaveBeenCalledWith(190 * 36);
  expect(drawn()).toEqual(expect.arrayContaining([180, 199]));

  fireEvent(wheel, 'accessibilityAction', { nativeEvent: { actionName: 'decrement' } });
  expect(onStep).toHaveBeenCalledWith(-1);
  screen.rerender(view(12));
  expect(drawn()).toContain(11);
});
