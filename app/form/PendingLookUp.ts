import { makeAutoObservable, runInAction } from 'mobx';
import { ApiError, isRefusal } from '@/api/ApiError';
import { messageOf } from '@/api/messageOf';
import { REACTION_TIME } from '@/VyComponent/base/doubleTapGuard';

interface PendingLookUpOptions {
  /** The fields that the result fills in. */
  fields: readonly string[];
  load: () => unknown;
  applyResult(result: unknown): void;
  fallback?(failure: Error): unknown;
  warnBeforeFallback?: boolean;
  /** Shown to a user who saves while the request is in flight. */
  pendingMessage?: string;
}

/** A look-up that has no result yet. It may have failed, and can then be retried. */
export class PendingLookUp {
  readonly fields: readonly string[];
  readonly pendingMessage?: string;
  /** Why the last attempt failed. A failure is final if `load` threw an error of its own: retrying wouldn't help. */
  failure?: { message: string; isFinal: boolean } = undefined;
  request?: Promise<void> = undefined;
  /** When a save last failed because of this look-up. */
  private reportedAt = Infinity;

  constructor(private readonly options: PendingLookUpOptions) {
    this.fields = options.fields;
    this.pendingMessage = options.pendingMessage;
    makeAutoObservable<this, 'options' | 'reportedAt'>(
      this,
      { fields: false, pendingMessage: false, options: false, reportedAt: false },
      { autoBind: true },
    );
  }

  /** Sends the request, unless it is in flight already or has failed for good. */
  start(): void {
    if (!this.failure?.isFinal) this.request ??= this.attempt();
  }

  private async attempt(): Promise<void> {
    const { load, applyResult } = this.options;
    this.failure = undefined;
    try {
      applyResult(await load());
    } catch (error) {
      const isFinal = !(error instanceof ApiError || error instanceof TypeError);
      runInAction(() => (this.failure = { message: messageOf(error), isFinal }));
      if (isRefusal(error) && !this.options.warnBeforeFallback) this.tryFallback();
    } finally {
      runInAction(() => (this.request = undefined));
    }
  }

  /**
   * Uses the fallback, and returns whether that is possible. With `warnBeforeFallback`, the user must have seen the
   * failure before they pressed 保存 at `pressedAt`.
   */
  tryFallback(pressedAt = Infinity): boolean {
    const { applyResult, fallback, warnBeforeFallback } = this.options;
    const { failure } = this;
    const isRead = this.reportedAt + REACTION_TIME < pressedAt;
    this.reportedAt = performance.now();
    if (!fallback || !failure || failure.isFinal || (warnBeforeFallback && !isRead)) return false;
    applyResult(fallback(new Error(failure.message)));
    return true;
  }
}
