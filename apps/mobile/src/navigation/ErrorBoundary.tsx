import { Logger } from '@korvane/utils';
import { Component, type ComponentType, type ErrorInfo, type ReactNode } from 'react';
import { ErrorFallback, type ErrorFallbackProps } from './ErrorFallback';
import { runListLinearLayoutAnimation } from './layout-animations';

export type ErrorBoundaryProps = ErrorFallbackProps & {
  children?: ReactNode;
  /** Part of every report. */
  screen_name?: string;
  /** Also part of every report, such as the symbol of an instrument. */
  extraParams?: Record<string, unknown>;
  // biome-ignore lint/suspicious/noExplicitAny: it gets all props of the boundary
  ErrorFallback?: ComponentType<any>;
};

/** Reports an error of the components inside, and shows the fallback in their place. */
export class ErrorBoundary extends Component<ErrorBoundaryProps, { hasError: boolean }> {
  state = { hasError: false };

  static getDerivedStateFromError() {
    return { hasError: true };
  }

  componentDidCatch(error: unknown, { componentStack }: ErrorInfo) {
    const { extraParams, screen_name } = this.props;
    Logger.error(`${error}, ${componentStack}`, { ...extraParams, screen_name });
  }

  /** Draws the children again. */
  reload = () => {
    this.setState({ hasError: false });
    runListLinearLayoutAnimation();
    this.props.onReload?.();
  };

  render() {
    if (!this.state.hasError) return this.props.children;
    // Read only here, so that the code of the default runs at the first failure.
    const { children: _, ErrorFallback: Fallback = ErrorFallback, ...props } = this.props;
    return <Fallback {...props} onReload={this.reload} />;
  }
}
