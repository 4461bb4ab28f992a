import type { ComponentType } from 'react';

/** What a component calls itself; wrappers put their own word behind it. */
export const getDisplayName = <Props>({ displayName, name }: ComponentType<Props>): string =>
  displayName || name || 'Component';
