import type { ReactNode } from 'react';

/** The same where nothing tells what is in view: it follows them always. */
export const WhileInSight = ({ children }: { children: ReactNode }) => children;
