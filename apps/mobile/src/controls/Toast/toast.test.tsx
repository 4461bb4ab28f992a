/*
 * Tests toasts from the `Toast` facade to the rendered screen, and then the numbers of their
 * placement on their own. The facade is connected once for all tests, while each test that renders
 * calls `openScreen` first, because a toast sent before `ToastContainer` is mounted has no
 * listener. Fake timers drive these tests, so the waits add up to exact times.
 */
import { initI18n, resources } from '@korvane/translations';
import { Toast, type ToastConfig } from '@korvane/utils';
import { act, fireEvent, render, screen } from '@testing-library/react';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { initToast } from './init-toast';
import { DEFAULT_TOAST_CONFIG, getAnimationPosition, getInitialPosition } from './placement';
import { ToastContainer } from './ToastContainer';

// Jest doesn't support dynamic imports.
jest.mock('./load-sliding-toast', () => ({
  // Async, because `ToastContainer` calls `then` on the result.
  loadSlidingToast: async () => jest.requireActual('./SlidingToast'),
}));

const HEIGHT = 80;
const INSETS = { top: 40, bottom: 30, left: 0, right: 0 };

/** jsdom has no layout, and a toast waits until its size is known. */
class Observer {
  private readonly tell: (entries: { target: Element }[]) => void;
  constructor(tell: (entries: { target: Element }[]) => void) {
    this.tell = tell;
  }
  /**
   * Reports the element at once and doesn't report later changes.
   */
  observe(target: Element) {
    this.tell([{ target }]);
  }
  unobserve() {}
}

beforeAll(() => {
  Object.assign(window, { ResizeObserver: Observer });
  // jsdom gives 0 for these sizes, and `SlidingToast` ignores a layout without height, so no toast
  // would ever slide in. Here each element measures 80 by 80.
  for (const side of ['offsetHeight', 'offsetWidth']) {
    Object.defineProperty(HTMLElement.prototype, side, { value: HEIGHT });
  }
  initI18n({ lng: 'en', resources });
  initToast();
});

afterEach(() => jest.useRealTimers());

/**
 * The async variant also lets promises settle between timers, which the loading of the toast code
 * needs.
 */
const wait = (milliseconds: number) => act(() => jest.advanceTimersByTimeAsync(milliseconds));

const openScreen = async () => {
  // Must come before `render`, so that timers started while mounting are fake too.
  jest.useFakeTimers();
  render(
    <SafeAreaInsetsContext value={INSETS}>
      <ToastContainer />
    </SafeAreaInsetsContext>,
  );
  // Gives the container time to load the toast code before the first toast.
  await wait(1000);
};

test('a second toast replaces the first one and stays for its full time', async () => {
  await openScreen();
  const closeFirst = jest.fn();
  const closeSecond = jest.fn();
  act(() => Toast.success({ text: 'first', onClose: closeFirst }));
  await wait(3000);
  act(() => Toast.error({ text: 'second', onClose: closeSecond }));
  expect(screen.queryByText('first')).toBeNull();
  // This ends 7900 ms after the first toast, whose 5000 ms would have run out during the wait. The
  // second toast is 4900 ms old and must still be there.
  await wait(4900);
  expect(screen.getByTestId('MODALS_TOAST_ERROR').textContent).toContain('second');
  expect(closeSecond).not.toHaveBeenCalled();
  await wait(600);
  expect(screen.queryByText('second')).toBeNull();
  // A replaced toast doesn't get its `onClose` call; only the one that ran to its end does.
  expect([closeFirst, closeSecond].map(({ mock }) => mock.calls.length)).toEqual([0, 1]);
});

test('a toast that is shown while another one slides out stays', async () => {
  await openScreen();
  const onClose = jest.fn();
  act(() => Toast.success({ text: 'leaving', onClose }));
  // Past the default duration of 5000 ms, but within the 300 ms of the slide, so the toast is
  // still on its way out when the next one arrives.
  await wait(5150);
  act(() => Toast.byType('report', { text: 'coming' }));
  await wait(4900);
  expect(screen.getByText('coming')).toBeTruthy();
  expect(onClose).not.toHaveBeenCalled();
});

// `left` is both the number of toasts that remain and the number of calls of `onPress`: a toast
// with an action stays and runs it once.
test.each([
  ['closes it', undefined, 0],
  ['only runs its action, if it has one', jest.fn(), 1],
])('a tap on a toast %s', async (_, onPress, left) => {
  await openScreen();
  act(() => Toast.success({ text: 'saved', onPress }));
  await wait(1000);
  const text = screen.getByText('saved');
  fireEvent.mouseDown(text);
  fireEvent.mouseUp(text);
  fireEvent.click(text);
  await wait(1000);
  expect(screen.queryAllByText('saved')).toHaveLength(left);
  expect(onPress?.mock.calls ?? []).toHaveLength(left);
});

test('`hideError` hides a toast about an error, and no other one', async () => {
  await openScreen();
  for (const [type, isLeft] of [
    ['error', false],
    ['success', true],
  ] as const) {
    // Both waits together take 2000 ms, well below the default duration, so a toast that is gone
    // was hidden by `hideError` and not by its own timer.
    act(() => Toast[type]({ text: type }));
    await wait(1000);
    act(() => Toast.hideError());
    await wait(1000);
    expect(screen.queryByText(type) !== null).toBe(isLeft);
  }
});

const place = (config: Partial<ToastConfig>) => ({
  config: { ...DEFAULT_TOAST_CONFIG, ...config },
  layout: { width: 360, height: HEIGHT },
  insets: INSETS,
  offset: 8,
});

// The columns are the config, the starting position, and the translation when shown and when gone.
// By default, the toast starts at -(80 + 40) = -120 and moves by 80 + 40 + 40 = 160, so it rests
// at 40, the safe area's edge. From the left, it starts at -360 and moves by 360 + 8 = 368, which
// leaves the margin of 8; twice that takes it out on the right.
test.each([
  // The toast starts above the screen and rests below the safe area's edge.
  [{}, { top: -120, left: 8 }, 160, 0],
  [{ offsetTop: 10 }, { top: -120, left: 8 }, 170, 0],
  [{ from: 'bottom' }, { bottom: -110, left: 8 }, -165, 0],
  // The toast leaves on the other side.
  [{ from: 'left' }, { top: 40, left: -360 }, 368, 736],
  [{ from: 'right', position: 'bottom' }, { bottom: 55, left: 360 }, -352, -704],
] as const)('a toast with %j slides', (config, start, shown, gone) => {
  expect(getInitialPosition(place(config))).toEqual(start);
  expect(getAnimationPosition(place(config))).toBe(shown);
  expect(getAnimationPosition(place(config), true)).toBe(gone);
});
