import { makeAutoObservable } from 'mobx';
import { useLayoutEffect } from 'react';
import type { GestureResponderEvent } from 'react-native';
import { screenRight } from '@/platform/window';

interface Place {
  fromRight: number;
  y: number;
}

/** A second tap that was meant for what is gone comes within this time. */
const LATEST = 500;

/**
 * A hurried finger taps twice. Where the first tap has opened or closed something, the second one falls on what has come
 * to lie there: a button that nobody has read. So that place takes no presses for a moment; `Notices` draws it.
 */
class SecondTap {
  /** Where the finger touched the app last. */
  private last?: Place;
  /** What is kept off now. */
  place: Place | undefined = undefined;
  private timer?: ReturnType<typeof setTimeout>;

  constructor() {
    makeAutoObservable<this, 'last' | 'timer'>(this, { last: false, timer: false }, { autoBind: true });
  }

  /** Each window hands its touches over, before anything in it hears them. */
  note({ nativeEvent: { pageX, pageY } }: GestureResponderEvent): boolean {
    this.last = { fromRight: screenRight() - pageX, y: pageY };
    return false;
  }

  /** Also for whoever adds to a list or takes something out of it: another entry comes to lie there. */
  keepOff(): void {
    clearTimeout(this.timer);
    this.place = this.last;
    this.timer = setTimeout(() => this.letThrough(), LATEST);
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
