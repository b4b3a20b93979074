import { test } from './journey';

interface Reply {
  id: string;
  success: boolean;
}

test('a message appears when sharing to WeChat fails', async ({ turnOn }) => {
  let report: (reply: Reply) => void;
  const answer =
    (success: boolean) =>
    ({ id }: { id: string }) =>
      void Promise.resolve().then(() => report({ id, success }));
  const phone = turnOn({
    'ExpoNativeWechat.addListener': (event: string, listener: typeof report) => {
      if (event === 'ResponseData') report = listener;
    },
    'ExpoNativeWechat.registerApp': answer(true),
    'ExpoNativeWechat.isWechatInstalled': answer(true),
    'ExpoNativeWechat.shareMiniProgram': answer(false),
  });
  await phone.signIn();
  phone.app.$navigate('LeagueOrderCreateSuccess', { orderId: '350001' });
  await phone.press('微信邀请客户签约');
  await phone.press('微信好友');
  await phone.find('分享失败，请稍后再试');
});
