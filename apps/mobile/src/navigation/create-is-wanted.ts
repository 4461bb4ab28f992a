import { getCurrentRoute } from './service';

let presses = 0;

/**
 * Returns a function that tells whether the result of a press is still needed: only if there was no
 * later press and the same screen is still open.
 */
export const createIsWanted = () => {
  const screen = getCurrentRoute()?.key;
  presses += 1;
  const press = presses;
  return () => press === presses && screen === getCurrentRoute()?.key;
};
