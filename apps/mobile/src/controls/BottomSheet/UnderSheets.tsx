import type { ReactNode } from 'react';

/**
 * The screens under the sheets of a `SheetHost`. In browsers, an open sheet makes them inert by
 * itself.
 */
export const UnderSheets = ({ children }: { children: ReactNode }) => children;
