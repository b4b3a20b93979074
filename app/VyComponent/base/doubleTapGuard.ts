import { makeAutoObservable, reaction } from 'mobx';
import { useLayoutEffect } from 'react';
import type { GestureResponderEvent } from 'react-native';
import { DOUBLE_TAP } from '@/platform/doubleTap';
import { screenRight } from '@/platform/window';
import { loadingState } from '@/services/notices/loading';

interface Touch {
  fromRight: number;
  y: number;
  at: number;
}

/** Whoever had to wait for a change may tap once more before they have seen it. */
export const UNSEEN = 500;
/** A busy browser tells only then of a tap that came meanwhile. */
const UNTOLD = 50;

/**
 * A hurried finger taps twice. Where the first tap has opened or closed something, the second one falls on what has come
 * to lie there: a button that nobody has read. So that place takes no presses for a moment; `Notices` draws it.
 */
class SecondTap {
  /** Where the finger touched the app last. */
  private last?: Touch;
  /** Something was saved since then, or still is. */
  private hasSaved = false;
  /** What is kept off now. */
  place: Touch | undefined = undefined;
  private timer?: ReturnType<typeof setTimeout>;

  constructor() {
    makeAutoObservable<this, 'last' | 'hasSaved' | 'timer'>(
      this,
      { last: false, hasSaved: false, timer: false },
      { autoBind: true },
    );
    reaction(
      () => loadingState.active,
      isActive => (this.hasSaved ||= isActive),
    );
  }

  /** Each window hands its touches over, before anything in it hears them. */
  note({ nativeEvent: { pageX, pageY } }: GestureResponderEvent): boolean {
    this.last = { fromRight: screenRight() - pageX, y: pageY, at: performance.now() };
    this.hasSaved = loadingState.active;
    return false;
  }

  /** Also for whoever adds to a list or takes something out of it: another entry comes to lie there. */
  keepOff(): void {
    if (!this.last) return;
    const passed = performance.now() - this.last.at;
    const hadToWait = this.hasSaved || passed > UNSEEN;
    clearTimeout(this.timer);
    this.place = this.last;
    this.timer = setTimeout(
      () => this.letThrough(),
      hadToWait ? UNSEEN : Math.max(DOUBLE_TAP - passed, UNTOLD),
    );
  }

  private letThrough(): void {
    this.place = undefined;
  }
}

export const secondTap = new SecondTap();

/** For whatever covers what was there before, and uncovers it again: screens, windows, layers. */
export const useKeepsOffSecondTap = (): void =>
  useLayoutEffect(() => {
    secondTap.keepOff();
    return secondTap.keepOff;
  }, []);
