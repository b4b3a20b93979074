import { useEffect, useRef } from 'react';
import { onBackButton } from '@/platform/backButton';

/** What lies above the screens, the newest last, by how it closes. */
const layers = new Set<() => void>();

/** Closes what lies above the screens, as the back button would: who has signed out leaves nothing behind. */
export const closeLayers = () => [...layers].reverse().forEach(close => close());

/**
 * What lies above a screen takes the back button for as long as it is open; the newest hears it. Whatever `stays` has
 * nothing to do with who is signed in, and outlives them.
 */
export function useBackButton(open: boolean, close: () => void, isPersistent = false): void {
  const current = useRef(close);
  current.current = close;

  useEffect(() => {
    if (!open) return;
    const own = () => current.current();
    if (!isPersistent) layers.add(own);
    const press = () => {
      own();
      return true;
    };
    const stopListening = onBackButton(press, true);
    return () => {
      layers.delete(own);
      stopListening();
    };
  }, [open, isPersistent]);
}
