import type { ReactNode } from 'react';

/** An advertisement counts as seen if this part of it is visible for this time. */
export const SEEN = { part: 0.5, durationMs: 1000 };

export type SeenProps = {
  onVisible: () => void;
  /** Stops the observation, for instance when the advertisement has already been seen. */
  disabled: boolean;
  children: ReactNode;
};
