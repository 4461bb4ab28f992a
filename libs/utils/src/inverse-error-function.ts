/** The x whose error function is y, by Newton's method, which climbs towards it from 0. */
export const inverseErrorFunction = (y: number): number => {
  const target = Math.abs(y);
  if (!(target < 1)) return target === 1 ? y * Number.POSITIVE_INFINITY : Number.NaN;
  let x = 0;
  let next = target * SLOPE;
  while (next > x) {
    x = next;
    next = x + (target - errorFunction(x)) * SLOPE * Math.exp(x * x);
  }
  return Math.sign(y) * x;
};

const SLOPE = Math.sqrt(Math.PI) / 2;

/** All terms of this series are positive, so nothing cancels out. */
function errorFunction(x: number): number {
  let term = x;
  let sum = 0;
  for (let n = 1; sum + term !== sum; n += 1) {
    sum += term;
    term *= (2 * x * x) / (2 * n + 1);
  }
  return (sum * Math.exp(-x * x)) / SLOPE;
}
