import JCore from 'jcore-react-native';
import JPush from 'jpush-react-native';
import { PermissionsAndroid, Platform } from 'react-native';

export interface PushNotification {
  /** True when the user tapped the notification; false when it only arrived or was dismissed. */
  opened: boolean;
  title?: string;
  content?: string;
  extras?: Record<string, string | undefined>;
}

export interface AliasResult {
  sequence: number;
  alias?: string;
}

export interface Push {
  /** The service mustn't collect any data until the user has consented. */
  setAuth: (consent: boolean) => void;
  start: (options: { appKey: string; channel: string }) => void;
  onNotification: (listener: (notification: PushNotification) => void) => void;
  onAlias: (listener: (result: AliasResult) => void) => void;
  /** Empty until the phone is registered with the service. */
  registrationId: () => Promise<string>;
  setAlias: (sequence: number, alias: string) => void;
  deleteAlias: (sequence: number) => void;
  setBadge: (count: number) => void;
}

/** The service requires a number above 0 with every request about the alias. */
const numbered = (sequence: number) => sequence || 1;

export const push: Push = {
  setAuth: consent => {
    if (Platform.OS === 'android') JCore.setAuth(consent);
  },
  start: ({ appKey, channel }) => {
    // On iPhones, starting the service without a key crashes the app.
    if (!appKey) return;
    // On Android, the key comes from the manifest, and `init` ignores the channel, so it's set here.
    JPush.setChannel({ channel });
    // Both are on by default. The service would read which apps are installed, to guess the user's interests.
    JPush.setSmartPushEnable(false);
    JPush.setDataInsightsEnable(false);
    JPush.init({ appKey, channel, production: true });
    // iOS asks by itself; Android shows no notification before the user has agreed.
    if (Platform.OS === 'android') void PermissionsAndroid.request('android.permission.POST_NOTIFICATIONS');
  },
  onNotification: listener =>
    JPush.addNotificationListener(({ notificationEventType, title, content, extras }) =>
      listener({ opened: notificationEventType === 'notificationOpened', title, content, extras }),
    ),
  onAlias: listener => JPush.addTagAliasListener(listener),
  registrationId: () =>
    new Promise(resolve => JPush.getRegistrationID(({ registerID }) => resolve(registerID))),
  setAlias: (sequence, alias) => JPush.setAlias({ sequence: numbered(sequence), alias }),
  deleteAlias: sequence => JPush.deleteAlias({ sequence: numbered(sequence) }),
  setBadge: count => JPush.setBadge({ badge: count, appBadge: count }),
};
