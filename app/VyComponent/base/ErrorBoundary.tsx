import { Component, type ReactNode } from 'react';
import { reportCrash } from '@/platform/crashReports';

interface ErrorBoundaryProps {
  children: ReactNode;
  /** Renders a fallback. Without it, nothing is shown in place of the failed children. */
  instead?: (retry: () => void) => ReactNode;
  onFailed?: () => void;
}

/** Catches errors that are thrown while the children render, so that everything around them keeps working. */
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
