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
  /** Until the user has consented, the service must collect nothing. */
  setAuth: (consent: boolean) => void;
  start: (options: { appKey: string; channel: string }) => void;
  onNotification: (listener: (notification: PushNotification) => void) => void;
  onAlias: (listener: (result: AliasResult) => void) => void;
  /** Empty until the service knows this phone. */
  registrationId: () => Promise<string>;
  setAlias: (sequence: number, alias: string) => void;
  deleteAlias: (sequence: number) => void;
  setBadge: (count: number) => void;
}

/** The service wants a number above 0 with every request about the alias. */
const numbered = (sequence: number) => sequence || 1;

export const push: Push = {
  setAuth: consent => {
    if (Platform.OS === 'android') JCore.setAuth(consent);
  },
  start: ({ appKey, channel }) => {
    // An iPhone ends an app that starts the service without a key.
    if (!appKey) return;
    // On Android the key comes from the manifest, and init has no way to name the channel.
    JPush.setChannel({ channel });
    // On unless told otherwise: the service would read which apps the phone has, to guess what its user likes.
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
