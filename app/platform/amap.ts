import { requireNativeModule } from 'expo';
import { AMAP_KEY_ANDROID, AMAP_KEY_IOS } from '@/config/settings';

/**
 * One of an iPhone's levels, which takes the first position that is as good, or after ten seconds the best so far. Finer
 * levels take these ten seconds each time. Android has no levels, and does its best.
 */
const TEN_METRES = 2;

interface AmapModule {
  setPrivacyConfig: (config: { hasShow: boolean; hasContainsPrivacy: boolean; hasAgree: boolean }) => void;
  initSDK: (keys: { androidKey: string; iosKey: string }) => void;
  setDesiredAccuracy: (level: number) => void;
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
    amap.setDesiredAccuracy(TEN_METRES);
    return amap;
  } catch (error) {
    $warn('[Map]', error);
    return undefined;
  }
}
