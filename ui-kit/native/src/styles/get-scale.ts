/** The screen for which everything is drawn. */
export const SCREEN_DESIGN_DIMENSIONS = { width: 375, height: 812 };

/** From this width on everything has its full size, however short the screen is. */
const FULL_SIZE_WIDTH = 360;

/**
 * Larger screens enlarge everything as long as it fits. Shorter ones scroll: what they show is as
 * large as designed, and smaller only where it would be too wide.
 */
export function getScale({ width, height }: { width: number; height: number }): number {
  const design = SCREEN_DESIGN_DIMENSIONS;
  const fitting = Math.min(width / design.width, height / design.height);
  return Math.max(fitting, Math.min(width / FULL_SIZE_WIDTH, 1));
}
