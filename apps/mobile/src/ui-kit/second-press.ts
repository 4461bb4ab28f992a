import { ZINDEX_PRESS_COVER } from './z-index';

/** Two presses of one finger are hardly further apart, in time and in place. */
const TIME = 500;
const REACH = 24;
/** A browser tells of a click a moment after the finger has left. */
const CLICK_DELAY = 100;
const CLICK_EVENTS = ['mousedown', 'mouseup', 'click'];

interface Press {
  x: number;
  y: number;
  control: string | undefined;
  /** When it has led to its click. */
  end: number;
}

let last: Press | undefined;

const identify = (element: EventTarget | null | undefined) =>
  (element as Element | null)?.closest<HTMLElement>('[data-testid]')?.dataset.testid;

const begin = ({ clientX: x, clientY: y, target }: PointerEvent) => {
  last = { x, y, control: identify(target), end: Number.POSITIVE_INFINITY };
};
const end = () => {
  if (last) last.end = Date.now() + CLICK_DELAY;
};
addEventListener('pointerdown', begin, true);
addEventListener('pointerup', end, true);
addEventListener('pointercancel', end, true);

/**
 * A second press in haste means what was there, not what a change of screens has brought under the
 * finger. So that place takes no press for a moment, unless the same control is there again, such as
 * the way back.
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
  // A text field that has the focus keeps it.
  cover.addEventListener('mousedown', (event) => event.preventDefault());
  // What scrolls the new screen isn't a second press.
  cover.addEventListener('wheel', () => cover.remove(), { passive: true });
  cover.addEventListener('touchstart', () => letScroll(cover), { passive: true });
  document.body.append(cover);

  // The browser lays the new screen out for this frame in any case.
  requestAnimationFrame(() => {
    const below = document.elementsFromPoint(x, y).find((element) => element !== cover);
    if (control && control === identify(below)) cover.remove();
  });
  setTimeout(() => runAfterPress(() => cover.remove()), TIME);
};

/** A browser scrolls what lies under a finger once it moves, and sends a click there if it doesn't. */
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
  if (last && last.end > Date.now()) setTimeout(() => runAfterPress(act), CLICK_DELAY);
  else act();
};
