import type { ReactNode } from 'react';
import { FailureGuard } from '@/VyComponent/base/FailureGuard';
import { ScreenFailure } from './ScreenFailure';

/** A screen that fails while it draws ends here, not the app with all its other screens. */
export const ScreenGuard = ({ children }: { children: ReactNode }) => (
  <FailureGuard instead={retry => <ScreenFailure text="页面出错了" onRetry={retry} />}>
    {children}
  </FailureGuard>
);
