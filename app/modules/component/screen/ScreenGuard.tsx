import { Component, type ReactNode } from 'react';
import { reportCrash } from '@/platform/crashReports';
import { ScreenFailure } from './ScreenFailure';

/** A screen that fails while it draws ends here, not the app with all its other screens. */
export class ScreenGuard extends Component<{ children: ReactNode }, { failed: boolean }> {
  override state = { failed: false };

  static getDerivedStateFromError = () => ({ failed: true });

  override componentDidCatch(error: unknown): void {
    $error('[Screen]', error);
    reportCrash(error);
  }

  override render(): ReactNode {
    if (!this.state.failed) return this.props.children;
    return <ScreenFailure text="页面出错了" onRetry={() => this.setState({ failed: false })} />;
  }
}
