import { useEffect, useRef } from 'react';
import { onBackButton } from '@/platform/backButton';

/** What lies above a screen takes the back button for as long as it is open. The newest one hears it. */
export function useBackButton(open: boolean, close: () => void): void {
  const current = useRef(close);
  current.current = close;

  useEffect(() => {
    if (!open) return;
    return onBackButton(() => {
      current.current();
      return true;
    });
  }, [open]);
}
