import type { ReactNode } from 'react';

export type FullScreenModalProps = {
  /** What a screen reader calls it. */
  label: string;
  /** Somebody wants to leave it. */
  onBack: () => void;
  /** Hears the keys of a keyboard; true for one that has done its work. */
  onKey?: (key: string) => boolean;
  /** How it comes. Without a word it fades in on a phone, and in a browser it is there at once. */
  animationType?: 'fade' | 'none' | 'slide';
  children: ReactNode;
};
