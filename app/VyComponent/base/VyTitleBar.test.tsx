import { act, fireEvent, screen } from '@testing-library/react-native';
import { runInAction } from 'mobx';
import { userStore } from '@/stores/userStore';
import { renderWithProviders } from '@tests/renderWithProviders';
import { VyTitleBar } from './VyTitleBar';

const menu = () => screen.queryByRole('button', { name: '更多操作' });

test('the menu offers only permitted actions, and follows changes of the permissions', () => {
  const edit = jest.fn();
  const chosen = jest.fn();
  renderWithProviders(
    <VyTitleBar
      title="客户详情"
      options={[
        false,
        { name: '删除', code: 'CUSTOMER_DEL' },
        { name: '编辑', code: 'CUSTOMER_EDIT', onPress: edit },
      ]}
      optionOnPress={chosen}
    />,
  );
  expect(menu()).toBeNull();

  act(() =>
    runInAction(() => {
      userStore.AuthorityList = ['CUSTOMER_EDIT'];
    }),
  );
  fireEvent.press(screen.getByRole('button', { name: '更多操作' }));
  expect(screen.queryByText('删除')).toBeNull();
  fireEvent.press(screen.getByText('编辑'));
  expect(chosen).toHaveBeenCalledWith(0);
  expect(edit).toHaveBeenCalledTimes(1);
});

test('the back button closes as many screens as pop says, or calls leftOnPress', () => {
  $pop = jest.fn();
  const back = jest.fn();
  const { rerender } = renderWithProviders(<VyTitleBar title="新建" pop={2} leftOnPress={back} />);
  fireEvent.press(screen.getByLabelText('返回'));
  expect($pop).toHaveBeenCalledWith(2);
  rerender(<VyTitleBar title="新建" leftOnPress={back} />);
  fireEvent.press(screen.getByLabelText('返回'));
  expect(back).toHaveBeenCalledTimes(1);
});
