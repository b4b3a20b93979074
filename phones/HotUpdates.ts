import type { Answers } from './nativeModules';

/** Simulates the hot-update service: its server, and the native module that installs releases and restarts the app. */
export class HotUpdates {
  /** The newest release on the server. */
  release: { label: string; description: string } | undefined;
  /** The running release; undefined while the app runs the code that it was installed with. */
  running: { label: string; packageHash: string; appVersion: string } | undefined;
  /** The hash of the release that failed to start. */
  failed: string | undefined;
  /** Whether the app has confirmed that the running release works. Otherwise the next start rolls it back. */
  isConfirmed = false;
  /** How often the app has been restarted. */
  restarts = 0;
  private isAllowed = true;
  private isPending = false;
  private readonly blockedRestarts: boolean[] = [];

  readonly answers: Answers = {
    // Only the hot-update package uses `fetch`, so every response comes from the update server.
    'ExpoFetchModule.NativeRequest': class {
      start = () => Promise.resolve();
    },
    'ExpoFetchModule.NativeResponse': this.replyClass(),
    'CodePush.codePushInstallModeImmediate': 0,
    'CodePush.codePushInstallModeOnNextRestart': 1,
    'CodePush.getConfiguration': () =>
      Promise.resolve({
        appVersion: '1.0.0',
        clientUniqueId: 'phone',
        serverUrl: 'https://updates.example/',
      }),
    'CodePush.notifyApplicationReady': () => Promise.resolve(void (this.isConfirmed = true)),
    'CodePush.getUpdateMetadata': () => Promise.resolve(this.running),
    'CodePush.isFailedUpdate': (hash: string) => Promise.resolve(hash === this.failed),
    'CodePush.clearUpdates': () => void (this.running = this.failed = undefined),
    'CodePush.downloadUpdate': (update: object) => Promise.resolve(update),
    'CodePush.installUpdate': () => Promise.resolve(void (this.isPending = true)),
    'CodePush.restartApp': (onlyIfPending: boolean) => Promise.resolve(this.restart(onlyIfPending)),
    'CodePush.clearPendingRestart': () => Promise.resolve(void this.blockedRestarts.splice(0)),
    'CodePush.disallow': () => Promise.resolve(void (this.isAllowed = false)),
    'CodePush.allow': () => {
      this.isAllowed = true;
      const [next] = this.blockedRestarts.splice(0, 1);
      if (next !== undefined) this.restart(next);
      return Promise.resolve();
    },
  };

  private replyClass() {
    const text = () => {
      const { label } = this.release ?? {};
      const update = label && { ...this.release, is_available: true, package_hash: label, download_url: '/' };
      return Promise.resolve(JSON.stringify({ update_info: update }));
    };
    return class {
      status = 200;
      text = text;
      addListener(): void {}
    };
  }

  private restart(onlyIfPending: boolean): void {
    if (!this.isAllowed) this.blockedRestarts.push(onlyIfPending);
    else if (!onlyIfPending || this.isPending) this.restarts++;
  }
}
