/*
 * Checks the limits of the selection in a wide picture, where the first square can only move
 * sideways.
 */
import { getFirstCut, getPart, moveCut } from './cut';

const WIDE = { width: 400, height: 200 };

test('the selected square stays inside the picture at any position and zoom', () => {
  const first = getFirstCut(WIDE);
  expect(getPart(WIDE, first)).toEqual({ x: 0.25, y: 0, width: 0.5, height: 1 });

  const end = moveCut(WIDE, first, { x: 5, y: 5 });
  expect(getPart(WIDE, end)).toEqual({ x: 0.5, y: 0, width: 0.5, height: 1 });

  // Zooming halves the side to 100. The centre then stops at 350 and 50, half a side from the
  // edges.
  const corner = moveCut(WIDE, moveCut(WIDE, end, { zoom: 2 }), { x: 1, y: -1 });
  expect(getPart(WIDE, corner)).toEqual({ x: 0.75, y: 0, width: 0.25, height: 0.5 });
  expect(getPart(WIDE, moveCut(WIDE, corner, { zoom: 0.01 }))).toEqual(getPart(WIDE, end));
  expect(moveCut(WIDE, corner, { zoom: 1000 }).side).toBe(25);
});
