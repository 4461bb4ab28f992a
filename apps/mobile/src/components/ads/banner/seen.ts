import type { ReactNode } from 'react';

/** What has to be in view, and for how long, until somebody has seen it. */
export const SEEN = { part: 0.5, time: 1000 };

export type SeenProps = {
  onVisible: () => void;
  /** Nobody looks any more. */
  disabled: boolean;
  children: ReactNode;
};
