import { signedIn } from '@gateway/signedIn';
import { NavigationContainer } from '@react-navigation/native';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { runInAction } from 'mobx';
import { RefreshControl, type RefreshControlProps } from 'react-native';
import { api } from '@/api/api';
import { ViewShareModelProvider } from '@/kit/share/ViewShareModelProvider';
import { events } from '@/services/events';
import { type UserInfo, userStore } from '@/stores/userStore';
import { renderWithProviders } from '@tests/renderWithProviders';
import { renderApp } from '@tests/renderApp';
import { advanceTime } from '@tests/openScreen';
import { HomeTabs } from './HomeTabs';

async function drawTabs() {
  renderWithProviders(
    <ViewShareModelProvider>
      <NavigationContainer>
        <HomeTabs />
      </NavigationContainer>
    </ViewShareModelProvider>,
  );
  await act(() => jest.advanceTimersByTimeAsync(0));
}

async function open(mobile: string) {
  const gateway = await signedIn(mobile);
  await drawTabs();
  return gateway;
}

const pullDown = () =>
  act(async () => {
    const { onRefresh } = screen.UNSAFE_getByType(RefreshControl).props as RefreshControlProps;
    onRefresh?.();
    await jest.advanceTimersByTimeAsync(0);
  });

beforeEach(() => jest.useFakeTimers());

const BUSINESS = ['转租管理', '联营管理', 'CRM', '我的'];

test.each([
  ['13800000001', [...BUSINESS, '今日新增客户', '待处理线索', '客户管理', '线索'], ['商户管理', '机手管理']],
  ['13800000002', [...BUSINESS, '今日新增商户', '转租商机', '商户管理', '机手管理'], ['客户管理', '线索']],
  ['13800000003', [...BUSINESS, '待签客端订单', '客户管理', '商户管理'], ['待签订单', '线索']],
  ['13800000004', ['CRM', '我的'], ['转租管理', '客户管理', '联系客服']],
])('%s sees the home page of their role', async (mobile, shown, absent) => {
  await open(mobile);
  for (const text of shown) expect(screen.getByText(text)).toBeOnTheScreen();
  for (const text of absent) expect(screen.queryByText(text)).toBeNull();
});

test('the home page shows the same number of customers as their list, and updates when pulled down', async () => {
  const gateway = await open('13800000001');
  const { totalElements } = await api.customer.listNew({ page: 1, size: 10 });
  expect(screen.getByLabelText(`客户储备 ${totalElements}`)).toBeOnTheScreen();

  gateway.model.customers.add({ ...gateway.model.customers.all[0]! });
  await pullDown();
  expect(screen.getByLabelText(`客户储备 ${totalElements + 1}`)).toBeOnTheScreen();

  gateway.loseResponse('user.getHomeInfo');
  await pullDown();
  expect(screen.getByLabelText(`客户储备 ${totalElements + 1}`)).toBeOnTheScreen();
});

test('counts that failed to load are requested again when the user comes back, however slow the responses are', async () => {
  const gateway = await signedIn('13800000001');
  gateway.loseResponse('user.getHomeInfo');
  renderApp();
  await advanceTime(5000);
  const comeBack = async () => {
    fireEvent.press(screen.getByText('我的'));
    fireEvent.press(screen.getByText('转租管理'));
    await advanceTime(1000);
  };
  expect(screen.getByLabelText('待处理线索')).toBeOnTheScreen();
  const answer = gateway.holdResponse('user.getHomeInfo');
  await comeBack();
  gateway.loseResponse('user.getHomeInfo');
  await comeBack();
  answer();
  await advanceTime(0);
  expect(screen.getByLabelText(/待处理线索 \d/)).toBeOnTheScreen();
});

/** Presses a count on the home page, and returns it. */
async function openCount(mobile: string, name: string) {
  await signedIn(mobile);
  renderApp();
  await advanceTime(5000);
  const count = screen.getByLabelText(new RegExp(`^${name} \\d+$`));
  fireEvent.press(count);
  await advanceTime(1000);
  return /\d+/.exec((count.props as { accessibilityLabel: string }).accessibilityLabel)?.[0];
}

test('the list of pending clues has as many entries as the home page says', async () => {
  const count = await openCount('13800000001', '待处理线索');
  expect(screen.getByText(`共${count}条线索信息`)).toBeOnTheScreen();
});

test.each([
  ['13800000001', '今日客户拜访', '客户拜访'],
  ['13800000002', '今日商户拜访', '商户拜访'],
])('for %s, pressing %s opens the visits of that kind', async (mobile, name, list) => {
  await openCount(mobile, name);
  expect(screen.getByRole('tab', { name: list, selected: true })).toBeOnTheScreen();
});

test('if the channel users could not be counted, the page does not claim that there are none', async () => {
  const gateway = await open('13800000001');
  const openTab = async (name: string) => {
    fireEvent.press(screen.getByText(name));
    await act(() => jest.advanceTimersByTimeAsync(500));
  };
  gateway.loseResponse('channel.channelUserNum');
  await openTab('我的');
  expect(screen.getByText('我的渠道')).toBeOnTheScreen();
  expect(screen.queryByText(/渠道用户/)).toBeNull();
  await openTab('CRM');
  await openTab('我的');
  expect(screen.getByText(/^共\d+渠道用户$/)).toBeOnTheScreen();
});

test('missing permission codes are loaded again, and a failure is shown', async () => {
  const gateway = await signedIn();
  runInAction(() => (userStore.AuthorityList = []));
  gateway.loseResponse('user.getAuthorityList');
  await drawTabs();
  expect(screen.queryByText('客户管理')).toBeNull();
  expect(screen.getByText('网络连接错误！')).toBeOnTheScreen();

  gateway.loseResponse('user.getAuthorityList');
  await pullDown();
  expect(screen.queryByText('客户管理')).toBeNull();
  fireEvent.press(screen.getByText('刷新'));
  await act(() => jest.advanceTimersByTimeAsync(500));
  expect(screen.getByText('客户管理')).toBeOnTheScreen();

  await act(() => {
    runInAction(() => (userStore.AuthorityList = ['CUSTOMER_BUSINESS']));
    return jest.advanceTimersByTimeAsync(0);
  });
  expect(screen.queryByText('转租管理')).toBeNull();
});

test('the home page opens even if the role list of the user record is malformed', async () => {
  await signedIn();
  const { userInfo } = userStore;
  act(() => userStore.setUserInfo({ ...userInfo, roleList: { ...userInfo.roleList } } as UserInfo));
  await drawTabs();
  expect(screen.getByText('客户BD')).toBeOnTheScreen();
});

test('a tab that crashes does not affect the others', async () => {
  jest.spyOn(console, 'error').mockImplementation();
  await signedIn();
  runInAction(() => (userStore.userRoleList = {} as never));
  await drawTabs();
  expect(screen.getByText('页面出错了')).toBeOnTheScreen();
  expect(screen.getByText('我的')).toBeOnTheScreen();
});

test('a bill page can share its bill even if the league tab was never opened', async () => {
  await open('13800000001');
  act(() => events.emit('H5_LEAGUE_BILL_SHARE', { billId: 7 }));
  expect(await screen.findByText('微信好友')).toBeOnTheScreen();
  expect(screen.queryByText('朋友圈')).toBeNull();
});
