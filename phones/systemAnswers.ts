import type { Clock } from '@sinonjs/fake-timers';
import type { Answers } from './nativeModules';

/** The time between two frames, in milliseconds. */
export const FRAME = 16;

const [WIDTH, HEIGHT] = [375, 812];

/** What native code reports about the phone's window. */
export function windowAnswers(width: number, height: number): Answers {
  const size = { width, height, scale: 3, fontScale: 1 };
  const insets = { top: 44, right: 0, bottom: 34, left: 0 };
  const metrics = { frame: { x: 0, y: 0, width, height }, insets };
  return {
    'DeviceInfo.getConstants': () => ({ Dimensions: { window: size, screen: size } }),
    'RNCSafeAreaContext.getConstants': () => ({ initialWindowMetrics: metrics }),
  };
}

const permission = { status: 'granted', granted: true, canAskAgain: true, expires: 'never' };
const allowed = () => Promise.resolve(permission);

type Measured = (x: number, y: number, width: number, height: number, pageX: number, pageY: number) => void;
const measure = (...args: unknown[]) => (args.at(-1) as Measured)(0, 0, WIDTH, 40, 0, 0);

/** What native code reports about the phone. The app gets every permission that it asks for. */
export const systemAnswers: Answers = {
  ...windowAnswers(WIDTH, HEIGHT),
  'NativeMicrotasksCxx.queueMicrotask': queueMicrotask,
  'NativeDOMCxx.measure': measure,
  'NativeDOMCxx.measureLayout': measure,
  'AppState.getConstants': () => ({ initialAppState: 'active' }),
  'PlatformConstants.getConstants': () => ({ Version: 34, osVersion: '17.5', interfaceIdiom: 'phone' }),
  // Newer than any version on the server, so that the app offers no update.
  'ExpoApplication.nativeApplicationVersion': '99.0.0',
  'expo.__expo_app_identifier__': '',
  'expo.getViewConfig': () => ({
    validAttributes: {},
    directEventTypes: { topBarcodeScanned: { registrationName: 'onBarcodeScanned' } },
  }),
  'ExpoLocation.getForegroundPermissionsAsync': allowed,
  'ExpoLocation.requestForegroundPermissionsAsync': allowed,
  'ExponentImagePicker.requestCameraPermissionsAsync': allowed,
  'ExpoCamera.requestCameraPermissionsAsync': allowed,
  'ExpoGaodeMap.getPrivacyStatus': () => ({
    hasShow: true,
    hasContainsPrivacy: true,
    hasAgree: true,
    isReady: true,
  }),
  'ExpoGaodeMapView.ViewPrototypes': { ExpoGaodeMapView: { moveCamera: () => Promise.resolve() } },
  'ExpoGaodeMap.getCurrentLocation': () => Promise.resolve({ latitude: 31.2304, longitude: 121.4737 }),
  // Android 14 no longer has this permission.
  'PermissionsAndroid.requestPermission': (name: string) =>
    Promise.resolve(name.endsWith('WRITE_EXTERNAL_STORAGE') ? 'never_ask_again' : 'granted'),
};

/** The app's storage, empty on a new phone. Pass the same `stored` again to simulate a restart of the app. */
export function storageAnswers(stored = new Map<string, string>()): Answers {
  type Pair = [key: string, value: string];
  type Done = (error: null, pairs?: [string, string | null][]) => void;
  return {
    'RNCAsyncStorage.multiGet': (keys: string[], done: Done) =>
      done(
        null,
        keys.map(key => [key, stored.get(key) ?? null]),
      ),
    'RNCAsyncStorage.multiSet': (pairs: Pair[], done: Done) => {
      pairs.forEach(([key, value]) => stored.set(key, value));
      done(null);
    },
    'RNCAsyncStorage.multiRemove': (keys: string[], done: Done) => {
      keys.forEach(key => stored.delete(key));
      done(null);
    },
    'ExpoSecureStore.getValueWithKeyAsync': (key: string) => Promise.resolve(stored.get(key) ?? null),
    'ExpoSecureStore.setValueWithKeyAsync': (value: string, key: string) =>
      Promise.resolve(void stored.set(key, value)),
    'ExpoSecureStore.deleteValueWithKeyAsync': (key: string) => Promise.resolve(void stored.delete(key)),
  };
}

/** Animations take as long as on a phone, but nothing moves. */
export function animationAnswers(clock: Clock): Answers {
  type End = (result: { finished: boolean; value?: number }) => void;
  const start = (
    _id: number,
    _node: number,
    { toValue, frames = [] }: { toValue?: number; frames?: number[] },
    end: End,
  ) => void clock.setTimeout(() => end({ finished: true, value: toValue }), frames.length * FRAME);
  return {
    'NativeAnimatedModule.startAnimatingNode': start,
    'NativeAnimatedTurboModule.startAnimatingNode': start,
    'NativePerformanceCxx.now': () => clock.now,
  };
}
