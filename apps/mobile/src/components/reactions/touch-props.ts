import type { ReactNode } from 'react';

export type ReactionTouchProps = {
  /** What a screen reader calls the button. */
  label: string;
  isOpen: boolean;
  /** Something touches the button. */
  onTouch: () => void;
  onTap: () => void;
  /** The finger stays where it is; how far down the screen. */
  onRest: (y: number) => void;
  /** The finger slides on after that; how far to the right of the screen's edge. */
  onSlide: (x: number) => void;
  onEnd: () => void;
  /** For whoever has no pointer: opens the bar at this height, to be chosen from. */
  onChoose: (y: number) => void;
  /** For a device's screen reader, which has a list of its own. */
  onReact: (type: string) => void;
  children: ReactNode;
};
