import type { ReactNode } from 'react';
import type { Point } from './zoom';

export type TouchAreaProps = {
  /** Of what it shows, and of all there is. */
  index: number;
  count: number;
  label: string;
  /** Hears of all fingers whenever one of them comes, moves or goes. */
  onTouch: (fingers: readonly Point[]) => void;
  /** Of a wheel. */
  onZoom: (factor: number, at: Point) => void;
  /** For whoever uses a screen reader. */
  onStep: (step: number) => void;
  children: ReactNode;
};
