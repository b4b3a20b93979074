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
export const REACTION_TIME = 500;
/** A busy browser tells only then of a tap that came meanwhile. */
const MIN_BLOCK_TIME = 50;

/**
 * A hurried finger taps twice. Where the first tap has opened or closed something, the second one falls on what has come
 * to lie there: a button that nobody has read. So that place takes no presses for a moment; `Notices` draws it.
 */
class DoubleTapGuard {
  /** Where the finger touched the app last. */
  private last?: Touch;
  /** Something was saved since then, or still is. */
  private hasSaved = false;
  /** What is kept off now. */
  blockedSpot: Touch | undefined = undefined;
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
  recordTouch({ nativeEvent: { pageX, pageY } }: GestureResponderEvent): boolean {
    this.last = { fromRight: screenRight() - pageX, y: pageY, at: performance.now() };
    this.hasSaved = loadingState.active;
    return false;
  }

  /** Also for whoever adds to a list or takes something out of it: another entry comes to lie there. */
  block(): void {
    if (!this.last) return;
    const passed = performance.now() - this.last.at;
    const hadToWait = this.hasSaved || passed > REACTION_TIME;
    clearTimeout(this.timer);
    this.blockedSpot = this.last;
    this.timer = setTimeout(
      () => this.unblock(),
      hadToWait ? REACTION_TIME : Math.max(DOUBLE_TAP - passed, MIN_BLOCK_TIME),
    );
  }

  private unblock(): void {
    this.blockedSpot = undefined;
  }
}

export const doubleTapGuard = new DoubleTapGuard();

/** For whatever covers what was there before, and uncovers it again: screens, windows, layers. */
export const useDoubleTapGuard = (): void =>
  useLayoutEffect(() => {
    doubleTapGuard.block();
    return doubleTapGuard.block;
  }, []);
