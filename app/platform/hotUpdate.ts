import codePush, { type UpdateDialog } from '@code-push-next/react-native-code-push';

/** One release of the app's logic, as the hot-update service describes it. */
export interface UpdatePackage {
  label?: string;
  /** An earlier install of it failed. */
  failedInstall?: boolean;
}

/** In the order in which the service numbers them. */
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
  /** False offers a release again that has failed on this phone. */
  ignoreFailedUpdates?: false;
}

export interface HotUpdate {
  /** Says that the running release works. Else the phone goes back to the former one at the next start. */
  confirm: () => Promise<unknown>;
  check: (deploymentKey: string) => Promise<UpdatePackage | null>;
  /** Nothing while the app runs the package it was installed with. */
  current: () => Promise<UpdatePackage | null>;
  /** Removes all downloaded releases. */
  clear: () => void;
  /** Checks, asks the user, downloads and installs; a mandatory release restarts the app at once. Resolves with the end. */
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
