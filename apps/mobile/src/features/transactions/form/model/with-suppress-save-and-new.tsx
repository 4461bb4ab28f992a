import type { ComponentType } from 'react';

/** Hides the button that saves and starts the next transaction. */
export const withSuppressSaveAndNew = <Props extends { suppressSaveAndNew?: boolean }>(
  Component: ComponentType<Props>,
) => {
  const WithSuppressSaveAndNew = (props: Props) => <Component {...props} suppressSaveAndNew />;
  return WithSuppressSaveAndNew;
};
