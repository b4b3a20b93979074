import { signedIn } from '@gateway/signedIn';
import { recordRequests } from '@tests/recordRequests';
import { DeviceEventEmitter, NativeModules } from 'react-native';
import { api } from '@/api/api';
import { requestAuth } from '@/api/requestAuth';
import { featureScreens } from '../featureScreens';
import { appShell } from '../appShell';
import { PushUtil } from './PushUtil';

/** Uses the phone's implementation of the push service, with a mocked native module. */
jest.mock('@/platform/push', () => {
  const { NativeModules: modules } = jest.requireActual<{ NativeModules: Record<string, object> }>(
    'react-native',
  );
  modules.JPushModule = { setupWithConfig: jest.fn(), getRegisterId: jest.fn() };
  return jest.requireActual<object>('../../platform/push');
});

const { getRegisterId } = NativeModules.JPushModule as Record<string, jest.Mock>;

const emit = (extras: object, notificationEventType = 'notificationOpened') =>
  DeviceEventEmitter.emit('NotificationEvent', { notificationEventType, extras });

const messages = async () => (await api.message.list({})).records;

beforeEach(async () => {
  await signedIn();
  jest.useFakeTimers();
  globalThis.$navigate = jest.fn();
  appShell.interrupt = jest.fn();
  featureScreens.add('BillDetails');
  PushUtil.initSDK();
});

afterEach(() => jest.advanceTimersByTime(2000));

const bill = { pageName: 'BillDetails', id: 7 };

test.each([
  ['a tap opens the screen with all parameters', { navigate: JSON.stringify(bill) }, undefined, true],
  ['a new notification opens nothing', { navigate: JSON.stringify(bill) }, 'notificationArrived', false],
  ['a dismissal opens nothing', { navigate: JSON.stringify(bill) }, 'notificationDismissed', false],
  ['a tap opens nothing if no screen is named', {}, undefined, false],
  ['a tap opens nothing if the JSON is invalid', { navigate: '{"pageName":' }, undefined, false],
])('%s', async (_what, extras, eventType, opens) => {
  const [unread] = await messages();
  emit({ ...extras, taskId: unread?.taskId }, eventType);
  await jest.advanceTimersByTimeAsync(0);

  expect(jest.mocked(appShell.interrupt).mock.calls).toEqual(opens ? [['BillDetails', bill]] : []);
  expect((await messages())[0]?.status).toBe(opens ? 'READ' : 'UNREAD');
});

test('a notification for a screen that isn’t a feature screen opens Unavailable', () => {
  emit({ navigate: '{"pageName":"Login"}' });
  expect(jest.mocked(appShell.interrupt).mock.calls).toEqual([['Unavailable']]);
});

test('only the first of several taps within two seconds counts', () => {
  const open = (id: number) => emit({ navigate: JSON.stringify({ ...bill, id }) });
  open(1);
  jest.advanceTimersByTime(1999);
  open(2);
  jest.advanceTimersByTime(1);
  open(3);
  expect(jest.mocked(appShell.interrupt).mock.calls.map(([, params]) => params)).toMatchObject([
    { id: 1 },
    { id: 3 },
  ]);
});

test('signing in again registers the phone only once; signed out, nothing is registered or opened', async () => {
  const sent = recordRequests();
  getRegisterId!.mockImplementation((callback: (answer: object) => void) =>
    callback({ registerID: 'phone-1' }),
  );
  PushUtil.initSDK();
  DeviceEventEmitter.emit('TagAliasEvent', { alias: '1001', sequence: 1 });
  await jest.advanceTimersByTimeAsync(0);
  expect(getRegisterId).toHaveBeenCalledTimes(1);
  expect(sent.binding).toEqual({ channel: 'CRM_APP', deviceId: 'phone-1' });

  requestAuth.authorization = () => '';
  DeviceEventEmitter.emit('TagAliasEvent', { alias: '1001', sequence: 1 });
  expect(getRegisterId).toHaveBeenCalledTimes(1);
  emit({ navigate: JSON.stringify(bill) });
  expect(appShell.interrupt).not.toHaveBeenCalled();
});
