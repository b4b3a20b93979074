import type { Connection } from '@gateway/connectGateway';
import { signedIn } from '@gateway/signedIn';
import { fireEvent, screen } from '@testing-library/react-native';
import { device } from '@/platform/device';
import { toastState } from '@/services/notices/toast';
import { userStore } from '@/stores/userStore';
import { drawApp } from '@tests/renderApp';
import { openScreens, pass } from '@tests/openScreen';

/** Starts the app on a phone where somebody has signed in before. */
async function start(prepare: (gateway: Connection) => void) {
  jest.useFakeTimers();
  toastState.hide();
  prepare(await signedIn());
  drawApp();
  await pass(600);
}

test.each<[what: string, prepare: (gateway: Connection) => void, opens: string, says?: string]>([
  ['a stored login', () => {}, 'Tab', undefined],
  ['no login', () => userStore.clear(), 'Login', undefined],
  ['a login that has run out', ({ model }) => model.logins.expire('1001'), 'Login', '登陆失效，请重新登录！'],
  ['no version check', gateway => gateway.lose('common.getVersion'), 'Tab', undefined],
  ['a storage that fails', () => localStorage.setItem('app_token', '{'), 'Login', undefined],
])('%s', async (_what, prepare, opens, says) => {
  await start(prepare);
  expect(openScreens()).toEqual([opens]);
  expect(toastState.shown?.text).toBe(says);
});

test.each(['user.getAuthorityList', 'user.getUserInfo'] as const)(
  'a stored login outlives a start on which %s found no connection',
  async request => {
    await start(gateway => gateway.lose(request));
    expect(openScreens()).toEqual(['InitScreen']);
    expect(screen.getByText('网络连接错误！')).toBeOnTheScreen();
    fireEvent.press(screen.getByRole('button', { name: '重试' }));
    await pass(600);
    expect(openScreens()).toEqual(['Tab']);
  },
);

test('a new version is offered before consent is asked for', async () => {
  device.appVersion = '1.4.2';
  await start(({ model }) => {
    model.appVersion.versionNumber = '1.4.3';
    userStore.clear();
  });
  expect(screen.getByText('升级提示')).toBeOnTheScreen();
  expect(screen.queryByText('注册协议和隐私政策')).toBeNull();
});
