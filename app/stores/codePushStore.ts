import { once } from 'es-toolkit';
import { action, makeObservable, observable, reaction, runInAction } from 'mobx';
import { CODE_PUSH_KEY_ANDROID, CODE_PUSH_KEY_IOS, env } from '@/config/env';
import { device } from '@/platform/device';
import {
  hotUpdate,
  type SyncOptions,
  type SyncProgress,
  type SyncStatus,
  type UpdatePackage,
} from '@/platform/hotUpdate';
import { userStore } from './userStore';

const UPDATE_DIALOG = {
  title: '发现新补丁',
  optionalUpdateMessage: '有新补丁了，是否更新？',
  optionalInstallButtonLabel: '后台更新',
  optionalIgnoreButtonLabel: '稍后',
  mandatoryUpdateMessage: '\n必须更新后才能使用\n',
  mandatoryContinueButtonLabel: '立即更新',
  appendReleaseDescription: true,
  descriptionPrefix: '\n更新内容:\n',
};

/** After one of these states, no download is in progress any more. */
const ENDS: SyncStatus[] = ['installed', 'failed', 'ignored', 'asking', 'upToDate'];

const sayUpToDate = () => void $alert('补丁已是最新版本');

/** Read on each call, as testers can switch the environment. */
const deploymentKey = () => (device.system === 'ios' ? CODE_PUSH_KEY_IOS : CODE_PUSH_KEY_ANDROID);

/** Whether a manual check has found something to install: another release, or one that has failed to install. */
export function isUpdateDue(found: UpdatePackage | null, running: UpdatePackage | null): boolean {
  if (!found) return running?.failedInstall ?? false;
  if (!running) return true;
  return !!found.label && !!running.label && found.label !== running.label;
}

/** A restart would lose a half-filled form, so restarts are postponed until the home tabs are in front. */
const restartAtHome = once(() =>
  reaction(
    () => userStore.currentPage === 'Tab',
    isHome => (isHome ? hotUpdate.allowRestart() : hotUpdate.disallowRestart()),
    { fireImmediately: true },
  ),
);

/** Hot updates: new versions of the app's JavaScript, which don't go through the app store. */
class CodePushStore {
  /** A download is in progress. */
  showCodePushProgress = false;
  /** In percent. */
  downloadProgress = 0;
  isChecking = false;
  isCheckByHand = false;
  updatePackage: UpdatePackage | null = null;
  currentPackage: UpdatePackage | null = null;

  constructor() {
    makeObservable(this, {
      showCodePushProgress: observable,
      downloadProgress: observable,
      isChecking: observable,
      isCheckByHand: observable,
      syncImmediate: action,
      codePushSyncStatusChangedCallback: action,
      codePushDownloadDidProgress: action,
    });
  }

  /** Checks for an update. A manual check always shows its result, an automatic one only if there is an update. */
  async syncImmediate(isByHand = false, options?: Partial<SyncOptions>): Promise<void> {
    $log('[CodePush]syncImmediate', isByHand, env);
    if (this.isChecking) {
      $log('[CodePush]正在检查补丁中...');
      if (isByHand) $toast('正在检查补丁中...');
      return;
    }
    this.isChecking = true;
    this.isCheckByHand = isByHand;
    await (isByHand ? this.check() : this.sync(options)).catch(error => {
      $warn('[CodePush]', error);
      this.codePushSyncStatusChangedCallback('failed');
    });
  }

  codePushSyncStatusChangedCallback(status: SyncStatus): void {
    $log('[CodePush]', status);
    this.isChecking = status === 'downloading';
    if (status === 'downloading') {
      this.showCodePushProgress = true;
      this.downloadProgress = 0;
    }
    if (ENDS.includes(status)) this.showCodePushProgress = false;
    if (status === 'upToDate' && this.isCheckByHand) sayUpToDate();
  }

  codePushDownloadDidProgress({ receivedBytes, totalBytes }: SyncProgress): void {
    $log(`[CodePush]${receivedBytes} / ${totalBytes}`);
    this.downloadProgress = (receivedBytes / totalBytes) * 100;
  }

  disallowRestart(): void {
    hotUpdate.disallowRestart();
  }

  restartApp(onlyIfPending: boolean): void {
    hotUpdate.restart(onlyIfPending);
  }

  private async check(): Promise<void> {
    const updatePackage = await hotUpdate.check(deploymentKey());
    const currentPackage = await hotUpdate.current();
    runInAction(() => Object.assign(this, { updatePackage, currentPackage, isChecking: false }));
    if (!isUpdateDue(updatePackage, currentPackage)) return sayUpToDate();
    // The running release is only offered again after its removal. A new one replaces it once the user agrees.
    if (!updatePackage) hotUpdate.clear();
    await this.syncImmediate(false, { ignoreFailedUpdates: false });
  }

  private async sync(options?: Partial<SyncOptions>): Promise<void> {
    const ended = hotUpdate.sync(
      { deploymentKey: deploymentKey(), updateDialog: UPDATE_DIALOG, ...options },
      status => this.codePushSyncStatusChangedCallback(status),
      progress => this.codePushDownloadDidProgress(progress),
    );
    restartAtHome();
    // Right after installing an optional release, the library drops all pending restarts.
    if ((await ended) === 'installed') this.restartApp(true);
  }
}

export const codePushStore = new CodePushStore();
