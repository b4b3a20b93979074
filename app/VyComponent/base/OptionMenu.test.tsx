import { fireEvent, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { renderWithProviders } from '@tests/renderWithProviders';
import { OptionMenu } from './OptionMenu';
import { ShownRow } from './useRowState';

test('choosing an entry closes the menu, reports its position, then runs its action', () => {
  const calls: unknown[] = [];
  const menuIsGone = () => screen.queryByRole('menuitem') === null;
  renderWithProviders(
    <OptionMenu
      options={[{ name: '编辑' }, { name: '删除', onPress: () => calls.push('删除') }]}
      onSelect={index => calls.push(index)}
    >
      <Text>更多</Text>
    </OptionMenu>,
  );
  expect(menuIsGone()).toBe(true);
  fireEvent.press(screen.getByText('更多'));
  fireEvent.press(screen.getByRole('menuitem', { name: '删除' }));
  expect(calls).toEqual([1, '删除']);
  expect(menuIsGone()).toBe(true);
});

test('an open menu closes if its entries change, as others would move under the finger', () => {
  const menu = (...names: string[]) => (
    <OptionMenu options={names.map(name => ({ name }))}>
      <Text>更多</Text>
    </OptionMenu>
  );
  const { rerender } = renderWithProviders(menu('取消订单', '转交'));
  fireEvent.press(screen.getByText('更多'));
  rerender(menu('转交'));
  expect(screen.queryByRole('menuitem')).toBeNull();
});

test('an open menu acts on the record that it was opened for, even if its row now shows another one', () => {
  const edited: string[] = [];
  const row = (id: string) => (
    <ShownRow value={id}>
      <OptionMenu options={[{ name: '编辑', onPress: () => edited.push(id) }]}>
        <Text>更多</Text>
      </OptionMenu>
    </ShownRow>
  );
  const edit = () => fireEvent.press(screen.getByRole('menuitem', { name: '编辑' }));
  const { rerender } = renderWithProviders(row('甲'));
  fireEvent.press(screen.getByText('更多'));
  rerender(row('乙'));
  edit();
  fireEvent.press(screen.getByText('更多'));
  edit();
  expect(edited).toEqual(['甲', '乙']);
});
