/** The screen size that all lengths in the design refer to. */
export const SCREEN_DESIGN_DIMENSIONS = { width: 375, height: 812 };

/** From this width on, everything has at least its designed size, even on a short screen. */
const FULL_SIZE_WIDTH = 360;

/**
 * Everything is larger on larger screens, as long as it fits. On short screens it keeps its
 * designed size and scrolls. It is only smaller if it would be too wide.
 */
export function getScale({ width, height }: { width: number; height: number }): number {
  const design = SCREEN_DESIGN_DIMENSIONS;
  const fitting = Math.min(width / design.width, height / design.height);
  return Math.max(fitting, Math.min(width / FULL_SIZE_WIDTH, 1));
}
