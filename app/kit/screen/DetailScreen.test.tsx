import { createNavigationContainerRef, NavigationContainer, StackActions } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { renderWithProviders } from '@tests/renderWithProviders';
import { advanceTime } from '@tests/openScreen';
import { DetailScreen } from './DetailScreen';
import { recordChanged } from './recordChanges';

interface Bill {
  side: string;
  status: string;
}

const Stack = createNativeStackNavigator();
const navigation = createNavigationContainerRef();
const Cover = () => null;

async function open(load: (id: string) => Promise<Bill>) {
  const Screen = () => (
    <DetailScreen
      title={({ side }) => `${side}账单`}
      idKey="billId"
      load={load}
      actions={[
        { name: '支付', bar: 'main', when: ({ status }) => status === '待支付', run: () => undefined },
      ]}
      tabs={({ side, status }) => [
        { name: side, page: <Text>{status}</Text> },
        { name: '汇总', page: <Text>汇总</Text> },
      ]}
    />
  );
  renderWithProviders(
    <NavigationContainer ref={navigation}>
      <Stack.Navigator screenOptions={{ headerShown: false }}>
        <Stack.Screen name="Bill" component={Screen} initialParams={{ billId: 'b7' }} />
        <Stack.Screen name="Cover" component={Cover} />
      </Stack.Navigator>
    </NavigationContainer>,
  );
  await advanceTime(500);
}

const change = async () => {
  act(() => recordChanged('b7'));
  await advanceTime();
};

beforeEach(() => jest.useFakeTimers());

test('an empty response can be retried, and title, tabs and actions depend on the loaded record', async () => {
  const load = jest.fn<Promise<Bill>, [string]>();
  load.mockResolvedValueOnce(undefined as never).mockResolvedValue({ side: '客户', status: '待支付' });
  await open(load);
  expect(screen.getByText('加载失败')).toBeOnTheScreen();
  expect(screen.getByRole('button', { name: '返回' })).toBeEnabled();
  expect(screen.queryByText('支付')).toBeNull();

  fireEvent.press(screen.getByText('刷新'));
  await advanceTime(500);
  expect(load).toHaveBeenLastCalledWith('b7');
  expect(screen.getByText('客户账单')).toBeOnTheScreen();
  expect(screen.getByText('待支付')).toBeOnTheScreen();
  expect(screen.getByRole('button', { name: '支付' })).toBeEnabled();
});

test('a changed record is reloaded; if that fails, the outdated one is no longer shown', async () => {
  const load = jest.fn<Promise<Bill>, [string]>();
  load.mockResolvedValueOnce({ side: '客户', status: '待支付' });
  load.mockResolvedValueOnce({ side: '客户', status: '已支付' });
  load.mockRejectedValueOnce(new Error('网络连接错误！'));
  await open(load);
  await change();
  expect(screen.getByText('已支付')).toBeOnTheScreen();
  expect(screen.queryByText('支付')).toBeNull();

  await change();
  expect(screen.getByText('网络连接错误！')).toBeOnTheScreen();
  expect(screen.queryByText('已支付')).toBeNull();
});

test('a response from before a change doesn’t count as fresh', async () => {
  const old = { side: '客户', status: '待支付' };
  const load = jest.fn<Promise<Bill>, [string]>();
  let answer = (_bill: Bill) => {};
  load.mockResolvedValueOnce(old);
  load.mockReturnValueOnce(new Promise(resolve => (answer = resolve)));
  load.mockRejectedValueOnce(new Error('网络连接错误！'));
  const go = async (action: Parameters<typeof navigation.dispatch>[0]) => {
    act(() => navigation.dispatch(action));
    await advanceTime(500);
  };
  await open(load);
  await go(StackActions.push('Cover'));
  await go(StackActions.pop());
  await go(StackActions.push('Cover'));
  await change();
  answer(old);
  await advanceTime();
  await go(StackActions.pop());
  expect(screen.getByText('网络连接错误！')).toBeOnTheScreen();
  expect(screen.queryByText('待支付')).toBeNull();
});
