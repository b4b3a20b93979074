import { requireNativeModule } from 'expo';
import { Platform } from 'react-native';
import { AMAP_KEY_ANDROID, AMAP_KEY_IOS } from '@/config/settings';

interface AmapModule {
  setPrivacyConfig: (config: { hasShow: boolean; hasContainsPrivacy: boolean; hasAgree: boolean }) => void;
  initSDK: (keys: { androidKey: string; iosKey: string }) => void;
  getCurrentLocation: () => Promise<{ latitude: number; longitude: number }>;
}

/** The SDK refuses to start on an iPhone without a key; on Android it only brings no map. */
export const hasAmap = Platform.OS !== 'ios' || AMAP_KEY_IOS !== '';

/**
 * Makes the map SDK ready; to be called before anything else of it, its map view included. Nobody gets past
 * the login without having agreed to the privacy policy, which the SDK wants to hear first.
 */
export function startAmap(): AmapModule {
  const amap = requireNativeModule<AmapModule>('ExpoGaodeMap');
  amap.setPrivacyConfig({ hasShow: true, hasContainsPrivacy: true, hasAgree: true });
  amap.initSDK({ androidKey: AMAP_KEY_ANDROID, iosKey: AMAP_KEY_IOS });
  return amap;
}
