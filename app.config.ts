import type { ExpoConfig } from 'expo/config';

const setting = (name: string, fallback: string) => process.env[name] ?? fallback;

const config: ExpoConfig = {
  name: '澜栖运营端',
  slug: 'field-console',
  version: '1.4.2',
  scheme: 'lqcrm',
  orientation: 'portrait',
  userInterfaceStyle: 'light',
  icon: './build/pictures/icon.png',
  ios: {
    bundleIdentifier: setting('IOS_BUNDLE_ID', 'com.example.fieldconsole'),
    supportsTablet: false,
  },
  android: {
    package: setting('ANDROID_PACKAGE', 'com.example.fieldconsole'),
    adaptiveIcon: { foregroundImage: './build/pictures/adaptive-icon.png', backgroundColor: '#D92500' },
  },
  web: { bundler: 'metro', output: 'single' },
  plugins: [
    ['expo-splash-screen', { image: './build/pictures/splash.png', imageWidth: 160, backgroundColor: '#ffffff' }],
  ],
};

export default config;
