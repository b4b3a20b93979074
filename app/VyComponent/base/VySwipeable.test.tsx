import { fireEvent, screen } from '@testing-library/react-native';
import { ScrollView, Text } from 'react-native';
import { renderWithProviders } from '@tests/renderWithProviders';
import { VySwipeable, VySwipeableProvider } from './VySwipeable';

test('swiping a row open closes the one that was open, and the new one stays open', () => {
  const buttons = [<Text key="remove">删除</Text>];
  renderWithProviders(
    <VySwipeableProvider>
      <VySwipeable rightButtons={buttons} />
      <VySwipeable rightButtons={buttons} />
    </VySwipeableProvider>,
  );
  const rows = screen.UNSAFE_getAllByType(ScrollView);
  const scroll = (row: number, ...offsets: number[]) =>
    offsets.forEach(x => fireEvent.scroll(rows[row]!, { nativeEvent: { contentOffset: { x } } }));
  scroll(0, 20, 60);
  scroll(1, 20, 60);
  scroll(0, 40, 0);
  const { scrollTo } = rows[0]!.instance as { scrollTo: jest.Mock };
  expect(scrollTo.mock.contexts.map(row => rows.findIndex(({ instance }) => instance === row))).toEqual([0]);
});
