/**
 * Returns the start and end of a gradient for an angle in degrees, where 0 points up and 90 to the
 * right.
 */
export const getGradientDirection = (degrees: number) => {
  const angle = (degrees * Math.PI) / 180;
  const [x, y] = [Math.sin(angle) / 2, -Math.cos(angle) / 2];
  return { start: { x: 0.5 - x, y: 0.5 - y }, end: { x: 0.5 + x, y: 0.5 + y } };
};
