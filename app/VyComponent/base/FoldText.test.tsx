import { fireEvent, render, screen } from '@testing-library/react-native';
import { FoldText } from './FoldText';

test('a folded text gives way to the next one in its place', () => {
  const text = (words: string) => (
    <FoldText style={null} limit={1}>
      {words}
    </FoldText>
  );
  const { rerender } = render(text('现场道路狭窄，需要小型挖掘机'));
  const lines = ['现场道路狭窄，', '需要小型挖掘机'].map(line => ({ text: line, width: 90 }));
  fireEvent(screen.getByText('现场道路狭窄，需要小型挖掘机'), 'textLayout', { nativeEvent: { lines } });
  expect(screen.getByText('展开')).toBeTruthy();
  rerender(text('已签约'));
  expect(screen.getByText('已签约')).toBeTruthy();
  expect(screen.queryByText('展开')).toBeNull();
});
