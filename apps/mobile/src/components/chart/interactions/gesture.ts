import type { ReactNode } from 'react';

export type Touch = { id: number; x: number; y: number };

export type TouchEvent = {
  /** Still on the chart after the event. */
  numberOfTouches: number;
  allTouches: Touch[];
  changedTouches: Touch[];
};

/** The chart takes the touches, leaves them to the page, or is done with them; else it waits. */
export type Decision = 'activate' | 'fail' | 'end' | undefined;

/** What a chart does with touches; where there is an interface thread, it is done there. */
export type Gesture = {
  onTouchesDown(event: TouchEvent): Decision;
  onTouchesMove(event: TouchEvent): Decision;
  onTouchesUp(event: TouchEvent): Decision;
  onTouchesCancel(): void;
  /** A mouse needs no button. */
  onMouseMove(x: number): void;
  /** The marker goes some points forward or back; without one it begins at the end. */
  onStep(count: number): void;
  /** The point under the marker. */
  index: number | null;
};

export type TouchAreaProps = {
  gesture: Gesture;
  /** What a screen reader says of the chart as a whole. */
  label?: string;
  children: ReactNode;
};
