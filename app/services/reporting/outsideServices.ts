import { UNIVERSAL_LINK, WECHAT_APP_ID } from '@/config/env';
import { wechat } from '@/platform/wechat';
import { AnalyticsUtil } from './AnalyticsUtil';
import { CrashReportUtil } from './CrashReportUtil';
import { PushUtil } from '../messages/PushUtil';

/** Starts all third-party services. Only call this for a signed-in user who has consented to them. */
export function startOutsideServices(): void {
  $log('---初始化第三方SDK---');
  void AnalyticsUtil.initSDK();
  CrashReportUtil.initSDK();
  PushUtil.initSDK();
  wechat.register(WECHAT_APP_ID, UNIVERSAL_LINK).catch(error => $warn('[WeChat]', error));
}
