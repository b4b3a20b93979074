import { makeAutoObservable, runInAction } from 'mobx';
import { ApiError, isRefusal } from '@/api/ApiError';
import { messageOf } from '@/api/messageOf';
import { UNSEEN } from '@/VyComponent/base/doubleTapGuard';

interface PendingLookUpOptions {
  /** The fields that the answer fills in. */
  fields: readonly string[];
  load: () => unknown;
  take(answer: unknown): void;
  otherwise?(failure: Error): unknown;
  insists?: boolean;
  /** Told to whoever saves meanwhile. */
  notYet?: string;
}

/** What has to be looked up, until there is an answer. */
export class PendingLookUp {
  readonly fields: readonly string[];
  readonly notYet?: string;
  /** Why there is none. It can be asked again, unless the answer was a no. */
  failure?: { message: string; isFinal: boolean } = undefined;
  underWay?: Promise<void> = undefined;
  /** When a save has ended with the failure. */
  private toldAt = Infinity;

  constructor(private readonly options: PendingLookUpOptions) {
    this.fields = options.fields;
    this.notYet = options.notYet;
    makeAutoObservable<this, 'options' | 'toldAt'>(
      this,
      { fields: false, notYet: false, options: false, toldAt: false },
      { autoBind: true },
    );
  }

  /** Asks, unless that is done already. */
  ask(): void {
    if (!this.failure?.isFinal) this.underWay ??= this.attempt();
  }

  private async attempt(): Promise<void> {
    const { load, take } = this.options;
    this.failure = undefined;
    try {
      take(await load());
    } catch (error) {
      const isFinal = !(error instanceof ApiError || error instanceof TypeError);
      runInAction(() => (this.failure = { message: messageOf(error), isFinal }));
      if (isRefusal(error) && !this.options.insists) this.doWithout();
    } finally {
      runInAction(() => (this.underWay = undefined));
    }
  }

  /** Tells whether that can be done. A user who pressed 保存 at `pressedAt` may not have read yet what is missing. */
  doWithout(pressedAt = Infinity): boolean {
    const { take, otherwise, insists } = this.options;
    const { failure } = this;
    const isRead = this.toldAt + UNSEEN < pressedAt;
    this.toldAt = performance.now();
    if (!otherwise || !failure || failure.isFinal || (insists && !isRead)) return false;
    take(otherwise(new Error(failure.message)));
    return true;
  }
}
