import { gatewayOrigin } from '@/platform/gatewayOrigin';
import { BUILT_FOR, CRM_URL, GATEWAY_URLS, KEYS, STATIC_URL, WEB_URLS } from './settings';

export {
  ANDROID_APP_STORE,
  IOS_APP_STORE,
  UMENG_APP_KEY_ANDROID,
  UMENG_APP_KEY_IOS,
  UNIVERSAL_LINK,
  WECHAT_APP_ID,
} from './settings';

/** The WeChat SDK's numbers for the release and the preview of a mini program. */
const RELEASE = 0;
const PREVIEW = 2;

type EnvName = keyof typeof GATEWAY_URLS;

const environment = (name: EnvName, keys: keyof typeof KEYS, miniProgramType?: number) => ({
  BASE_URL: GATEWAY_URLS[name] || `${gatewayOrigin}/api/`,
  WEB_BASE_URL: WEB_URLS[name] || gatewayOrigin,
  miniProgramType,
  ...KEYS[keys],
});

export const configEnvMap = {
  dev: environment('dev', 'test', PREVIEW),
  test: environment('test', 'test', PREVIEW),
  test1: environment('test1', 'test', PREVIEW),
  test2: environment('test2', 'test', PREVIEW),
  test3: environment('test3', 'test', PREVIEW),
  test4: environment('test4', 'test', PREVIEW),
  test5: environment('test5', 'test', PREVIEW),
  pre: environment('pre', 'pre', PREVIEW),
  pre2: environment('pre2', 'pre'),
  prod: environment('prod', 'prod', RELEASE),
};

/** The environment that this app was built for. The current one may differ, see setEnv. */
export const env = (Object.hasOwn(configEnvMap, BUILT_FOR) ? BUILT_FOR : 'prod') as EnvName;

// These exports change when the environment is switched, so read them when they are needed, and never copy them.
let current: EnvName = env;
export let { BASE_URL, WEB_BASE_URL, ENCRYPT_PUBLIC_KEY, CODE_PUSH_KEY_IOS, CODE_PUSH_KEY_ANDROID } =
  configEnvMap[env];
export let MINI_PROGRAM_TYPE = configEnvMap[env].miniProgramType;

/** Switches to another environment. Unknown names are ignored. */
export function setEnv(name: string): void {
  if (name === current || !Object.hasOwn(configEnvMap, name)) return;
  const wanted = name as EnvName;
  // Missing addresses default to the local gateway, which would then receive the user's login.
  if (GATEWAY_URLS[current] && !(GATEWAY_URLS[wanted] && WEB_URLS[wanted])) {
    return $warn('[Env] this build has no addresses of', name);
  }
  current = wanted;
  const next = configEnvMap[current];
  ({ BASE_URL, WEB_BASE_URL, ENCRYPT_PUBLIC_KEY, CODE_PUSH_KEY_IOS, CODE_PUSH_KEY_ANDROID } = next);
  MINI_PROGRAM_TYPE = next.miniProgramType;
}

export const APP_CHANNEL_IOS = 'App Store';
export let APP_CHANNEL_ANDROID = 'pgyer';

/** The distribution channel that an Android package was launched with. */
export function setAndroidChannel(channel: string): void {
  APP_CHANNEL_ANDROID = channel;
}

export const STATIC_PATH = `${STATIC_URL || gatewayOrigin}/static`;
const RULES = `${STATIC_PATH}/crm_rule`;
export const PRIVACY_POLICY_URL = `${RULES}/app-crm-privacy-policy.html`;
export const USER_PROTOCOL_URL = `${RULES}/app-crm-user-protocol.html`;
export const COMMISSION_RULES_URL = `${STATIC_PATH}/applet/protocol/channel-commission-rules.html`;

/** The start page of the external CRM service, for users who aren't signed in there yet. */
export const CRM_HOME_URL = CRM_URL || `${gatewayOrigin}/crm/#/home?platform=h5&deviceType=0`;

export const SOURCE_TYPE = 'CRM';
export const H5_ROUTE_BASENAME = 'native';

// The paths of the user's data in the login state, for web pages.
export const USERID_PATH = 'userInfo.id';
/** @public */
export const CURRENTUSERID_PATH = 'userInfo.id';
export const USERNAME_PATH = 'userInfo.realName';
/** @public */
export const CURRENTUSERNAME_PATH = 'userInfo.realName';
export const MOBILE_PATH = 'userInfo.mobile';
export const AUTHORITY_LIST_PATH = 'AuthorityList';
export const USER_ROLE_LIST_PATH = 'userRoleList';

/** The keys that web pages may request, with the path of each in the login state. */
export const H5_BASE_DATA_KEYS = {
  sourceId: USERID_PATH,
  userId: USERID_PATH,
  userName: USERNAME_PATH,
  AuthorityList: AUTHORITY_LIST_PATH,
  userRoleList: USER_ROLE_LIST_PATH,
  mobile: MOBILE_PATH,
};
