import { requireNativeModule } from 'expo';
import { AMAP_KEY_ANDROID, AMAP_KEY_IOS } from '@/config/settings';

/**
 * The accuracy requested on iPhones. They return the first position that is accurate enough, or the best one after ten
 * seconds. With finer levels, it always takes these ten seconds. Android ignores this, and is as accurate as possible.
 */
const TEN_METRES = 2;

interface AmapModule {
  setPrivacyConfig: (config: { hasShow: boolean; hasContainsPrivacy: boolean; hasAgree: boolean }) => void;
  initSDK: (keys: { androidKey: string; iosKey: string }) => void;
  setDesiredAccuracy: (level: number) => void;
  getCurrentLocation: () => Promise<{ latitude: number; longitude: number }>;
}

/**
 * Starts the map SDK. Call this before anything else of the SDK, including its map view. The SDK requires the user's
 * consent to the privacy policy, which everybody has given at the login. Returns undefined if the SDK can't start,
 * such as on an iPhone without a key.
 */
export function startAmap(): AmapModule | undefined {
  const amap = requireNativeModule<AmapModule>('ExpoGaodeMap');
  try {
    amap.setPrivacyConfig({ hasShow: true, hasContainsPrivacy: true, hasAgree: true });
    amap.initSDK({ androidKey: AMAP_KEY_ANDROID, iosKey: AMAP_KEY_IOS });
    amap.setDesiredAccuracy(TEN_METRES);
    return amap;
  } catch (error) {
    $warn('[Map]', error);
    return undefined;
  }
}
