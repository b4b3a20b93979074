import { makeObservable, observable, runInAction } from 'mobx';

/** A store that may load something when it is created. It is ready when that has finished, even if it has failed. */
export class BaseStoreClass {
  isReady = false;
  private waiting: (() => void)[] = [];

  constructor() {
    makeObservable(this, { isReady: observable });
    // Waits for the constructor of the subclass, whose initial values would overwrite what `init` sets.
    void Promise.resolve().then(() => this.start());
  }

  /** Loads what the store needs from the start. */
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
