import { APP_CHANNEL_ANDROID, APP_CHANNEL_IOS, UMENG_APP_KEY_ANDROID, UMENG_APP_KEY_IOS } from '@/config/env';
import { AnalyticsNative } from '@/platform/analytics';
import { device } from '@/platform/device';

/** Reports to the analytics service. Page views and events are dropped until it has started. */
export const AnalyticsUtil = {
  isInit: false,

  async initSDK(): Promise<void> {
    $log('---AnalyticsUtil-APP_CHANNEL_ANDROID：', APP_CHANNEL_ANDROID);
    AnalyticsUtil.isInit = false;
    const account =
      device.system === 'ios'
        ? { appKey: UMENG_APP_KEY_IOS, channel: APP_CHANNEL_IOS }
        : { appKey: UMENG_APP_KEY_ANDROID, channel: APP_CHANNEL_ANDROID };
    try {
      if (!AnalyticsNative) throw new Error('This build has no analytics SDK');
      await AnalyticsNative.initSDK({ ...account, debug: 'false' });
      AnalyticsUtil.isInit = true;
      $log('[友盟统计] - SDK初始化成功');
    } catch (error) {
      $log('[友盟统计] - SDK初始化出错了', error);
    }
  },

  getInfo: () => AnalyticsNative?.getInfo(),

  onPageStart(name: string): void {
    if (AnalyticsUtil.isInit) AnalyticsNative?.onPageStart(name);
  },

  onPageEnd(name: string): void {
    if (AnalyticsUtil.isInit) AnalyticsNative?.onPageEnd(name);
  },

  onEvent(eventId: string, params: object = {}): void {
    if (AnalyticsUtil.isInit) AnalyticsNative?.onEventWithMap(eventId, params);
  },

  onEventWithCount(eventId: string, params: object = {}, count: number): void {
    if (AnalyticsUtil.isInit) AnalyticsNative?.onEventWithMapAndCount(eventId, params, count);
  },
};
