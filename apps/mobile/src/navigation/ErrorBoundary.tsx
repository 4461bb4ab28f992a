import { Logger } from '@korvane/utils';
import { Component, type ComponentType, type ErrorInfo, type ReactNode } from 'react';
import { ErrorFallback, type ErrorFallbackProps } from './ErrorFallback';
import { runListLinearLayoutAnimation } from './layout-animations';

export type ErrorBoundaryProps = ErrorFallbackProps & {
  children?: ReactNode;
  /** Names the place in every report. */
  screen_name?: string;
  /** Reported as well, such as what the place shows. */
  extraParams?: Record<string, unknown>;
  // biome-ignore lint/suspicious/noExplicitAny: it gets all that the boundary was given
  ErrorFallback?: ComponentType<any>;
};

/** Keeps a failure inside to itself: it is reported, and the fallback takes the place. */
export class ErrorBoundary extends Component<ErrorBoundaryProps, { hasError: boolean }> {
  state = { hasError: false };

  static getDerivedStateFromError() {
    return { hasError: true };
  }

  componentDidCatch(error: unknown, { componentStack }: ErrorInfo) {
    const { extraParams, screen_name } = this.props;
    Logger.error(`${error}, ${componentStack}`, { ...extraParams, screen_name });
  }

  /** Draws the content anew; if it fails again, all of this happens again. */
  reload = () => {
    this.setState({ hasError: false });
    runListLinearLayoutAnimation();
    this.props.onReload?.();
  };

  render() {
    if (!this.state.hasError) return this.props.children;
    // Named only here, so that its code runs with the first failure.
    const { children: _, ErrorFallback: Fallback = ErrorFallback, ...props } = this.props;
    return <Fallback {...props} onReload={this.reload} />;
  }
}
