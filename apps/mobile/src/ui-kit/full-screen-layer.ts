import type { ReactNode } from 'react';

export type FullScreenLayerProps = {
  /** What a screen reader calls it. */
  label: string;
  /** Somebody wants to leave it. */
  onBack: () => void;
  /** Hears the keys of a keyboard; true for one that has done its work. */
  onKey?: (key: string) => boolean;
  /** How it comes on a phone, fading in without a word. */
  animationType?: 'fade' | 'none' | 'slide';
  children: ReactNode;
};
