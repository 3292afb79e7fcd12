import { Component, type ReactNode } from 'react';
import { logError } from '@/platform/logError';

type ErrorBoundaryProps = {
  /** For the report. */
  place: string;
  /** Drawn instead; nothing is, unless it is given. */
  fallback?: (retry: () => void) => ReactNode;
  /** When this changes, the children get another chance. */
  retryWith?: unknown;
  onError?: () => void;
  children: ReactNode;
};

/** What can't be drawn, because of a record without what it needs, say, doesn't take the rest of the app with it. */
export class ErrorBoundary extends Component<ErrorBoundaryProps, { failed: boolean }> {
  override state = { failed: false };

  static getDerivedStateFromError = () => ({ failed: true });

  private retry = () => this.setState({ failed: false });

  override componentDidCatch(error: unknown) {
    logError(this.props.place, error);
    this.props.onError?.();
  }

  override componentDidUpdate({ retryWith }: ErrorBoundaryProps) {
    if (this.state.failed && retryWith !== this.props.retryWith) this.retry();
  }

  override render() {
    return this.state.failed ? this.props.fallback?.(this.retry) : this.props.children;
  }
}
