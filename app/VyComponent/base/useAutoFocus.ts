import { type RefObject, useEffect } from 'react';
import type { TextInput } from 'react-native';

/**
 * An opening screen has come to rest by then. A keyboard that rises earlier makes it stutter; for a dialog on Android it
 * doesn't rise at all.
 */
const OPEN = 400;

/** Opens the keyboard for an input that is the first thing to do where it stands. */
export function useAutoFocus(input: RefObject<TextInput | null>, isWanted: boolean): void {
  useEffect(() => {
    if (!isWanted) return;
    const timer = setTimeout(() => input.current?.focus(), OPEN);
    return () => clearTimeout(timer);
  }, [input, isWanted]);
}
