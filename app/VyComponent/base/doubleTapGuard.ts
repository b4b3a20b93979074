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

/** Milliseconds that users need to notice a change they were waiting for. Until then, they may tap again. */
export const REACTION_TIME = 500;
/** The minimum time to block, in milliseconds: a browser that was busy reports an earlier tap only afterwards. */
const MIN_BLOCK_TIME = 50;

/**
 * Guards against double taps. If the first tap opens or closes something, the second one hits whatever appears under
 * the finger, such as a button that the user hasn't read yet. So that spot ignores presses for a moment. `Notices`
 * draws the view that blocks them.
 */
class DoubleTapGuard {
  /** The last touch anywhere in the app. */
  private last?: Touch;
  /** Something was saved since that touch, or is still being saved. */
  private hasSaved = false;
  /** The spot that ignores presses at the moment. */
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

  /** Each window calls this for every touch, before the views inside get it. */
  recordTouch({ nativeEvent: { pageX, pageY } }: GestureResponderEvent): boolean {
    this.last = { fromRight: screenRight() - pageX, y: pageY, at: performance.now() };
    this.hasSaved = loadingState.active;
    return false;
  }

  /** Blocks the spot of the last touch. Call this also when a list gains or loses an entry under the finger. */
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

/** Blocks accidental second taps when a screen, window or layer opens, and again when it closes. */
export const useDoubleTapGuard = (): void =>
  useLayoutEffect(() => {
    doubleTapGuard.block();
    return doubleTapGuard.block;
  }, []);
