import type { ReactNode } from 'react';

/** Browsers need no root component for gestures. */
export const GestureRoot = ({ children }: { children: ReactNode }) => children;
