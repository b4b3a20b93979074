import { makeAutoObservable } from 'mobx';
import { systemToast } from '@/platform/systemToast';

export interface ToastOptions {
  duration?: 'short' | 'long';
  position?: 'center' | 'top';
  /** No other toast replaces it while it's visible. For an error that causes others, such as an expired login. */
  blocksOthers?: boolean;
  /** Skips this toast if another one was shown within the last two seconds. */
  skipIfRecent?: boolean;
}

interface Toast extends ToastOptions {
  text: string;
}

const MILLIS = { short: 2000, long: 3500 };
const REPEAT_WINDOW = 2000;
const DELAY = 100;

/** The visible toast. There is only one at a time: a new one replaces it. */
class ToastState {
  shown: Toast | null = null;
  private timer?: ReturnType<typeof setTimeout>;

  constructor() {
    makeAutoObservable<this, 'timer'>(this, { timer: false });
  }

  display(text: string, { duration = 'short', position = 'center', blocksOthers }: ToastOptions): void {
    if (this.shown?.blocksOthers) return;
    clearTimeout(this.timer);
    this.shown = { text, duration, position, blocksOthers };
    this.timer = setTimeout(() => this.hide(), MILLIS[duration]);
  }

  hide(): void {
    this.shown = null;
  }
}

export const toastState = new ToastState();

let last = { text: '', time: -REPEAT_WINDOW };

/** Shows a short toast in the middle of the screen. The same text is dropped if it is repeated within two seconds. */
export function show(text: string, options: ToastOptions = {}): void {
  const now = performance.now();
  if ((options.skipIfRecent || text === last.text) && now - last.time < REPEAT_WINDOW) return;
  last = { text, time: now };
  setTimeout(() => toastState.display(text, options), DELAY);
}

export const showTop = (text: string) => show(text, { position: 'top' });

/** Shows a long toast at once, even if the text is repeated. */
export const showLong = (text: string, options: ToastOptions = {}) =>
  toastState.display(text, { duration: 'long', ...options });

/** @public */
export const androidShow = (text: string) => systemToast(text, 'short');
/** @public */
export const androidShowLong = (text: string) => systemToast(text, 'long');
