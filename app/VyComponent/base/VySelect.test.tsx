import { fireEvent, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { draw } from '@tests/renderWithProviders';
import { VySelect } from './VySelect';

const rows = ['C', 'A', 'B'].map(code => ({ code }));

test.each([
  ['adds a row at the end, and reports the rows in their own order', ['B'], 0, ['B', 'C'], ['C', 'B']],
  ['takes a row away', ['B', 'C'], 0, ['B'], ['B']],
  ['can end with none', ['A'], 1, [], []],
])('a press on a checkbox %s', (_, selected, index, keys, reported) => {
  const onChange = jest.fn();
  draw(
    <VySelect
      rowKey="code"
      dataSource={rows}
      selectedRowKeys={selected}
      onSelectionsChange={onChange}
      renderItem={({ item }) => <Text>{item.code}</Text>}
    />,
  );
  fireEvent.press(screen.getAllByRole('button')[index]!);
  expect(onChange).toHaveBeenCalledWith(
    keys,
    reported.map(code => ({ code })),
  );
});
