import { type Connection, connectGateway } from '@gateway/connectGateway';
import { findUser } from '@gateway/areas/people/users';
import { api } from '@/api/api';
import { requestAuth } from '@/api/requestAuth';
import { push } from '@/platform/push';
import { messageStore } from '@/stores/messageStore';
import { userStore } from '@/stores/userStore';
import { connectSession, endSession, resumeSession, startSession } from './session';
import { StorageUtil } from '../phone/StorageUtil';
import { toastState } from '../notices/toast';

let gateway: Connection;

beforeEach(() => {
  jest.useFakeTimers();
  gateway = connectGateway();
  connectSession();
  userStore.clear();
});

async function signIn(mobile = '13800000001') {
  const uuid = 'aBcDeFgHiJkLmNoP';
  await api.user.getImageCode({ imageType: 'USER_SMS_LOGIN', uuid });
  await api.user.getCaptchaCode({ mobile, imageCaptchaDTO: { captcha: '2468', uuid } });
  await startSession(await api.user.loginByCode({ mobile, captcha: '123456' }));
  await jest.advanceTimersByTimeAsync(0);
}

test('signing in loads the user and their permissions, and stores the login for the next start', async () => {
  await signIn();
  expect(userStore.userInfo.mobile).toBe('13800000001');
  expect(userStore.checkAuthority('WORK_BENCH')).toBe(true);
  expect(userStore.isConfirmToken).toBe(true);
  expect(await StorageUtil.getItem('app_token')).toBe(userStore.token);
  expect(await StorageUtil.getItem('g_server_user_info')).toMatchObject({ mobile: '13800000001' });

  userStore.setIsConfirmToken(false);
  await resumeSession();
  expect(userStore.isConfirmToken).toBe(true);
});

test('third-party services only start for users who have consented', async () => {
  const start = jest.spyOn(push, 'start');
  await signIn();
  expect(start).not.toHaveBeenCalled();

  StorageUtil.setItem('hasReadAndAuthorize', true);
  await resumeSession();
  expect(start).toHaveBeenCalledTimes(1);
});

test('signing out leaves no data of the user for the next one', async () => {
  const setAlias = jest.spyOn(push, 'setAlias');
  await signIn();
  userStore.setHasReadAndAuthorize(true);
  messageStore.unreadCount = 5;
  await endSession();
  expect(messageStore.unreadCount).toBe(0);
  expect(userStore).toMatchObject({
    token: '',
    authorization: '',
    userInfo: {},
    AuthorityList: [],
    userRoleList: [],
  });
  expect(userStore.hasReadAndAuthorize).toBe(true);
  expect(await StorageUtil.getItem('app_token')).toBeUndefined();
  // The phone doesn't receive the former user's notifications any more, either.
  await jest.advanceTimersByTimeAsync(3000);
  expect(setAlias).not.toHaveBeenCalled();
});

test('signing out works with a damaged user record', async () => {
  await signIn();
  userStore.userInfo = { ...userStore.userInfo, mobile: 13800000001 as never };
  await endSession();
  expect(userStore.isLogin).toBe(false);
});

test('signing out keeps a login that another browser tab has stored meanwhile', async () => {
  await signIn();
  StorageUtil.setItem('app_token', 'newer');
  await endSession();
  expect(await StorageUtil.getItem('app_token')).toBe('newer');
});

test('a login that is refused during sign-in leads back to the login screen, also the second time', async () => {
  globalThis.$reset = jest.fn();
  const login = gateway.model.logins.open(findUser({ mobile: '13800000001' }));
  const refused = { authorization: `${login.token_type} ${login.access_token}`, elsewhere: false };
  for (let time = 0; time < 2; time++) {
    const entering = startSession(login);
    requestAuth.onLoginLost(refused);
    await jest.advanceTimersByTimeAsync(1000);
    await entering;
    expect(userStore.isLogin).toBe(false);
  }
  expect(jest.mocked($reset).mock.calls).toEqual([['Login'], ['Login']]);
});

test('ignores a stored token without its type', async () => {
  StorageUtil.setItem('app_token', 'old');
  await userStore['init']();
  expect([userStore.isLogin, userStore.authorization]).toEqual([false, '']);
});

test('several refusals end a login only once, and don’t end a later login', async () => {
  await signIn();
  const refused = userStore.authorization;
  gateway.model.logins.expire(String(userStore.userInfo.id));
  const calls = [api.user.getUserInfo(), api.user.getUserInfo(), api.message.unreadCount()];
  await Promise.allSettled(calls);
  $toast('服务器繁忙，请稍后再试！');
  await jest.advanceTimersByTimeAsync(100);
  expect(toastState.shown?.text).toBe('登陆失效，请重新登录！');
  expect(userStore.authorization).toBe(refused);
  await jest.advanceTimersByTimeAsync(550);
  expect(userStore.authorization).toBe('');

  await signIn('13800000002');
  // A late response to a request of the former login.
  requestAuth.onLoginLost({ authorization: refused, elsewhere: false });
  await jest.advanceTimersByTimeAsync(1000);
  expect(userStore.userInfo.mobile).toBe('13800000002');
});

test('late responses for a former user don’t change the data of the next one', async () => {
  await signIn();
  const answers = [gateway.holdResponse('user.getAuthorityList'), gateway.holdResponse('user.getUserInfo')];
  const late = [userStore.getAuthorityList(), userStore.getUserInfo()];
  await endSession();
  await signIn('13800000004');
  const { AuthorityList } = userStore;
  answers.forEach(answer => answer());
  await Promise.all(late);
  expect(userStore.AuthorityList).toBe(AuthorityList);
  expect(userStore.userInfo.mobile).toBe('13800000004');
});

test('a start with a stored login opens nothing if another user has signed in meanwhile', async () => {
  await signIn();
  globalThis.$reset = jest.fn();
  const answer = gateway.holdResponse('user.getUserInfo');
  const resuming = resumeSession();
  await jest.advanceTimersByTimeAsync(0);
  userStore.clear();
  await signIn('13800000004');
  answer();
  await resuming;
  expect(jest.mocked($reset).mock.calls).toEqual([['Tab']]);
});
