import { useEffect, useRef } from 'react';
import { onBackButton } from '@/platform/backButton';

/** The functions that close what is open above the screens, the newest last. */
const layers = new Set<() => void>();

/** Closes the dialogs and other layers above the screens, as the back button would. Persistent ones remain. */
export const closeLayers = () => [...layers].reverse().forEach(close => close());

/**
 * Lets a dialog or another layer above the screens handle the back button while it is open. The newest layer gets the
 * press. With `isPersistent`, it remains open when the user signs out.
 */
export function useCloseOnBack(open: boolean, close: () => void, isPersistent = false): void {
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
