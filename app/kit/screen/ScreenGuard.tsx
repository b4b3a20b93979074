import type { ReactNode } from 'react';
import { ErrorBoundary } from '@/VyComponent/base/ErrorBoundary';
import { useDoubleTapGuard } from '@/VyComponent/base/doubleTapGuard';
import { ScreenFailure } from './ScreenFailure';

/**
 * Wraps each screen. If one fails to render, the rest of the app goes on. If a double tap opens or closes the screen,
 * its second tap is ignored.
 */
export function ScreenGuard({ children }: { children: ReactNode }) {
  useDoubleTapGuard();
  return (
    <ErrorBoundary instead={retry => <ScreenFailure text="页面出错了" onRetry={retry} />}>
      {children}
    </ErrorBoundary>
  );
}
