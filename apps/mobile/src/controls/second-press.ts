import { ZINDEX_PRESS_COVER } from './z-index';

/** The longest time and distance between the two presses of a double press. */
const DOUBLE_PRESS_MS = 500;
const REACH = 24;
/** Browsers send the click event a moment after the finger was lifted. */
const CLICK_DELAY_MS = 100;
const CLICK_EVENTS = ['mousedown', 'mouseup', 'click'];

interface Press {
  x: number;
  y: number;
  control: string | undefined;
  /** The time by which its click event has been sent. */
  end: number;
}

let last: Press | undefined;

const identify = (element: EventTarget | null | undefined) =>
  (element as Element | null)?.closest<HTMLElement>('[data-testid]')?.dataset.testid;

const begin = ({ clientX: x, clientY: y, target }: PointerEvent) => {
  last = { x, y, control: identify(target), end: Number.POSITIVE_INFINITY };
};
const end = () => {
  if (last) last.end = Date.now() + CLICK_DELAY_MS;
};
addEventListener('pointerdown', begin, true);
addEventListener('pointerup', end, true);
addEventListener('pointercancel', end, true);

/**
 * Call it when a new screen or layer appears. The second press of a double press is meant for the
 * old screen, not for what has appeared under the finger. So the place of the last press is covered
 * for a moment, unless the same control is there again, such as the back button.
 */
export const coverLastPress = () => {
  if (!last) return;
  const { control, x, y } = last;
  const cover = document.createElement('div');
  Object.assign(cover.style, {
    position: 'fixed',
    left: `${x - REACH}px`,
    top: `${y - REACH}px`,
    width: `${2 * REACH}px`,
    height: `${2 * REACH}px`,
    zIndex: ZINDEX_PRESS_COVER,
  });
  // Keeps the focus in a text field.
  cover.addEventListener('mousedown', (event) => event.preventDefault());
  // Scrolling the new screen is no second press.
  cover.addEventListener('wheel', () => cover.remove(), { passive: true });
  cover.addEventListener('touchstart', () => letScroll(cover), { passive: true });
  document.body.append(cover);

  // In the next frame, for which the browser lays out the new screen anyway.
  requestAnimationFrame(() => {
    const below = document.elementsFromPoint(x, y).find((element) => element !== cover);
    if (control && control === identify(below)) cover.remove();
  });
  setTimeout(() => runAfterPress(() => cover.remove()), DOUBLE_PRESS_MS);
};

/**
 * Removes the cover, because the browser scrolls only the element under the finger. If the finger
 * doesn't move, the browser sends a click instead, which is ignored.
 */
const letScroll = (cover: HTMLElement) => {
  cover.remove();
  const ignore = (event: Event) => {
    event.preventDefault();
    event.stopImmediatePropagation();
  };
  const end = new AbortController();
  const options = { capture: true, signal: end.signal };
  for (const type of CLICK_EVENTS) addEventListener(type, ignore, options);
  addEventListener('pointerdown', () => end.abort(), options);
  runAfterPress(() => end.abort());
};

const runAfterPress = (act: () => void) => {
  if (last && last.end > Date.now()) setTimeout(() => runAfterPress(act), CLICK_DELAY_MS);
  else act();
};
