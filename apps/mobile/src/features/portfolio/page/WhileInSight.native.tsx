import type { ReactNode } from 'react';

/** Phones have no `IntersectionObserver`, so the children always receive live prices. */
export const WhileInSight = ({ children }: { children: ReactNode }) => children;
