import { hotUpdate, type SyncStatus } from '@/platform/hotUpdate';
import { toastState } from '@/services/notices/toast';
import { codePushStore, isUpdateDue } from './codePushStore';
import { userStore } from './userStore';

test.each([
  ['another release', { label: 'v2' }, { label: 'v1' }, true],
  ['the running release', { label: 'v1' }, { label: 'v1' }, false],
  ['a first release', { label: 'v1' }, null, true],
  ['nothing', null, null, false],
  ['nothing, after a failed install', null, { label: 'v1', failedInstall: true }, true],
  ['nothing, after a good install', null, { label: 'v1', failedInstall: false }, false],
])('a check by hand that finds %s', (_what, found, running, due) =>
  expect(isUpdateDue(found, running)).toBe(due),
);

test('the progress shows while a release is downloaded', () => {
  const shown = (status: SyncStatus) => {
    codePushStore.codePushSyncStatusChangedCallback(status);
    return codePushStore.showCodePushProgress;
  };
  expect((['checking', 'asking', 'downloading'] as const).map(shown)).toEqual([false, false, true]);
  codePushStore.codePushDownloadDidProgress({ receivedBytes: 1, totalBytes: 8 });
  expect(codePushStore.downloadProgress).toBe(12.5);
  expect([shown('installing'), codePushStore.isChecking, shown('installed')]).toEqual([true, false, false]);
});

test('an update restarts the app only from its home', async () => {
  const restarts: string[] = [];
  jest.spyOn(hotUpdate, 'allowRestart').mockImplementation(() => void restarts.push('allowed'));
  jest.spyOn(hotUpdate, 'disallowRestart').mockImplementation(() => void restarts.push('kept back'));
  userStore.setCurrentPage('NewCustomer');
  await codePushStore.syncImmediate();
  userStore.setCurrentPage('CustomerList');
  expect(restarts).toEqual(['kept back']);
  userStore.setCurrentPage('Tab');
  expect(restarts).toEqual(['kept back', 'allowed']);
});

test('a check by hand always answers, a second one while it runs only says so', async () => {
  jest.useFakeTimers();
  globalThis.$alert = jest.fn();
  const first = codePushStore.syncImmediate(true);
  await codePushStore.syncImmediate(true);
  jest.advanceTimersByTime(100);
  expect(toastState.shown?.text).toBe('正在检查补丁中...');

  await first;
  expect(jest.mocked($alert).mock.calls).toEqual([['补丁已是最新版本']]);
  expect(codePushStore.isChecking).toBe(false);
});
