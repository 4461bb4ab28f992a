import type { ReactNode } from 'react';

/** Gestures in a browser need no root. */
export const GestureRoot = ({ children }: { children: ReactNode }) => children;
