import type { ReactNode } from 'react';

export type ReactionTouchProps = {
  /** Label for screen readers. */
  label: string;
  /** Whether the member has reacted. */
  isChosen: boolean;
  isOpen: boolean;
  /** Called when a touch begins. */
  onTouch: () => void;
  onTap: () => void;
  /** Called for a long press, with its vertical position on the screen. */
  onRest: (y: number) => void;
  /** Called while the finger slides after that, with its horizontal position. */
  onSlide: (x: number) => void;
  onEnd: () => void;
  /** For keyboards and screen readers in browsers: opens the bar as a menu at this height. */
  onChoose: (y: number) => void;
  /** For screen readers on phones, which list the reactions themselves. */
  onReact: (type: string) => void;
  children: ReactNode;
};
