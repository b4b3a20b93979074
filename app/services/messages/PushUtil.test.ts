import { signedIn } from '@gateway/signedIn';
import { recordSent } from '@tests/recordRequests';
import { DeviceEventEmitter, NativeModules } from 'react-native';
import { api } from '@/api/api';
import { loginOfRequests } from '@/api/requestAuth';
import { featureScreens } from '../featureScreens';
import { front } from '../appShell';
import { PushUtil } from './PushUtil';

/** The phone's side of the service, over a native half that only listens. */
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
  front.interrupt = jest.fn();
  featureScreens.add('BillDetails');
  PushUtil.initSDK();
});

afterEach(() => jest.advanceTimersByTime(2000));

const bill = { pageName: 'BillDetails', id: 7 };

test.each([
  ['a tap opens the screen with the whole object', { navigate: JSON.stringify(bill) }, undefined, true],
  ['an arrival opens nothing', { navigate: JSON.stringify(bill) }, 'notificationArrived', false],
  ['nor does a dismissal', { navigate: JSON.stringify(bill) }, 'notificationDismissed', false],
  ['nor a notification that names no screen', {}, undefined, false],
  ['nor an unreadable text', { navigate: '{"pageName":' }, undefined, false],
])('%s', async (_what, extras, eventType, opens) => {
  const [unread] = await messages();
  emit({ ...extras, taskId: unread?.taskId }, eventType);
  await jest.advanceTimersByTimeAsync(0);

  expect(jest.mocked(front.interrupt).mock.calls).toEqual(opens ? [['BillDetails', bill]] : []);
  expect((await messages())[0]?.status).toBe(opens ? 'READ' : 'UNREAD');
});

test('of a screen that is none of the features the user hears that it is missing', () => {
  emit({ navigate: '{"pageName":"Login"}' });
  expect(jest.mocked(front.interrupt).mock.calls).toEqual([['Unavailable']]);
});

test('of several taps within two seconds the first one counts', () => {
  const open = (id: number) => emit({ navigate: JSON.stringify({ ...bill, id }) });
  open(1);
  jest.advanceTimersByTime(1999);
  open(2);
  jest.advanceTimersByTime(1);
  open(3);
  expect(jest.mocked(front.interrupt).mock.calls.map(([, params]) => params)).toMatchObject([
    { id: 1 },
    { id: 3 },
  ]);
});

test('signing in again binds the phone once; signed out, nothing is bound or opened', async () => {
  const sent = recordSent();
  getRegisterId!.mockImplementation((tell: (answer: object) => void) => tell({ registerID: 'phone-1' }));
  PushUtil.initSDK();
  DeviceEventEmitter.emit('TagAliasEvent', { alias: '1001', sequence: 1 });
  await jest.advanceTimersByTimeAsync(0);
  expect(getRegisterId).toHaveBeenCalledTimes(1);
  expect(sent.binding).toEqual({ channel: 'CRM_APP', deviceId: 'phone-1' });

  loginOfRequests.authorization = () => '';
  DeviceEventEmitter.emit('TagAliasEvent', { alias: '1001', sequence: 1 });
  expect(getRegisterId).toHaveBeenCalledTimes(1);
  emit({ navigate: JSON.stringify(bill) });
  expect(front.interrupt).not.toHaveBeenCalled();
});
