import {
  AndroidConfig,
  type ConfigPlugin,
  withAndroidManifest,
  withAppBuildGradle,
  withAppDelegate,
  withDangerousMod,
  withMainActivity,
} from 'expo/config-plugins';
import { appendFileSync, readdirSync } from 'node:fs';
import { join } from 'node:path';

interface Account {
  appKey: string;
  channel: string;
}

/** Inserts text before the first occurrence of the anchor in a generated file. */
function insertBefore(contents: string, anchor: string, text: string): string {
  if (!contents.includes(anchor)) throw new Error(`The generated project has no line "${anchor}"`);
  return contents.replace(anchor, () => text + anchor);
}

/** The push SDK reads its account from the Android manifest, to which it adds components named after the app. */
const withAccount: ConfigPlugin<Account> = (config, { appKey, channel }) =>
  withAppBuildGradle(config, project => {
    const account = `JPUSH_PKGNAME: applicationId, JPUSH_APPKEY: "${appKey}", JPUSH_CHANNEL: "${channel}"`;
    const placeholders = `manifestPlaceholders += [${account}]\n        `;
    project.modResults.contents = insertBefore(project.modResults.contents, 'versionCode ', placeholders);
    return project;
  });

/** Taps on notifications arrive through a service of the SDK. Closes it, as any other app could call it. */
const withClosedService: ConfigPlugin = config =>
  withAndroidManifest(config, project => {
    const application = AndroidConfig.Manifest.getMainApplicationOrThrow(project.modResults);
    const service = {
      'android:name': 'cn.jiguang.plugins.service.JCoreModuleService',
      'android:exported': 'false' as const,
      'tools:replace': 'android:exported',
    };
    application.service = [...(application.service ?? []), { $: service }];
    return project;
  });

/** Passes the channel to the app at launch, so that the app reports the same one as the push SDK. */
const withLaunchChannel: ConfigPlugin<Account> = (config, { channel }) =>
  withMainActivity(config, project => {
    const options = `
            override fun getLaunchOptions() = Bundle().apply { putString("channel", "${channel}") }
          `;
    // Inserted into the delegate, whose body is empty in the template.
    project.modResults.contents = insertBefore(project.modResults.contents, '})', options);
    return project;
  });

const TOKEN = `  public override func application(
    _ application: UIApplication,
    didRegisterForRemoteNotificationsWithDeviceToken deviceToken: Data
  ) {
    JPUSHService.registerDeviceToken(deviceToken)
    super.application(application, didRegisterForRemoteNotificationsWithDeviceToken: deviceToken)
  }

`;

const LAUNCHED = '    return super.application(application, didFinishLaunchingWithOptions';

const LAUNCH = `    UNUserNotificationCenter.current().delegate = self
`;

/** A tap that starts the app arrives before the push SDK has started. The SDK's module keeps it until then. */
const FIRST_TAP = `extension AppDelegate: UNUserNotificationCenterDelegate {
  func userNotificationCenter(
    _ center: UNUserNotificationCenter, didReceive response: UNNotificationResponse,
    withCompletionHandler completionHandler: @escaping () -> Void
  ) {
    RCTJPushEventQueue.sharedInstance()._notificationQueue?.add(response.notification.request.content.userInfo)
    completionHandler()
  }
}

`;

/** After sign-in the app starts the push SDK, which then takes over the notification centre and reports here. */
const DELEGATE = `extension AppDelegate: JPUSHRegisterDelegate {
  private func report(_ event: String, _ notification: UNNotification) {
    let content = notification.request.content.userInfo
    guard notification.request.trigger is UNPushNotificationTrigger else { return }
    JPUSHService.handleRemoteNotification(content)
    NotificationCenter.default.post(name: Notification.Name(event), object: content)
  }

  func jpushNotificationCenter(
    _ center: UNUserNotificationCenter, willPresent notification: UNNotification,
    withCompletionHandler completionHandler: @escaping (Int) -> Void
  ) {
    report("J_APNS_NOTIFICATION_ARRIVED_EVENT", notification)
    let shown: UNNotificationPresentationOptions = [.alert, .badge, .sound]
    completionHandler(Int(shown.rawValue))
  }

  func jpushNotificationCenter(
    _ center: UNUserNotificationCenter, didReceive response: UNNotificationResponse,
    withCompletionHandler completionHandler: @escaping () -> Void
  ) {
    report("J_APNS_NOTIFICATION_OPENED_EVENT", response.notification)
    completionHandler()
  }

  func jpushNotificationCenter(_ center: UNUserNotificationCenter, openSettingsFor notification: UNNotification?) {}

  func jpushNotificationAuthorization(_ status: JPAuthorizationStatus, withInfo info: [AnyHashable: Any]?) {}

  @objc func networkDidReceiveMessage(_ notification: Notification) {}
}

`;

/** iOS hands notifications to the app delegate, which passes them on to the push SDK. */
const withDelegate: ConfigPlugin = config =>
  withAppDelegate(config, project => {
    const texts = {
      [LAUNCHED]: LAUNCH,
      '  // Linking API': TOKEN,
      'class ReactNativeDelegate': FIRST_TAP + DELEGATE,
    };
    for (const [anchor, text] of Object.entries(texts))
      project.modResults.contents = insertBefore(project.modResults.contents, anchor, text);
    return project;
  });

const HEADER =
  '#import <UserNotifications/UserNotifications.h>\n#import <JPUSHService.h>\n#import <RCTJPushEventQueue.h>\n';

const withHeader: ConfigPlugin = config =>
  withDangerousMod(config, [
    'ios',
    project => {
      const root = project.modRequest.platformProjectRoot;
      const name = project.modRequest.projectName ?? '';
      const header = readdirSync(join(root, name)).find(file => file.endsWith('-Bridging-Header.h'));
      if (!header) throw new Error('The generated project has no bridging header');
      appendFileSync(join(root, name, header), HEADER);
      return project;
    },
  ]);

/** Connects the push SDK to the native projects. It stays silent until the app starts it. */
const withPush: ConfigPlugin<Account> = (config, account) =>
  withHeader(withDelegate(withClosedService(withLaunchChannel(withAccount(config, account), account))));

export default withPush;
