import { getForegroundPermissionsAsync, requestForegroundPermissionsAsync } from 'expo-location';
import { checkPermissions, getAmapGeolocation } from './location';
import { toastState } from '../notices/toast';

/** Uses the phone's implementation of the location, with a mocked map SDK. */
jest.mock('@/platform/phoneLocation', () => jest.requireActual<object>('../../platform/phoneLocation'));
jest.mock('expo-location', () => ({
  Accuracy: {},
  getForegroundPermissionsAsync: jest.fn(() => Promise.resolve({ granted: false })),
  requestForegroundPermissionsAsync: jest.fn(),
}));

const here = { latitude: 31.2, longitude: 121.5 };
const getCurrentLocation = jest.fn(() => Promise.resolve(here));
Object.assign(globalThis.expo.modules, {
  ExpoGaodeMap: {
    setPrivacyConfig: jest.fn(),
    initSDK: jest.fn(),
    setDesiredAccuracy: jest.fn(),
    getCurrentLocation,
  },
});

const answer = (permission: object) =>
  jest.mocked(requestForegroundPermissionsAsync).mockResolvedValueOnce(permission as never);

beforeAll(() => {
  jest.useFakeTimers();
});

const REFUSED = '请开启APP定位权限！';
const ROUGH = '请在系统设置的APP定位权限中打开“精确位置”！';

test.each([
  ['precise on iOS', { granted: true, ios: { accuracy: 'full' } }, undefined],
  ['approximate on iOS', { granted: true, ios: { accuracy: 'reduced' } }, ROUGH],
  ['precise on Android', { granted: true, android: { accuracy: 'fine' } }, undefined],
  ['approximate on Android', { granted: true, android: { accuracy: 'coarse' } }, REFUSED],
  ['refused', { granted: false }, REFUSED],
])('returns the location only if the permission is precise: %s', async (_what, permission, missing) => {
  answer(permission);
  jest.mocked(getForegroundPermissionsAsync).mockResolvedValue(permission as never);
  expect(await getAmapGeolocation()).toEqual(missing ? undefined : here);
  jest.advanceTimersByTime(100);
  expect(toastState.shown?.text).toBe(missing);
  jest.advanceTimersByTime(5000);
});

test('checking the permission never asks the user', async () => {
  const asked = jest.mocked(requestForegroundPermissionsAsync).mock.calls.length;
  expect(await checkPermissions()).toBe(false);
  expect(requestForegroundPermissionsAsync).toHaveBeenCalledTimes(asked);
});

const EXPLAINED = '请到http://example.com/errorcode/查看错误码说明,错误详细信息:';

test.each([
  ['网络定位失败#0402', '网络定位失败'],
  [
    `缺少定位权限 ${EXPLAINED}定位服务没有开启，请在设置中打开定位服务开关#1206`,
    '定位服务没有开启，请在设置中打开定位服务开关',
  ],
  [`KEY错误 ${EXPLAINED}auth fail:INVALID_USER_KEY#0701`, '获取定位失败'],
  ['未能完成操作。（AMapLocationErrorDomain错误2。）', '获取定位失败'],
])('the error "%s" is shown to users as "%s"', async (message, shown) => {
  answer({ granted: true });
  getCurrentLocation.mockRejectedValueOnce(new Error(message));
  await expect(getAmapGeolocation()).rejects.toMatchObject({
    message: shown,
    location: { locationDetail: expect.stringMatching(`^${shown}(#|$)`) as string },
  });
});
