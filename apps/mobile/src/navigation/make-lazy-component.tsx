import type { ComponentType } from 'react';

/**
 * For what few people open: its code runs when it is first drawn. `load` requires it, since a promise
 * would leave the first moment empty.
 */
export const makeLazyComponent =
  <Props extends object>(load: () => ComponentType<Props>) =>
  (props: Props) => {
    const Component = load();
    return <Component {...props} />;
  };
