import { Component, type ErrorInfo, type ReactNode } from 'react';
import type { AppInfo } from '../types/shell';
import { hostBridge } from '../window/hostBridge';
import { errorReport } from './errorReport';
import { ErrorScreen } from './ErrorScreen';

interface ErrorBoundaryProps {
  /** Keeps the open project as it stands; answers whether that worked. */
  keepWork: () => Promise<boolean>;
  children: ReactNode;
}

interface Failure {
  error: Error;
  componentStack?: string;
  isBackedUp?: boolean;
}

/** Shows a way back when a view fails. The project is kept first, so that a reload brings it back. */
export class ErrorBoundary extends Component<ErrorBoundaryProps, { failure?: Failure }> {
  override state: { failure?: Failure } = {};
  private appInfo: AppInfo | undefined;

  static getDerivedStateFromError(error: unknown): { failure: Failure } {
    return { failure: { error: error instanceof Error ? error : new Error(String(error)) } };
  }

  override componentDidMount(): void {
    hostBridge()
      .getAppInfo()
      .then(
        appInfo => {
          this.appInfo = appInfo;
        },
        (cause: unknown) => console.warn('[ErrorBoundary] Could not fetch app info:', cause),
      );
  }

  override async componentDidCatch(error: Error, { componentStack }: ErrorInfo): Promise<void> {
    console.error('[ErrorBoundary] Caught error:', error);
    console.error('[ErrorBoundary] Component stack:', componentStack);
    void hostBridge().log.error('Error boundary caught an error:', error.message, `\nStack: ${error.stack}`, `\nComponent stack: ${componentStack}`);
    const isBackedUp = await this.props.keepWork().catch(() => false);
    this.setState(({ failure }) => (failure ? { failure: { ...failure, componentStack: componentStack ?? '', isBackedUp } } : null));
  }

  private readonly copyReport = (): void => {
    const { failure } = this.state;
    if (!failure) return;
    navigator.clipboard
      .writeText(errorReport(failure.error, failure.componentStack, this.appInfo))
      .catch((cause: unknown) => console.error('Failed to copy error to clipboard:', cause));
  };

  override render(): ReactNode {
    const { failure } = this.state;
    if (!failure) return this.props.children;
    return <ErrorScreen message={failure.error.message} isBackedUp={failure.isBackedUp} onReload={() => location.reload()} onCopyError={this.copyReport} />;
  }
}
