type Point = { clientX: number; clientY: number };

type Drag = {
  onMove: (drop: number) => void;
  /**
   * The finger was lifted. `isThrown` is true if the movement was long or fast enough to close the
   * sheet.
   */
  onRelease: (isThrown: boolean) => void;
};

/** Pixels that a finger moves before its direction is decided. */
const SLOP = 5;
/** Pixels per millisecond. A faster movement closes the sheet even if it is short. */
const THROW_SPEED = 0.5;
/** If the finger rests this long before it is lifted, its speed counts as 0. */
const REST_MS = 100;

/**
 * Follows a finger that drags a panel down, or a mouse that drags it by its handle. Scrolled
 * content inside scrolls to its top first. Other directions are left to the browser.
 */
export const followDrag = (panel: HTMLElement, handle: HTMLElement, drag: Drag) => {
  let start: Point | undefined;
  let isDragging = false;
  let last = { y: 0, time: 0, speed: 0 };

  const begin = (point: Point, event: Event) => {
    start = isScrolled(event.target, panel) ? undefined : point;
    last = { y: point.clientY, time: event.timeStamp, speed: 0 };
  };

  const move = ({ clientX: x, clientY: y }: Point, event: Event) => {
    if (!start) return;
    const drop = y - start.clientY;
    const aside = Math.abs(x - start.clientX);
    if (!isDragging) {
      if (Math.hypot(drop, aside) < SLOP) return;
      isDragging = drop > aside;
      if (!isDragging) start = undefined;
    }
    if (!isDragging) return;
    // Keeps the browser from scrolling and selecting text.
    event.preventDefault();
    const { timeStamp: time } = event;
    last = { y, time, speed: (y - last.y) / (time - last.time || 1) };
    drag.onMove(Math.max(0, drop));
  };

  const end = ({ timeStamp }: Event) => {
    if (start && isDragging) {
      const speed = timeStamp - last.time < REST_MS ? last.speed : 0;
      const isFar = last.y - start.clientY > panel.offsetHeight / 2;
      drag.onRelease(speed > THROW_SPEED || (isFar && speed >= 0));
    }
    start = undefined;
    isDragging = false;
  };

  const listeners = new AbortController();
  const { signal } = listeners;
  const moveFinger = (event: TouchEvent) => event.touches[0] && move(event.touches[0], event);
  const beginFinger = (event: TouchEvent) => {
    const [finger, another] = event.touches;
    if (finger && !another) begin(finger, event);
  };
  panel.addEventListener('touchstart', beginFinger, { signal, passive: true });
  panel.addEventListener('touchmove', moveFinger, { signal, passive: false });
  panel.addEventListener('touchend', end, { signal });
  panel.addEventListener('touchcancel', end, { signal });
  handle.addEventListener('mousedown', (event) => begin(event, event), { signal });
  window.addEventListener('mousemove', (event) => move(event, event), { signal });
  window.addEventListener('mouseup', end, { signal });
  return () => listeners.abort();
};

const isScrolled = (target: EventTarget | null, panel: HTMLElement) => {
  for (let view = target as HTMLElement | null; view && view !== panel; view = view.parentElement)
    if (view.scrollTop > 0) return true;
  return false;
};
