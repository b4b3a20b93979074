import { requireNativeModule } from 'expo';
import { AMAP_KEY_ANDROID, AMAP_KEY_IOS } from '@/config/settings';

interface AmapModule {
  setPrivacyConfig: (config: { hasShow: boolean; hasContainsPrivacy: boolean; hasAgree: boolean }) => void;
  initSDK: (keys: { androidKey: string; iosKey: string }) => void;
  getCurrentLocation: () => Promise<{ latitude: number; longitude: number }>;
}

/**
 * Makes the map SDK ready; to be called before anything else of it, its map view included. Nobody gets past
 * the login without having agreed to the privacy policy, which the SDK wants to hear first. Nothing where it can't
 * start: an iPhone refuses it without a key.
 */
export function startAmap(): AmapModule | undefined {
  const amap = requireNativeModule<AmapModule>('ExpoGaodeMap');
  try {
    amap.setPrivacyConfig({ hasShow: true, hasContainsPrivacy: true, hasAgree: true });
    amap.initSDK({ androidKey: AMAP_KEY_ANDROID, iosKey: AMAP_KEY_IOS });
    return amap;
  } catch (error) {
    $warn('[Map]', error);
    return undefined;
  }
}
