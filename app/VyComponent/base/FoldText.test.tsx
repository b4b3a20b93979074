import { fireEvent, screen } from '@testing-library/react-native';
import { renderWithProviders } from '@tests/renderWithProviders';
import { VyText } from './VyText';

const LONG = '现场道路狭窄，需要小型挖掘机';

const text = (words: string) => (
  <VyText numberOfLines={1} ellipsizeMode="fold">
    {words}
  </VyText>
);

/** Simulates the phone's report of how the text was broken into lines. */
function layOut() {
  const lines = ['现场道路狭窄，', '需要小型挖掘机'].map(line => ({ text: line, width: 90 }));
  fireEvent(screen.getByText(LONG), 'textLayout', { nativeEvent: { lines } });
}

test('a folded text can be unfolded completely, and folded again', () => {
  renderWithProviders(text(LONG));
  // With a line limit, a phone would report only the lines within that limit.
  expect(screen.getByText(LONG)).not.toHaveProp('numberOfLines', 1);
  layOut();
  fireEvent.press(screen.getByText('展开'));
  expect(screen.getByText(`${LONG}\u00a0收起`)).not.toHaveProp('numberOfLines', 1);
  fireEvent.press(screen.getByText('收起'));
  expect(screen.getByText('展开')).toBeTruthy();
});

test('a folded text is replaced when the component gets another text', () => {
  renderWithProviders(text(LONG));
  layOut();
  expect(screen.getByText('展开')).toBeTruthy();
  screen.rerender(text('已签约'));
  expect(screen.getByText('已签约')).toBeTruthy();
  expect(screen.queryByText('展开')).toBeNull();
});
