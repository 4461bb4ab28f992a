import { getDisplayName } from '@korvane/utils';
import { type ComponentType, memo } from 'react';
import { ErrorBoundary, type ErrorBoundaryProps } from './ErrorBoundary';

/** Wraps a stack in an error boundary. */
export const makeStack = <Props extends object>(
  Component: ComponentType<Props>,
  { boundaryProps }: { boundaryProps?: ErrorBoundaryProps } = {},
) => {
  const name = `Stack_${getDisplayName(Component)}`;

  const Stack = memo((props: Props) => (
    <ErrorBoundary {...boundaryProps} screen_name={name}>
      <Component {...props} />
    </ErrorBoundary>
  ));
  Stack.displayName = name;
  return Stack;
};
