/*
 * Checks that the fill starts at its own value, at most 100, or at one end if the first value is
 * animated.
 */
import { getInitialPercent } from './percent';

test.each([
  [30, false, false, 30],
  [150, false, true, 100],
  [30, true, false, 0],
  [30, true, true, 100],
])('a bar of %p %%, initial %p, reverse %p, starts at %p', (percent, initial, reverse, start) => {
  expect(getInitialPercent(percent, initial, reverse)).toBe(start);
});
