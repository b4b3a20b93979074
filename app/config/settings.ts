/**
 * The settings that a build reads from environment variables. .env.example describes them. A build without them, or
 * with empty ones, uses the local gateway. Each name is written out, as the bundler only replaces literal names.
 */

/** The environment that the app is built for. */
export const BUILT_FOR = process.env.EXPO_PUBLIC_ENV || 'prod';

export const GATEWAY_URLS = {
  dev: process.env.EXPO_PUBLIC_GATEWAY_URL_DEV,
  test: process.env.EXPO_PUBLIC_GATEWAY_URL_TEST,
  test1: process.env.EXPO_PUBLIC_GATEWAY_URL_TEST1,
  test2: process.env.EXPO_PUBLIC_GATEWAY_URL_TEST2,
  test3: process.env.EXPO_PUBLIC_GATEWAY_URL_TEST3,
  test4: process.env.EXPO_PUBLIC_GATEWAY_URL_TEST4,
  test5: process.env.EXPO_PUBLIC_GATEWAY_URL_TEST5,
  pre: process.env.EXPO_PUBLIC_GATEWAY_URL_PRE,
  pre2: process.env.EXPO_PUBLIC_GATEWAY_URL_PRE2,
  prod: process.env.EXPO_PUBLIC_GATEWAY_URL_PROD,
};

export const WEB_URLS = {
  dev: process.env.EXPO_PUBLIC_WEB_URL_DEV,
  test: process.env.EXPO_PUBLIC_WEB_URL_TEST,
  test1: process.env.EXPO_PUBLIC_WEB_URL_TEST1,
  test2: process.env.EXPO_PUBLIC_WEB_URL_TEST2,
  test3: process.env.EXPO_PUBLIC_WEB_URL_TEST3,
  test4: process.env.EXPO_PUBLIC_WEB_URL_TEST4,
  test5: process.env.EXPO_PUBLIC_WEB_URL_TEST5,
  pre: process.env.EXPO_PUBLIC_WEB_URL_PRE,
  pre2: process.env.EXPO_PUBLIC_WEB_URL_PRE2,
  prod: process.env.EXPO_PUBLIC_WEB_URL_PROD,
};

/** The deployment keys of the hot-update service, and the public keys for encryption. Environments share them. */
export const KEYS = {
  test: {
    CODE_PUSH_KEY_IOS: process.env.EXPO_PUBLIC_CODE_PUSH_KEY_IOS_TEST || '',
    CODE_PUSH_KEY_ANDROID: process.env.EXPO_PUBLIC_CODE_PUSH_KEY_ANDROID_TEST || '',
    ENCRYPT_PUBLIC_KEY: process.env.EXPO_PUBLIC_ENCRYPT_KEY_TEST || '',
  },
  pre: {
    CODE_PUSH_KEY_IOS: process.env.EXPO_PUBLIC_CODE_PUSH_KEY_IOS_PRE || '',
    CODE_PUSH_KEY_ANDROID: process.env.EXPO_PUBLIC_CODE_PUSH_KEY_ANDROID_PRE || '',
    ENCRYPT_PUBLIC_KEY: process.env.EXPO_PUBLIC_ENCRYPT_KEY_TEST || '',
  },
  prod: {
    CODE_PUSH_KEY_IOS: process.env.EXPO_PUBLIC_CODE_PUSH_KEY_IOS_PROD || '',
    CODE_PUSH_KEY_ANDROID: process.env.EXPO_PUBLIC_CODE_PUSH_KEY_ANDROID_PROD || '',
    ENCRYPT_PUBLIC_KEY: process.env.EXPO_PUBLIC_ENCRYPT_KEY_PROD || '',
  },
};

export const STATIC_URL = process.env.EXPO_PUBLIC_STATIC_URL;
/** The home page of the external CRM service. */
export const CRM_URL = process.env.EXPO_PUBLIC_CRM_URL;
/** Our public web site. WeChat versions without mini programs open it. */
export const SITE_URL = process.env.EXPO_PUBLIC_SITE_URL || 'https://example.com/';
/** WeChat account ids of the mini programs in which orders are signed: those of customers, and of joint ventures. */
export const CUSTOMER_MINI_PROGRAM = process.env.EXPO_PUBLIC_CUSTOMER_MINI_PROGRAM || '';
export const LEAGUE_MINI_PROGRAM = process.env.EXPO_PUBLIC_LEAGUE_MINI_PROGRAM || '';
/** The mini program that shows jobs to machine operators. */
export const JOB_MINI_PROGRAM = process.env.EXPO_PUBLIC_JOB_MINI_PROGRAM || '';
/** The payment service's account, to which customers pay for orders that we only broker. */
export const DEFAULT_PAYEE = {
  name: process.env.EXPO_PUBLIC_PAYEE_NAME || '澜栖科技有限公司',
  // A dummy number for the local gateway. Real builds must never show it, as customers might pay into it.
  bankAccount:
    process.env.EXPO_PUBLIC_PAYEE_ACCOUNT ||
    (Object.values(GATEWAY_URLS).some(Boolean) ? '' : '0000 0000 0000 0000'),
  bankName: '支付机构备付金集中存管账户',
  bankBranch: '银联商务-备付金账户',
  bankBranchNum: process.env.EXPO_PUBLIC_PAYEE_BRANCH_NUMBER || '',
};
export const IOS_APP_STORE = process.env.EXPO_PUBLIC_IOS_APP_STORE || 'https://apps.apple.com/';
export const ANDROID_APP_STORE = process.env.EXPO_PUBLIC_ANDROID_APP_STORE || 'https://example.com/download';
export const UMENG_APP_KEY_IOS = process.env.EXPO_PUBLIC_UMENG_KEY_IOS || '';
export const UMENG_APP_KEY_ANDROID = process.env.EXPO_PUBLIC_UMENG_KEY_ANDROID || '';
export const WECHAT_APP_ID = process.env.EXPO_PUBLIC_WECHAT_APP_ID || '';
export const UNIVERSAL_LINK = process.env.EXPO_PUBLIC_UNIVERSAL_LINK || 'https://example.com/appshare/';

export const PUSH_APP_KEY = process.env.EXPO_PUBLIC_PUSH_KEY || '';
/** The address of this app at the crash-report service. Without it, no crashes are reported. */
export const CRASH_REPORT_DSN = process.env.EXPO_PUBLIC_CRASH_REPORT_DSN || '';

/** Keys of the map SDK, one for each kind of phone. */
export const AMAP_KEY_IOS = process.env.EXPO_PUBLIC_AMAP_KEY_IOS || '';
export const AMAP_KEY_ANDROID = process.env.EXPO_PUBLIC_AMAP_KEY_ANDROID || '';
/** The map's web services: place search and addresses of points. The local gateway answers them as well. */
export const AMAP_WEB_URL = process.env.EXPO_PUBLIC_AMAP_WEB_URL;
export const AMAP_WEB_KEY = process.env.EXPO_PUBLIC_AMAP_WEB_KEY || '';
/** The name by which the app identifies itself to the map apps that it opens. */
export const MAP_SOURCE = process.env.EXPO_PUBLIC_MAP_SOURCE || 'field-console';

/** The default title and link for the share sheet. */
export const SHARE_TITLE = process.env.EXPO_PUBLIC_SHARE_TITLE || '澜栖运营端';
export const SHARE_LINK = process.env.EXPO_PUBLIC_SHARE_LINK || 'https://example.com/';
