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
  ['nothing, after a successful install', null, { label: 'v1', failedInstall: false }, false],
])('whether there is something to install after a manual check that finds %s', (_what, found, running, due) =>
  expect(isUpdateDue(found, running)).toBe(due),
);

test('shows the progress while a release is being downloaded', () => {
  const shown = (status: SyncStatus) => {
    codePushStore.codePushSyncStatusChangedCallback(status);
    return codePushStore.showCodePushProgress;
  };
  expect((['checking', 'asking', 'downloading'] as const).map(shown)).toEqual([false, false, true]);
  codePushStore.codePushDownloadDidProgress({ receivedBytes: 1, totalBytes: 8 });
  expect(codePushStore.downloadProgress).toBe(12.5);
  expect([shown('installing'), codePushStore.isChecking, shown('installed')]).toEqual([true, false, false]);
});

test('an update restarts the app only while the home tabs are in front', async () => {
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

test('a manual check always shows its result; a second one in the meantime only says that it is running', async () => {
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
