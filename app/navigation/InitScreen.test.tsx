import type { Connection } from '@gateway/connectGateway';
import { signedIn } from '@gateway/signedIn';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { AppState } from 'react-native';
import { device } from '@/platform/device';
import { toastState } from '@/services/notices/toast';
import { userStore } from '@/stores/userStore';
import { renderApp } from '@tests/renderApp';
import { openScreenNames, advanceTime } from '@tests/openScreen';

/** Starts the app on a phone where somebody has signed in before. */
async function start(prepare?: (gateway: Connection) => void): Promise<Connection> {
  jest.useFakeTimers();
  toastState.hide();
  const gateway = await signedIn();
  prepare?.(gateway);
  renderApp();
  await advanceTime(600);
  return gateway;
}

test.each<[what: string, prepare: (gateway: Connection) => void, opens: string, says?: string]>([
  ['a stored login', () => {}, 'Tab', undefined],
  ['no login', () => userStore.clear(), 'Login', undefined],
  ['an expired login', ({ model }) => model.logins.expire('1001'), 'Login', '登陆失效，请重新登录！'],
  ['a failed version check', gateway => gateway.loseResponse('common.getVersion'), 'Tab', undefined],
  ['unreadable stored data', () => localStorage.setItem('app_token', '{'), 'Login', undefined],
])('opens the right screen with %s', async (_what, prepare, opens, says) => {
  await start(prepare);
  expect(openScreenNames()).toEqual([opens]);
  expect(toastState.shown?.text).toBe(says);
});

test.each(['user.getAuthorityList', 'user.getUserInfo'] as const)(
  'a stored login survives a start during which %s gets no response',
  async request => {
    await start(gateway => gateway.loseResponse(request));
    expect(openScreenNames()).toEqual(['InitScreen']);
    expect(screen.getByText('网络连接错误！')).toBeOnTheScreen();
    fireEvent.press(screen.getByRole('button', { name: '重试' }));
    await advanceTime(600);
    expect(openScreenNames()).toEqual(['Tab']);
  },
);

test('a new version is offered before the user is asked for consent', async () => {
  device.appVersion = '1.4.2';
  await start(({ model }) => {
    model.appVersion.versionNumber = '1.4.3';
    userStore.clear();
  });
  expect(screen.getByText('升级提示')).toBeOnTheScreen();
  expect(screen.queryByText('注册协议和隐私政策')).toBeNull();
});

describe('when the user returns to the app', () => {
  const open = async () => {
    const listen = jest.spyOn(AppState, 'addEventListener');
    const gateway = await start();
    const answer = gateway.holdResponse('project.details');
    act(() => $navigate('ProjectDetails', { id: '300014' }));
    await advanceTime(600);
    const onChange = listen.mock.lastCall![1];
    const comeBack = async () => {
      onChange('background');
      onChange('active');
      await advanceTime(600);
    };
    return { ...gateway, answer, comeBack };
  };

  test('the record in front is reloaded, as somebody else may have changed it', async () => {
    const { model, answer, comeBack } = await open();
    answer();
    await advanceTime(600);
    model.projects.change('300014', { projectName: '新名字工程' });
    await comeBack();
    expect(screen.getAllByText('新名字工程').length).toBeGreaterThan(0);
  });

  test('a record that is still loading isn’t requested again, as only the last response would count', async () => {
    const { model, answer, comeBack, holdResponse } = await open();
    holdResponse('project.details');
    await comeBack();
    answer();
    await advanceTime(600);
    expect(screen.getAllByText(model.projects.get('300014').projectName).length).toBeGreaterThan(0);
  });
});
