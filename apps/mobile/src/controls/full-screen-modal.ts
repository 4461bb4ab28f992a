import type { ReactNode } from 'react';

export type FullScreenModalProps = {
  /** The name for screen readers. */
  label: string;
  /** Called when the user wants to close the modal. */
  onBack: () => void;
  /** Called for each key. Returns true if the key was handled. */
  onKey?: (key: string) => boolean;
  /** By default, the modal fades in on phones, and appears at once in browsers. */
  animationType?: 'fade' | 'none' | 'slide';
  children: ReactNode;
};
