/** The x for which the error function is y. Uses Newton's method, which approaches it from 0. */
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

/** A series with only positive terms, so that no digits are lost by subtraction. */
function errorFunction(x: number): number {
  let term = x;
  let sum = 0;
  for (let n = 1; sum + term !== sum; n += 1) {
    sum += term;
    term *= (2 * x * x) / (2 * n + 1);
  }
  return (sum * Math.exp(-x * x)) / SLOPE;
}
