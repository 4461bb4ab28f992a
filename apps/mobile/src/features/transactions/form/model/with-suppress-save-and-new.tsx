import type { ComponentType } from 'react';

/** For forms that take one entry and end. */
export const withSuppressSaveAndNew = <Props extends { suppressSaveAndNew?: boolean }>(
  Component: ComponentType<Props>,
) => {
  const WithSuppressSaveAndNew = (props: Props) => <Component {...props} suppressSaveAndNew />;
  return WithSuppressSaveAndNew;
};
