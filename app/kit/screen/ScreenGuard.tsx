import type { ReactNode } from 'react';
import { ErrorBoundary } from '@/VyComponent/base/ErrorBoundary';
import { useDoubleTapGuard } from '@/VyComponent/base/doubleTapGuard';
import { ScreenFailure } from './ScreenFailure';

/**
 * Around each screen. One that fails while it draws ends here, not the app with all its other screens; and the second
 * tap on what opened or closed it presses nothing.
 */
export function ScreenGuard({ children }: { children: ReactNode }) {
  useDoubleTapGuard();
  return (
    <ErrorBoundary instead={retry => <ScreenFailure text="页面出错了" onRetry={retry} />}>
      {children}
    </ErrorBoundary>
  );
}
