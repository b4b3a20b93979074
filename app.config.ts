import type { ExpoConfig } from 'expo/config';

const setting = (name: string, fallback = '') => process.env[name] || fallback;

const LOCATION = '用于记录客户、工地和设备的位置';
const CAMERA = '用于扫描设备二维码、拍摄现场照片';
const PHOTOS = '用于选择要上传的照片，以及保存图片';

/** Other apps that this one looks for or opens, such as map apps and stores. Both systems require a list of them. */
const ANDROID_APPS = ['androidamap', 'bdapp', 'market'];
const IOS_APPS = [
  'iosamap',
  'baidumap',
  'weixin',
  'weixinULAPI',
  'weixinURLParamsAPI',
  'itms-apps',
  'itms-services',
];

const universalLinkHost = new URL(setting('EXPO_PUBLIC_UNIVERSAL_LINK', 'https://example.com/appshare/'))
  .host;

const updateServer = setting('CODE_PUSH_SERVER_URL');
const updates = {
  CodePushDeploymentKey: 'given by the app',
  CodePushServerURL: updateServer || 'https://codepush.example.com/',
};

/** The store or web site from which users install the Android app. */
const channel = setting('ANDROID_CHANNEL', 'pgyer');

const version = '1.4.2';

/** Stores require a higher build number for each new upload: 1.4.2 becomes 10402, 1.10.0 becomes 11000. */
const buildNumber = version.split('.').reduce((number, part) => number * 100 + Number(part), 0);

const config: ExpoConfig = {
  name: '澜栖运营端',
  slug: 'field-console',
  version,
  scheme: 'lqcrm',
  orientation: 'portrait',
  userInterfaceStyle: 'light',
  icon: './build/pictures/icon.png',
  ios: {
    buildNumber: String(buildNumber),
    bundleIdentifier: setting('IOS_BUNDLE_ID', 'com.example.fieldconsole'),
    supportsTablet: false,
    // WeChat returns to the app through this URL scheme.
    scheme: setting('EXPO_PUBLIC_WECHAT_APP_ID') || undefined,
    associatedDomains: [`applinks:${universalLinkHost}`],
    // Signing for a store changes this to "production".
    entitlements: { 'aps-environment': 'development' },
    infoPlist: {
      LSApplicationQueriesSchemes: IOS_APPS,
      // The system's own screens, such as the camera, use the languages that are listed here.
      CFBundleDevelopmentRegion: 'zh-Hans',
      CFBundleLocalizations: ['zh-Hans'],
    },
  },
  android: {
    versionCode: buildNumber,
    package: setting('ANDROID_PACKAGE', 'com.example.fieldconsole'),
    adaptiveIcon: { foregroundImage: './build/pictures/adaptive-icon.png', backgroundColor: '#D92500' },
    // A backup would copy the user's records to a private cloud.
    allowBackup: false,
    // Requested by the SDKs and the development menu, but not needed.
    blockedPermissions: [
      'android.permission.ACCESS_BACKGROUND_LOCATION',
      'android.permission.READ_PHONE_STATE',
      'android.permission.GET_TASKS',
      'android.permission.SYSTEM_ALERT_WINDOW',
    ],
  },
  web: { bundler: 'metro', output: 'single', favicon: './build/pictures/icon.png' },
  plugins: [
    [
      'expo-splash-screen',
      { image: './build/pictures/splash.png', imageWidth: 160, backgroundColor: '#ffffff' },
    ],
    ['expo-camera', { cameraPermission: CAMERA, microphonePermission: false, recordAudioAndroid: false }],
    [
      'expo-image-picker',
      { photosPermission: PHOTOS, cameraPermission: CAMERA, microphonePermission: false },
    ],
    [
      'expo-media-library',
      { photosPermission: PHOTOS, savePhotosPermission: PHOTOS, granularPermissions: ['photo'] },
    ],
    [
      'expo-location',
      {
        locationWhenInUsePermission: LOCATION,
        locationAlwaysPermission: false,
        locationAlwaysAndWhenInUsePermission: false,
        // Apple rejects an app whose code could request this permission without a reason, even if it never does
        // (expo/expo#49319).
        motionUsagePermission: '本应用不会读取运动与健身数据',
      },
    ],
    [
      'expo-gaode-map',
      {
        androidKey: setting('EXPO_PUBLIC_AMAP_KEY_ANDROID'),
        iosKey: setting('EXPO_PUBLIC_AMAP_KEY_IOS'),
        locationDescription: LOCATION,
      },
    ],
    'expo-native-wechat',
    ['./scripts/native/withPush.ts', { appKey: setting('EXPO_PUBLIC_PUSH_KEY'), channel }],
    './scripts/native/withReleaseKey.ts',
    './scripts/native/withoutRequestRetries.ts',
    './scripts/native/withAndroidFixes.ts',
    // Must be listed before the package whose output it changes, as the last plugin runs first.
    './scripts/native/withUpdatesAfterFirstScreen.ts',
    ['@code-push-next/react-native-code-push/expo.js', { ios: updates, android: updates }],
    [
      './scripts/native/withUpdateSignature.ts',
      { publicKey: setting('CODE_PUSH_PUBLIC_KEY'), isNeeded: updateServer !== '' },
    ],
    [
      'expo-build-properties',
      {
        ios: {
          // Without this, apps built with Xcode 27 crash at launch.
          enableSceneSupport: true,
          // Expo's precompiled modules lack the fixes in patches/, and a mix of both kinds crashes the app at launch.
          usePrecompiledModules: false,
        },
        android: {
          // Required for sharing to WeChat.
          minSdkVersion: 26,
          manifestQueries: {
            intent: ANDROID_APPS.map(scheme => ({ action: 'VIEW', data: { scheme } })),
          },
        },
      },
    ],
  ],
};

export default config;
