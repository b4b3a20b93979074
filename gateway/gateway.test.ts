import { api } from '@/api/api';
import { user } from '@/api/catalog';
import { fetchFactory } from '@/api/fetchFactory';
import { requestAuth } from '@/api/requestAuth';
import { RemoteConfig } from '@/services/start/RemoteConfig';
import { Authority } from '@/stores/Authority';
import type { TokenRecord } from '@/stores/userStore';
import { connectGateway } from './connectGateway';
import type { Gateway } from './createGateway';

const SALES = '13800000001';

let gateway: Gateway;
let login: TokenRecord | undefined;

beforeEach(() => {
  gateway = connectGateway();
  login = undefined;
  requestAuth.authorization = () => (login ? `${login.token_type} ${login.access_token}` : '');
});

async function signIn(mobile = SALES, { picture = '2468', sms = '123456' } = {}) {
  const uuid = 'aBcDeFgHiJkLmNoP';
  await api.user.getImageCode({ imageType: 'USER_SMS_LOGIN', uuid });
  await api.user.getCaptchaCode({ mobile, imageCaptchaDTO: { captcha: picture, uuid } });
  login = await api.user.loginByCode({ mobile, captcha: sms });
}

describe('signing in', () => {
  it.each([
    ['a wrong captcha', SALES, { picture: '1111' }, '图形验证码错误'],
    ['a wrong SMS code', SALES, { sms: '000000' }, '验证码错误或已失效'],
    ['an unknown mobile number', '13900000000', {}, '用户不存在'],
  ])('refuses %s', async (_what, mobile, codes, desc) => {
    await expect(signIn(mobile, codes)).rejects.toThrow(desc);
  });

  it('gives each role its permission codes', async () => {
    await signIn();
    expect(await api.user.getAuthorityList()).toEqual(
      expect.arrayContaining(['WORK_BENCH', Authority.customer.add]),
    );
    await signIn('13800000004');
    expect(await api.user.getAuthorityList()).not.toContain('WORK_BENCH');
  });

  it.each([
    ['an enterprise', () => api.enterprise.add({ name: '无权企业' })],
    ['a timesheet', () => api.deskSchedule.update({ workOrderId: '1' } as never)],
  ])('refuses to save %s without the permission', async (_what, save) => {
    await signIn('13800000004');
    await expect(save()).rejects.toThrow('没有该操作的权限');
  });

  it('ends a login on logout, on expiry, and when the user signs in elsewhere', async () => {
    const lost = jest.fn();
    requestAuth.onLoginLost = lost;
    const refusedWith = async (desc: string) => expect(api.user.getUserInfo()).rejects.toThrow(desc);

    await refusedWith('登陆失效');
    await signIn();
    const first = login;
    await signIn();
    const second = login;

    login = first;
    await refusedWith('您的账号已在其他地方登录');
    expect(lost).toHaveBeenLastCalledWith(expect.objectContaining({ elsewhere: true }));

    login = second;
    gateway.actOutside('让登录过期', '1001');
    await refusedWith('登陆失效');

    await signIn();
    await api.user.logout();
    await refusedWith('登陆失效');
  });
});

it('serves a remote configuration that the app accepts', async () => {
  await RemoteConfig.loadConfig();
  expect(RemoteConfig.getConfigItem('env')).toBeDefined();
});

it('names the endpoint when it has no handler', async () => {
  await signIn();
  const { path, method } = user.resetPassword;
  await expect(fetchFactory(path, method)()).rejects.toThrow('user.resetPassword');
});

it('finds no record for an empty id', async () => {
  await signIn();
  await expect(api.deskSchedule.detailCustomer({ workOrderId: '' })).rejects.toThrow('记录不存在');
});

it('counts as many unread messages as the message list shows', async () => {
  await signIn();
  const unread = async () => {
    const { records } = await api.message.list({
      size: 999,
    });
    const found = records.filter(({ status }) => status === 'UNREAD');
    expect(await api.message.unreadCount()).toBe(found.length);
    return found;
  };
  const before = await unread();
  gateway.actOutside('发送一条消息', '1001');
  const [newest] = await unread();
  await api.message.read([newest!.taskId]);
  expect(await unread()).toHaveLength(before.length);
  await api.message.readAll({ channel: 'CRM_APP' });
  expect(await unread()).toHaveLength(0);
});
