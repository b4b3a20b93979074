import { makeAutoObservable } from 'mobx';
import { systemToast } from '@/platform/systemToast';

export interface ToastOptions {
  duration?: 'short' | 'long';
  position?: 'center' | 'top';
  /** Gives way to no other while it shows: it says why those fail. */
  blocksOthers?: boolean;
  /** Says nothing where something else was said just now. */
  skipIfRecent?: boolean;
}

interface Toast extends ToastOptions {
  text: string;
}

const MILLIS = { short: 2000, long: 3500 };
const REPEAT_WINDOW = 2000;
const DELAY = 100;

/** The toast on screen. One at a time: a new one takes the place of the old. */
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

/** A short toast in the middle of the screen; the same text again within two seconds is dropped. */
export function show(text: string, options: ToastOptions = {}): void {
  const now = performance.now();
  if ((options.skipIfRecent || text === last.text) && now - last.time < REPEAT_WINDOW) return;
  last = { text, time: now };
  setTimeout(() => toastState.display(text, options), DELAY);
}

export const showTop = (text: string) => show(text, { position: 'top' });

/** A long toast, shown at once and every time. */
export const showLong = (text: string, options: ToastOptions = {}) =>
  toastState.display(text, { duration: 'long', ...options });

/** @public */
export const androidShow = (text: string) => systemToast(text, 'short');
/** @public */
export const androidShowLong = (text: string) => systemToast(text, 'long');
