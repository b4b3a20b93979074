import codePush, { type UpdateDialog } from '@code-push-next/react-native-code-push';

/** A release of the app's JavaScript, as the hot-update service describes it. */
export interface UpdatePackage {
  label?: string;
  /** Whether an earlier attempt to install it failed. */
  failedInstall?: boolean;
}

/** The service returns the index of a status in this list. */
const STATUSES = [
  'upToDate',
  'installed',
  'ignored',
  'failed',
  'running',
  'checking',
  'asking',
  'downloading',
  'installing',
] as const;

export type SyncStatus = (typeof STATUSES)[number];

const statusOf = (number: number): SyncStatus => STATUSES[number] ?? 'failed';

export interface SyncProgress {
  receivedBytes: number;
  totalBytes: number;
}

export interface SyncOptions {
  deploymentKey: string;
  updateDialog: UpdateDialog;
  /** `false` also offers releases that have already failed on this phone. */
  ignoreFailedUpdates?: false;
}

export interface HotUpdate {
  /** Confirms that the running release works. Otherwise the next start rolls back to the previous one. */
  confirm: () => Promise<unknown>;
  check: (deploymentKey: string) => Promise<UpdatePackage | null>;
  /** Resolves with null while the app runs the code that it was installed with. */
  current: () => Promise<UpdatePackage | null>;
  /** Removes all downloaded releases. */
  clear: () => void;
  /** Checks, asks the user, downloads and installs. Mandatory releases restart the app. Returns the final status. */
  sync: (
    options: SyncOptions,
    onStatus: (status: SyncStatus) => void,
    onProgress: (progress: SyncProgress) => void,
  ) => Promise<SyncStatus>;
  allowRestart: () => void;
  disallowRestart: () => void;
  restart: (onlyIfPending: boolean) => void;
}

export const hotUpdate: HotUpdate = {
  confirm: () => codePush.notifyAppReady(),
  check: deploymentKey => codePush.checkForUpdate(deploymentKey),
  current: () => codePush.getUpdateMetadata(codePush.UpdateState.RUNNING),
  clear: () => codePush.clearUpdates(),
  sync: async (options, onStatus, onProgress) =>
    statusOf(
      await codePush.sync(
        { ...options, mandatoryInstallMode: codePush.InstallMode.IMMEDIATE },
        status => onStatus(statusOf(status)),
        onProgress,
      ),
    ),
  allowRestart: () => codePush.allowRestart(),
  disallowRestart: () => codePush.disallowRestart(),
  restart: onlyIfPending => codePush.restartApp(onlyIfPending),
};
