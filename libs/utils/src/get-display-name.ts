import type { ComponentType } from 'react';

/** The name of a component, to which higher-order components add their own. */
export const getDisplayName = <Props>({ displayName, name }: ComponentType<Props>): string =>
  displayName || name || 'Component';
