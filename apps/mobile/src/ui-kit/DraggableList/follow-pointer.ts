type Point = { clientY: number };

type Handlers = {
  /** Answers whether a row is being carried. */
  onMove: (y: number) => boolean;
  onRelease: (isCancelled: boolean) => void;
};

/** Tells where a finger or a mouse is, and keeps the browser from scrolling while it carries a row. */
export const followPointer = (frame: HTMLElement, { onMove, onRelease }: Handlers) => {
  const listeners = new AbortController();
  const { signal } = listeners;

  const move = ({ clientY }: Point, event: Event) => {
    const isCarrying = onMove(clientY - frame.getBoundingClientRect().top);
    if (isCarrying && event.cancelable) event.preventDefault();
  };

  const followFinger = (event: TouchEvent) => {
    const [finger, another] = event.touches;
    if (!finger || another || !event.target) return;
    onMove(finger.clientY - frame.getBoundingClientRect().top);
    // A row that is scrolled far out of sight goes, and then it alone still hears of its finger.
    const touch = new AbortController();
    const options = { passive: false, signal: touch.signal };
    const end = ({ type }: Event) => {
      touch.abort();
      onRelease(type === 'touchcancel');
    };
    const { target } = event;
    target.addEventListener(
      'touchmove',
      (moved) => {
        const [moving] = (moved as TouchEvent).touches;
        if (moving) move(moving, moved);
      },
      options,
    );
    target.addEventListener('touchend', end, options);
    target.addEventListener('touchcancel', end, options);
  };
  frame.addEventListener('touchstart', followFinger, { signal, passive: false });
  // Safari lets nobody stop its scrolling who wasn't there before the touch.
  frame.addEventListener('touchmove', () => {}, { signal, passive: false });

  frame.addEventListener('mousedown', (event) => move(event, event), { signal, capture: true });
  const followMouse = (event: MouseEvent) => {
    // The mouse was let go where nobody heard of it.
    if (event.buttons === 0) onRelease(false);
    // A row is taken before "mousedown" tells where.
    move(event, event);
  };
  window.addEventListener('mousemove', followMouse, { signal });
  window.addEventListener('mouseup', () => onRelease(false), { signal });
  return () => listeners.abort();
};
