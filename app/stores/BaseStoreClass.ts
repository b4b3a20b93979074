import { makeObservable, observable, runInAction } from 'mobx';

/** A store with one asynchronous start step. It is ready once that step has ended, however it ended. */
export class BaseStoreClass {
  isReady = false;
  private waiting: (() => void)[] = [];

  constructor() {
    makeObservable(this, { isReady: observable });
    // A turn later the subclass has its own initial values, which would overwrite what init sets.
    void Promise.resolve().then(() => this.start());
  }

  /** What the store loads when the app starts. */
  protected init(): Promise<void> {
    return Promise.resolve();
  }

  /** Runs the callback once the store is ready; at once when it already is. */
  ready(callback: () => void): void {
    if (this.isReady) callback();
    else this.waiting.push(callback);
  }

  private async start(): Promise<void> {
    try {
      await this.init();
    } catch (error) {
      $error(error);
    }
    runInAction(() => (this.isReady = true));
    this.waiting.splice(0).forEach(callback => callback());
  }
}
