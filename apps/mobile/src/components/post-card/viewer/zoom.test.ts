import { fitPictureInto, keepInView, NO_ZOOM, zoomAt, zoomWith } from './zoom';

const screen = { width: 400, height: 800 };

test('the touched point of the picture stays under the fingers', () => {
  const from = { x: 100, y: 50, distance: 100 };
  const to = { x: 120, y: 80, distance: 200 };
  const zoom = zoomWith(NO_ZOOM, from, to);
  // The new position of the point that was touched.
  expect([100 * zoom.scale + zoom.x, 50 * zoom.scale + zoom.y]).toEqual([to.x, to.y]);
  expect(zoomAt(NO_ZOOM, from, from, 100).scale).toBe(4);
});

test.each([
  ['up to its edge', { scale: 2, x: 900, y: 900 }, { scale: 2, x: 200, y: 0 }],
  ['not at all without zoom', { scale: 1.02, x: 9, y: 9 }, NO_ZOOM],
])('a picture can be moved %s', (_, zoom, expected) => {
  expect(keepInView(zoom, fitPictureInto(screen, { width: 800, height: 800 }), screen)).toEqual(
    expected,
  );
});
