import { sum } from 'es-toolkit/math';

/** Angles are measured clockwise from the top. */
const FULL = { start: 0, span: 2 * Math.PI };
const HALF = { start: -Math.PI / 2, span: Math.PI };

/** Radii of the ring, as fractions of the chart's width. */
const OUTER = 0.5;
const INNER = 0.38;

/** The length of a straight line in radians that still looks like a part of a circle. */
const STEP = Math.PI / 60;

/** Returns the angle at which each slice starts, and the end of the last one. */
const getBounds = (ratios: readonly number[], half: boolean) => {
  const { start, span } = half ? HALF : FULL;
  const whole = sum(ratios) || 1;
  let angle = start;
  return [start, ...ratios.map((ratio) => (angle += (ratio / whole) * span))];
};

/**
 * Returns the SVG paths of the slices. The center is the middle of a full donut, or of the lower
 * edge of a half one. The paths have only straight lines, so that they can be animated into each
 * other.
 */
export const getSlices = (ratios: readonly number[], width: number, half: boolean) => {
  const bounds = getBounds(ratios, half);
  const [centerX, centerY] = [width / 2, width / 2];
  const place = (angle: number, radius: number) => {
    const x = centerX + Math.sin(angle) * radius * width;
    const y = centerY - Math.cos(angle) * radius * width;
    return `${x.toFixed(2)},${y.toFixed(2)}`;
  };
  return ratios.map((_, index) => {
    const [from = 0, to = 0] = bounds.slice(index, index + 2);
    const count = Math.max(1, Math.ceil((to - from) / STEP));
    const angles = Array.from({ length: count + 1 }, (_, at) => from + ((to - from) * at) / count);
    const outside = angles.map((angle) => place(angle, OUTER));
    const inside = angles.map((angle) => place(angle, INNER)).reverse();
    return `M${[...outside, ...inside].join('L')}`;
  });
};

/** Returns the index of the slice at a position, or -1 outside of the ring. */
export const findSlice = (
  ratios: readonly number[],
  width: number,
  half: boolean,
  touch: { x: number; y: number },
) => {
  const [x, y] = [touch.x - width / 2, width / 2 - touch.y];
  const distance = Math.hypot(x, y) / width;
  if (distance < INNER || distance > OUTER) return -1;
  const bounds = getBounds(ratios, half);
  const [first = 0] = bounds;
  const angle = Math.atan2(x, y);
  const turned = angle < first ? angle + 2 * Math.PI : angle;
  return ratios.findIndex((_, index) => turned <= (bounds[index + 1] ?? 0));
};
