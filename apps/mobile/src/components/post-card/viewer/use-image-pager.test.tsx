import { act, renderHook } from '@testing-library/react';
import { useImagePager } from './use-image-pager';
import type { Point } from './zoom';

const screen = { width: 400, height: 800 };

const open = () => {
  const onSwipeDown = jest.fn();
  const { result } = renderHook(() =>
    useImagePager({
      count: 3,
      firstIndex: 1,
      screen,
      getPictureSize: () => ({ width: 400, height: 400 }),
      swipeDownThreshold: 130,
      onSwipeDown,
    }),
  );
  const touch = (...fingers: Point[]) => act(() => result.current.onTouch(fingers));
  return {
    onSwipeDown,
    result,
    touch,
    drag: (to: Point) => {
      touch({ x: 0, y: 0 });
      touch({ x: to.x / 2, y: to.y / 2 });
      touch(to);
      touch();
    },
    getScale: () => result.current.zoom.scale.get(),
  };
};

test.each([
  ['far to the left', { x: -250, y: 20 }, 2, 0],
  ['far to the right', { x: 250, y: 20 }, 0, 0],
  ['a little aside', { x: -30, y: 0 }, 1, 0],
  ['a little down', { x: 0, y: 100 }, 1, 0],
  ['far down', { x: 0, y: 150 }, 1, 1],
  ['far up', { x: 0, y: -300 }, 1, 0],
])(
  'after a drag %s (%j), picture %d is shown, and the viewer was closed %d times',
  (_, to, index, closed) => {
    const { drag, onSwipeDown, result } = open();
    drag(to);
    expect([result.current.index, onSwipeDown.mock.calls.length]).toEqual([index, closed]);
  },
);

test('the last picture can’t be swiped away', () => {
  const { drag, result } = open();
  for (let turn = 0; turn < 3; turn++) drag({ x: -300, y: 0 });
  expect(result.current.index).toBe(2);
});

test('while a picture is enlarged, a drag moves it, and doesn’t change or close it', () => {
  const { drag, onSwipeDown, result, touch } = open();
  touch({ x: -50, y: 0 });
  touch({ x: -50, y: 0 }, { x: 50, y: 0 });
  touch({ x: -100, y: 0 }, { x: 100, y: 0 });
  expect(result.current.zoom.scale.get()).toBe(2);
  // One finger leaves the screen first.
  touch({ x: 100, y: 0 });
  touch();

  drag({ x: -300, y: 0 });
  drag({ x: 0, y: 300 });
  expect([result.current.index, onSwipeDown.mock.calls.length]).toEqual([1, 0]);

  act(() => result.current.onZoom(0.1));
  drag({ x: -300, y: 0 });
  expect(result.current.index).toBe(2);
});
