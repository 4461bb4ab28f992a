import type { ReactNode } from 'react';

export type Touch = { id: number; x: number; y: number };

export type TouchEvent = {
  /** Fingers that are still on the chart after the event. */
  numberOfTouches: number;
  allTouches: Touch[];
  changedTouches: Touch[];
};

/** The chart takes the touches, leaves them to the page, or is done; undefined while it waits. */
export type Decision = 'activate' | 'fail' | 'end' | undefined;

/** How a chart reacts to touch, mouse and keys. On phones, touches are handled on the UI thread. */
export type Gesture = {
  onTouchesDown(event: TouchEvent): Decision;
  onTouchesMove(event: TouchEvent): Decision;
  onTouchesUp(event: TouchEvent): Decision;
  onTouchesCancel(): void;
  /** Also called while no mouse button is pressed. */
  onMouseMove(x: number): void;
  /** Moves the marker by a number of points; the first time from the end of the chart. */
  onStep(count: number): void;
  /** Index of the point under the marker. */
  index: number | null;
};

export type ChartTouchAreaProps = {
  gesture: Gesture;
  /** Describes the whole chart to screen readers. */
  label?: string;
  children: ReactNode;
};
