import { AppState } from 'react-native';
import { api } from '@/api/api';
import { ANDROID_APP_STORE, BASE_URL, IOS_APP_STORE, setEnv } from '@/config/env';
import { wasLeftForPicker } from '@/platform/systemPicker';
import { device } from '@/platform/device';
import { hotUpdate } from '@/platform/hotUpdate';
import { pictureCache } from '@/platform/pictureCache';
import { hideSplash } from '@/platform/splash';
import { appShell } from '@/services/appShell';
import { codePushStore } from '@/stores/codePushStore';
import { messageStore } from '@/stores/messageStore';
import { userStore } from '@/stores/userStore';
import { RemoteConfig } from './RemoteConfig';
import { resumeSession } from './session';
import { compareVersion, showUpgradeDialog, type UpgradeWay } from './upgrade';

declare module '@/api/Calls' {
  interface Calls {
    'common.getVersion': (query: {
      operatingSystem: 'IOS' | 'ANDROID';
      businessType: 'CRM';
    }) => AppVersionInfo | undefined;
  }
}

interface AppVersionInfo {
  versionNumber?: string;
  upgradeWayEnum?: UpgradeWay;
  upgradeUrl?: string;
  upgradeTime?: string;
  serverTime?: string;
}

const DIALOG_DELAY = 500;

const isDue = ({ versionNumber, upgradeTime = '', serverTime = '' }: AppVersionInfo) =>
  compareVersion(device.appVersion, versionNumber) && serverTime >= upgradeTime;

function offerUpgrade({ upgradeWayEnum, upgradeUrl }: AppVersionInfo): void {
  userStore.setModalOnShowing(true);
  setTimeout(
    () =>
      showUpgradeDialog({
        upgradeWay: upgradeWayEnum,
        androidUrl: upgradeUrl || ANDROID_APP_STORE,
        iosUrl: upgradeUrl || IOS_APP_STORE,
      }),
    DIALOG_DELAY,
  );
}

const getVersion = () =>
  api.common.getVersion({
    operatingSystem: device.system === 'ios' ? 'IOS' : 'ANDROID',
    businessType: 'CRM',
  });

/** Offers a new version from the app store, if there is one. Otherwise looks for a hot update in the background. */
async function checkVersion(reply = getVersion()): Promise<void> {
  try {
    const info = (await reply) ?? {};
    if (isDue(info)) return offerUpgrade(info);
  } catch (error) {
    $error('[Version]', error instanceof Error ? error.message : error);
  }
  void codePushStore.syncImmediate();
}

const loadConfig = () => RemoteConfig.loadConfig(() => RemoteConfig.getEnv(setEnv));

async function onForeground(): Promise<void> {
  // Comes first, as it may change the server. An iPhone may also fail to send the first request after a long break.
  await loadConfig();
  // Colleagues or customers may have changed the record meanwhile. Its buttons would act on the former version.
  appShell.refetchAfterReturn();
  void checkVersion();
  if (userStore.token) void messageStore.getMessageUnreadCount();
}

/** Sends both requests at once. If the configuration changes the server, the version is requested again from there. */
async function checkServer(): Promise<void> {
  const server = BASE_URL;
  const reply = getVersion();
  reply.catch(() => undefined);
  await loadConfig();
  await checkVersion(server === BASE_URL ? reply : undefined);
}

let serverCheck: Promise<void> | undefined;

/** Loads the configuration and checks the version, once. This begins while the first screen is still rendering. */
export const checkServerOnce = () => (serverCheck ??= checkServer());

let appStateListener: { remove: () => void } | undefined;

/** Leads from the splash screen to the login or the home tabs. Rejects like `resumeSession`. */
export async function start(): Promise<void> {
  $log('-- initApp --');
  // The first screen has rendered, so a new release works. If this waited for the responses, closing the app before
  // them would roll the release back.
  hotUpdate.confirm().catch(error => $warn('[CodePush]', error));
  await checkServerOnce();
  // Android may start the app again without reloading its code. The requests have to be sent again then.
  serverCheck = undefined;
  hideSplash();
  pictureCache.clearPicked().catch((error: Error) => $warn('[Start]', error.message));
  let isChoosing = false;
  appStateListener?.remove();
  appStateListener = AppState.addEventListener('change', state => {
    $log('-- 应用前后台切换监听状态 --', state);
    if (state !== 'active') isChoosing ||= wasLeftForPicker();
    else if (isChoosing) isChoosing = false;
    else void onForeground();
  });
  await resumeSession();
}
