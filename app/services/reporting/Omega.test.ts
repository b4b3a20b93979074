import { NativeModules } from 'react-native';
import { AnalyticsUtil } from './AnalyticsUtil';
import { EventIds } from './EventIds';
import { EventSender } from './Omega';

/** Uses the phone's implementation of the analytics service, with a mocked native module. */
jest.mock('@/platform/analytics', () => {
  const { NativeModules: modules } = jest.requireActual<{ NativeModules: Record<string, object> }>(
    'react-native',
  );
  modules.AnalyticsNative = {
    initSDK: jest.fn(() => Promise.resolve()),
    onEventWithMap: jest.fn(),
    onEventWithMapAndCount: jest.fn(),
  };
  return jest.requireActual<object>('../../platform/analytics');
});

const native = NativeModules.AnalyticsNative as Record<string, jest.Mock>;
const { scan_qrcode_sw: scan } = EventIds.QrCode;
const nowhere = { lat: -1, lng: -1 };

beforeEach(() => jest.useFakeTimers());

test('reports events once the service has started, and not after a failed start', async () => {
  const sender = new EventSender();
  await sender.onEvent(scan);
  expect(native.onEventWithMap).not.toHaveBeenCalled();

  await AnalyticsUtil.initSDK();
  await sender.onEvent(scan, { scene: 'VISIT' });
  expect(native.onEventWithMap).toHaveBeenCalledWith('scan_qrcode_sw', { scene: 'VISIT', ...nowhere });

  native.initSDK?.mockRejectedValueOnce(new Error('no network'));
  await AnalyticsUtil.initSDK();
  await sender.onEvent(scan);
  expect(native.onEventWithMap).toHaveBeenCalledTimes(1);
});

test('sends an event with the location, its count and its duration', async () => {
  await AnalyticsUtil.initSDK();
  const place = { lat: 31.2, lng: 121.5 };
  const sender = new EventSender(() => Promise.resolve(place));
  await sender.onEvent(scan, { lat: 1 }, 3);
  expect(native.onEventWithMapAndCount).toHaveBeenLastCalledWith(scan.eventId, place, 3);

  sender.onEventBegin(scan);
  jest.advanceTimersByTime(1500);
  // Web pages pass a new object for the same event.
  sender.onEventEnd({ ...scan });
  sender.onEventEnd(EventIds.Home.ope_home_sw);
  await jest.advanceTimersByTimeAsync(0);
  expect(native.onEventWithMap?.mock.calls.slice(-2)).toEqual([
    [scan.eventId, { ...place, duration: 1500 }],
    ['ope_home_sw', { ...place, duration: 0 }],
  ]);
});

test('sends an event even if the location is unavailable', async () => {
  const sender = new EventSender(() => Promise.reject(new Error('no signal')));
  expect(await sender.injectCommon({ scene: 1, lat: 5 })).toEqual({ scene: 1, ...nowhere });
});
