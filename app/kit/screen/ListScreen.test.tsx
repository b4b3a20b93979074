import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { runInAction } from 'mobx';
import type { ComponentType } from 'react';
import { Text } from 'react-native';
import { userStore } from '@/stores/userStore';
import { renderWithProviders } from '@tests/renderWithProviders';
import { advanceTime } from '@tests/openScreen';
import { ListPage } from './ListPage';
import { ListScreen } from './ListScreen';
import { recordAdded, recordChanged, recordGone } from './recordChanges';

interface Bill {
  id: number;
  name: string;
}

/** A mocked endpoint: tests change its `bills`, and see in `load` what was requested. */
function endpoint(...names: string[]) {
  const bills = names.map((name, id): Bill => ({ id, name }));
  const load = jest.fn((_query: { name?: string }) => Promise.resolve(bills));
  return { bills, load };
}

const page = (load: ReturnType<typeof endpoint>['load']) => (
  <ListPage
    load={load}
    search={{ key: 'name' }}
    totalTitle="条账单"
    card={({ name }) => <Text>{name}</Text>}
  />
);

const Stack = createNativeStackNavigator();

const drawScreen = (Screen: ComponentType) =>
  renderWithProviders(
    <NavigationContainer>
      <Stack.Navigator screenOptions={{ headerShown: false }}>
        <Stack.Screen name="Bills" component={Screen} />
      </Stack.Navigator>
    </NavigationContainer>,
  );

/** Opens three tabs: customer bills, merchant bills, and one that the user has no permission for. */
async function open(initialTab?: string) {
  runInAction(() => void (userStore.AuthorityList = ['BILLS']));
  const customers = endpoint('宏远八月', '恒泰八月');
  const merchants = endpoint('嘉业八月');
  const secret = endpoint();
  const tabs = [
    { name: '客户账单', code: 'BILLS', page: page(customers.load) },
    { name: '内部账单', code: 'SECRET', page: page(secret.load) },
    { name: '商户账单', page: page(merchants.load) },
  ];
  drawScreen(() => <ListScreen tabs={tabs} initialTab={initialTab} />);
  await advanceTime(500);
  return { customers, merchants, secret };
}

beforeEach(() => jest.useFakeTimers());

test('lists under tabs load when they are first shown, and tabs without permission are left out', async () => {
  const { customers, merchants, secret } = await open('商户账单');
  expect(screen.getByText('嘉业八月')).toBeOnTheScreen();
  expect(customers.load).not.toHaveBeenCalled();
  fireEvent.press(screen.getByText('客户账单'));
  await advanceTime(500);
  expect(screen.getByText('共2条账单')).toBeOnTheScreen();
  expect(screen.queryByText('内部账单')).toBeNull();
  expect(secret.load).not.toHaveBeenCalled();
  expect(merchants.load).toHaveBeenCalledTimes(1);
});

test('a user without permission for any of the lists sees a notice, until a permission arrives', async () => {
  runInAction(() => void (userStore.AuthorityList = []));
  const { load } = endpoint('宏远八月');
  drawScreen(() => <ListScreen tabs={[{ name: '客户账单', code: 'BILLS', page: page(load) }]} />);
  expect(screen.getByText('暂无权限访问本页面')).toBeOnTheScreen();

  act(() => runInAction(() => void (userStore.AuthorityList = ['BILLS'])));
  await advanceTime(500);
  expect(screen.getByText('宏远八月')).toBeOnTheScreen();
});

test('a list updates when one of its records changes, goes or is added, and ignores other records', async () => {
  const { customers, merchants } = await open();
  customers.bills[1] = { id: 1, name: '恒泰九月' };
  act(() => recordChanged('1'));
  await advanceTime();
  expect(screen.getByText('恒泰九月')).toBeOnTheScreen();

  act(() => recordGone(1));
  expect(screen.getByText('共1条账单')).toBeOnTheScreen();

  customers.load.mockClear();
  act(() => recordAdded(merchants.load));
  act(() => recordChanged(77));
  expect(customers.load).not.toHaveBeenCalled();
  customers.bills.unshift({ id: 9, name: '中拓九月' });
  act(() => recordAdded(customers.load));
  await advanceTime();
  expect(screen.getByText('中拓九月')).toBeOnTheScreen();
});

test('a failed search clears the rows, and a late response to the former search is ignored', async () => {
  const { customers } = await open();
  let answerLate: (bills: Bill[]) => void = () => undefined;
  customers.load.mockReturnValueOnce(new Promise(resolve => (answerLate = resolve)));
  customers.load.mockRejectedValueOnce(new Error('网络连接错误！'));
  const search = (text: string) => {
    fireEvent.changeText(screen.getByPlaceholderText('搜索'), text);
    fireEvent(screen.getByPlaceholderText('搜索'), 'submitEditing');
    return advanceTime();
  };
  await search('宏');
  expect(screen.getByText('宏远八月')).toBeOnTheScreen();
  await search('中拓');
  answerLate([{ id: 0, name: '宏远八月' }]);
  await advanceTime();
  expect(screen.getByText('网络连接错误！')).toBeOnTheScreen();
  expect(screen.queryByText('宏远八月')).toBeNull();

  fireEvent.press(screen.getByText('刷新'));
  await advanceTime();
  expect(customers.load).toHaveBeenLastCalledWith(expect.objectContaining({ name: '中拓', page: 1 }));
  expect(screen.getByText('宏远八月')).toBeOnTheScreen();
});
