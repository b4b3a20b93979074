import { makeAutoObservable } from 'mobx';

export interface LoadingOptions {
  title?: string;
  /** Milliseconds before the overlay appears. If loading ends sooner, it never does. */
  delay?: number;
}

/**
 * The app's only loading overlay. It blocks presses from the start, but only becomes visible after a delay. Calls
 * aren't counted: the first call of `hide` ends all loads.
 */
class LoadingState {
  active = false;
  visible = false;
  /** Something is loading that doesn't block the user. */
  isFetching = false;
  title = 'loading';
  private pending?: ReturnType<typeof setTimeout>;

  constructor() {
    makeAutoObservable<this, 'pending'>(this, { pending: false }, { autoBind: true });
  }

  show({ title = 'loading', delay = 200 }: LoadingOptions = {}): void {
    this.title = title;
    if (this.visible) {
      $warn('请勿重复调用 showLoading');
      return;
    }
    clearTimeout(this.pending);
    this.active = true;
    this.pending = setTimeout(() => this.setVisible(true), delay);
  }

  hide(): void {
    clearTimeout(this.pending);
    this.active = false;
    setTimeout(() => this.setVisible(false), 150);
  }

  setFetching(flag: boolean): void {
    this.isFetching = flag;
  }

  private setVisible(flag: boolean): void {
    this.visible = flag;
  }
}

export const loadingState = new LoadingState();
export const { show: showLoading, hide: hideLoading } = loadingState;

const loading = { showLoading, hideLoading };
/** @public */
export const useLoadingToast = () => loading;
