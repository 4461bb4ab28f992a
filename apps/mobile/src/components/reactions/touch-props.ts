import type { ReactNode } from 'react';
import type { GestureResponderEvent } from 'react-native';
import type { Slide } from './hold';

export type ReactionTouchProps = {
  /** Label for screen readers. */
  label: string;
  /** Whether the member has reacted. */
  isChosen: boolean;
  isOpen: boolean;
  /** Called when a touch begins. */
  onTouch: () => void;
  onTap: () => void;
  /** Called with the event of each touch. Returns true, to keep it from the elements around. */
  onStart: (event: GestureResponderEvent) => boolean;
  /** Called for a long press, with its vertical position on the screen. */
  onRest: (y: number) => void;
  /** Called while the finger slides after that. */
  onSlide: (slide: Slide) => void;
  onEnd: () => void;
  /** For keyboards and screen readers in browsers: opens the bar as a menu at this height. */
  onChoose: (y: number) => void;
  /** For screen readers on phones, which list the reactions themselves. */
  onReact: (type: string) => void;
  children: ReactNode;
};
