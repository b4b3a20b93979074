import { type RefObject, useEffect } from 'react';
import type { TextInput } from 'react-native';

/**
 * Milliseconds until a screen's opening animation is over. Opening the keyboard earlier makes the animation stutter,
 * and in an Android dialog the keyboard doesn't open at all.
 */
const OPEN = 400;

/** Focuses an input and opens the keyboard, after the surrounding screen or dialog has opened. */
export function useAutoFocus(input: RefObject<TextInput | null>, isWanted: boolean): void {
  useEffect(() => {
    if (!isWanted) return;
    const timer = setTimeout(() => input.current?.focus(), OPEN);
    return () => clearTimeout(timer);
  }, [input, isWanted]);
}
