import { act, screen } from '@testing-library/react-native';
import { WEB_BASE_URL } from '@/config/env';
import { MessagingPage, type MessagingPageProps } from '@/platform/MessagingPage';
import { featureScreens } from '@/services/featureScreens';
import { userStore } from '@/stores/userStore';
import { openScreen, openScreenNames, advanceTime } from '@tests/openScreen';

/** The page of the screen in front. */
const page = () => screen.UNSAFE_getAllByType(MessagingPage).at(-1)!.props as MessagingPageProps;

/** Simulates a page that asks to open another screen. `from` is the address that the page has navigated to. */
async function ask(from: string) {
  const message = { type: 'push', data: { routeType: 'NATIVE', uri: 'CustomerList' } };
  act(() => page().onMessage(JSON.stringify(message), from));
  await advanceTime(500);
}

test('only pages of the admin web site get the login and can open screens', async () => {
  featureScreens.add('CustomerList');
  await openScreen('CustomWebView', { uri: '/fee/list' });
  expect(page()).toMatchObject({ uri: `${WEB_BASE_URL}/native/fee/list`, seed: { origin: WEB_BASE_URL } });
  expect(page().seed?.items.STORE_KEY_ACCESS_TOKEN).toContain(userStore.token);

  await ask('https://example.org/native/fee/list');
  expect(openScreenNames()).toEqual(['Start', 'CustomWebView']);
  await ask(`${WEB_BASE_URL}/native/fee/detail`);
  expect(openScreenNames()).toEqual(['Start', 'CustomWebView', 'CustomerList']);
});

test('an address that phones might read differently is loaded exactly as it was checked', async () => {
  await openScreen('CustomWebView', { uri: `${WEB_BASE_URL}\\@example.org/` });
  expect(page().uri).toBe(`${WEB_BASE_URL}/@example.org/`);
});

test('a page of another site gets a title bar, but no messages', async () => {
  await openScreen('CustomWebView', { uri: 'https://example.org/', title: '别处' });
  expect(screen.getByText('别处')).toBeOnTheScreen();
  expect(screen.UNSAFE_queryByType(MessagingPage)).toBeNull();
});

test('a page that fails to load shows an error until it has loaded', async () => {
  await openScreen('CustomWebView', { uri: '/fee/list' });
  act(() => page().onLoaded(false));
  expect(screen.getByText('网络连接错误！')).toBeOnTheScreen();
  act(() => page().onLoaded(true));
  expect(screen.queryByText('网络连接错误！')).toBeNull();
});

test('a double tap on a page’s back button doesn’t close the screen below', async () => {
  await openScreen('DateTimePickerDemo');
  act(() => $push('CustomWebView', { uri: '/fee/list' }));
  await advanceTime(500);
  const { onMessage } = page();
  for (let press = 0; press < 2; press++) act(() => onMessage('{"type":"back"}', WEB_BASE_URL));
  await advanceTime(500);
  expect(openScreenNames()).toEqual(['Start', 'DateTimePickerDemo']);
});

test('a page can go back to a certain page, which closes all screens in between', async () => {
  await openScreen('CustomWebView', { uri: '/fee/list?type=enter' });
  act(() => $push('DateTimePickerDemo'));
  act(() => $push('CustomWebView', { uri: '/fee/detail/1' }));
  await advanceTime(500);
  act(() => page().onMessage('{"type":"back","data":{"delta":"/fee/list"}}', WEB_BASE_URL));
  await advanceTime(500);
  expect(openScreenNames()).toEqual(['Start', 'CustomWebView']);
  expect(page().uri).toContain('/fee/list');
});
