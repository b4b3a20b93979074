import { fireEvent, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { renderWithProviders } from '@tests/renderWithProviders';
import { VySelect } from './VySelect';

const rows = ['C', 'A', 'B'].map(code => ({ code }));

test.each([
  ['adds a key at the end, and reports the rows in the order of the list', ['B'], 0, ['B', 'C'], ['C', 'B']],
  ['removes a key', ['B', 'C'], 0, ['B'], ['B']],
  ['can remove the last key', ['A'], 1, [], []],
])('a press on a checkbox %s', (_, selected, index, keys, reported) => {
  const onChange = jest.fn();
  renderWithProviders(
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
