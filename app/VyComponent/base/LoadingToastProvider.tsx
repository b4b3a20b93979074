import type { ReactNode } from 'react';
import { Notices } from './Notices';

/** Toasts and the loading overlay lie above everything inside. */
export function LoadingToastProvider({ children }: { children: ReactNode }) {
  return (
    <>
      {children}
      <Notices />
    </>
  );
}
