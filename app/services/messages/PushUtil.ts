import { throttle } from 'es-toolkit';
import { api } from '@/api/api';
import { requestAuth } from '@/api/requestAuth';
import { APP_CHANNEL_ANDROID, APP_CHANNEL_IOS } from '@/config/env';
import { PUSH_APP_KEY } from '@/config/settings';
import { device } from '@/platform/device';
import { type AliasResult, push, type PushNotification } from '@/platform/push';
import { type PushNavigatePayload, pushNavigate } from './pushNavigate';
import { readMessageRequest } from './readMessageRequest';

declare module '@/api/Calls' {
  interface Calls {
    'message.bindingUserDevice': (form: { channel: 'CRM_APP'; deviceId: string }) => void;
  }
}

const LOG = {
  read: '[JPush]收到导航路由参数为：',
  failed: '[JPush]解析推送页面跳转参数navigate失败:',
};

/** Some phones report one tap several times. */
const openOnce = throttle(
  (payload: PushNavigatePayload, taskId?: string) => {
    $log('[JPush]跳转到路由页面：', payload.pageName);
    if (pushNavigate.open(payload) && taskId) void readMessageRequest(taskId);
  },
  2000,
  { edges: ['leading'] },
);

/** Called when the push service has stored the user's alias. Then the server has to know the phone, too. */
function bindUser(result: AliasResult): void {
  $log('[JPush]别名设置回调tagAliasListener:', result);
  if (result.alias && requestAuth.authorization()) void PushUtil.bindingUserRegistrationId();
}

let isListening = false;

/** The push notifications of the app. The server addresses users by their alias and their registered phone. */
export const PushUtil = {
  setAuth: push.setAuth,

  /** Starts the service after sign-in. The listeners outlive a logout, so they are registered once. */
  initSDK(): void {
    $log('[JPush]极光推送初始化--initSDK');
    if (!isListening) {
      isListening = true;
      push.onNotification(PushUtil.handleNotificationInfo);
      push.onAlias(bindUser);
    }
    push.setAuth(true);
    push.start({
      appKey: PUSH_APP_KEY,
      channel: device.system === 'ios' ? APP_CHANNEL_IOS : APP_CHANNEL_ANDROID,
    });
  },

  /** Registers this phone for the signed-in user. It replaces the phone that they used before. */
  async bindingUserRegistrationId(): Promise<void> {
    const deviceId = await push.registrationId();
    $log('[JPush]用户设备注册ID:', deviceId);
    if (!deviceId) return;
    await api.message.bindingUserDevice({ channel: 'CRM_APP', deviceId }).then(
      reply => $log('[JPush]用户设备绑定新ID，清除历史ID成功:', reply),
      (error: Error) => $warn('[JPush]用户设备绑定push失败:', error.message),
    );
  },

  /** Opens the screen that a tapped notification names, and marks it as read. Does nothing if nobody is signed in. */
  handleNotificationInfo(notification?: PushNotification): void {
    $log('[JPush]通知回调notificationListener:', notification);
    if (!notification?.opened || !requestAuth.authorization()) return;
    const { navigate, taskId } = notification.extras ?? {};
    const payload = pushNavigate.parse(navigate, LOG);
    if (payload.pageName) openOnce(payload, taskId);
  },

  setAlias(sequence: number, alias: string): void {
    $log('[JPush]设置别名:', sequence, alias);
    push.setAlias(sequence, alias);
  },

  deleteAlias: push.deleteAlias,
  setBadge: push.setBadge,
};
