import type { ReactNode } from 'react';
import type { Point } from './zoom';

export type TouchAreaProps = {
  /** The index of the visible picture, and the number of pictures. */
  index: number;
  count: number;
  label: string;
  /** Called with all fingers whenever one of them touches, moves or leaves the screen. */
  onTouch: (fingers: readonly Point[]) => void;
  /** Called by the mouse wheel. */
  onZoom: (factor: number, at: Point) => void;
  /** Called by screen readers to show the next or previous picture. */
  onStep: (step: number) => void;
  children: ReactNode;
};
