/**
 * What a build is given from outside. The names are described in .env.example; a build without
 * them talks to the local gateway. Each name is written out because the bundler fills them in by name.
 */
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

/** Deployment keys of the hot-update service and public keys, shared by several environments each. */
export const KEYS = {
  test: {
    CODE_PUSH_KEY_IOS: process.env.EXPO_PUBLIC_CODE_PUSH_KEY_IOS_TEST ?? '',
    CODE_PUSH_KEY_ANDROID: process.env.EXPO_PUBLIC_CODE_PUSH_KEY_ANDROID_TEST ?? '',
    ENCRYPT_PUBLIC_KEY: process.env.EXPO_PUBLIC_ENCRYPT_KEY_TEST ?? '',
  },
  pre: {
    CODE_PUSH_KEY_IOS: process.env.EXPO_PUBLIC_CODE_PUSH_KEY_IOS_PRE ?? '',
    CODE_PUSH_KEY_ANDROID: process.env.EXPO_PUBLIC_CODE_PUSH_KEY_ANDROID_PRE ?? '',
    ENCRYPT_PUBLIC_KEY: process.env.EXPO_PUBLIC_ENCRYPT_KEY_TEST ?? '',
  },
  prod: {
    CODE_PUSH_KEY_IOS: process.env.EXPO_PUBLIC_CODE_PUSH_KEY_IOS_PROD ?? '',
    CODE_PUSH_KEY_ANDROID: process.env.EXPO_PUBLIC_CODE_PUSH_KEY_ANDROID_PROD ?? '',
    ENCRYPT_PUBLIC_KEY: process.env.EXPO_PUBLIC_ENCRYPT_KEY_PROD ?? '',
  },
};

export const STATIC_URL = process.env.EXPO_PUBLIC_STATIC_URL;
export const IOS_APP_STORE = process.env.EXPO_PUBLIC_IOS_APP_STORE ?? 'https://apps.apple.com/';
export const ANDROID_APP_STORE = process.env.EXPO_PUBLIC_ANDROID_APP_STORE ?? 'https://example.com/download';
export const UMENG_APP_KEY_IOS = process.env.EXPO_PUBLIC_UMENG_KEY_IOS ?? '';
export const UMENG_APP_KEY_ANDROID = process.env.EXPO_PUBLIC_UMENG_KEY_ANDROID ?? '';
export const WECHAT_APP_ID = process.env.EXPO_PUBLIC_WECHAT_APP_ID ?? '';
export const UNIVERSAL_LINK = process.env.EXPO_PUBLIC_UNIVERSAL_LINK ?? 'https://example.com/appshare/';
