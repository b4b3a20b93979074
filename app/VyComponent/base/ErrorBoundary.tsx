import { Component, type ReactNode } from 'react';
import { reportCrash } from '@/platform/crashReports';

interface ErrorBoundaryProps {
  children: ReactNode;
  /** Drawn in the place of what failed; nothing otherwise. */
  instead?: (retry: () => void) => ReactNode;
  onFailed?: () => void;
}

/** An error boundary: what fails while it draws ends here, and takes nothing around it along. */
export class ErrorBoundary extends Component<ErrorBoundaryProps, { failed: boolean }> {
  override state = { failed: false };

  static getDerivedStateFromError = () => ({ failed: true });

  override componentDidCatch(error: unknown): void {
    $error('[Screen]', error);
    reportCrash(error);
    this.props.onFailed?.();
  }

  override render(): ReactNode {
    if (!this.state.failed) return this.props.children;
    return this.props.instead?.(() => this.setState({ failed: false }));
  }
}
