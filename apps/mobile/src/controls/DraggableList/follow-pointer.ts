type Point = { clientY: number };

type Handlers = {
  /** Returns whether a row is being dragged. */
  onMove: (y: number) => boolean;
  onRelease: (isCancelled: boolean) => void;
};

/**
 * Reports the position of a finger or the mouse, and keeps the browser from scrolling while a row
 * is dragged.
 */
export const followPointer = (frame: HTMLElement, { onMove, onRelease }: Handlers) => {
  const listeners = new AbortController();
  const { signal } = listeners;

  const move = ({ clientY }: Point, event: Event) => {
    const isDragging = onMove(clientY - frame.getBoundingClientRect().top);
    if (isDragging && event.cancelable) event.preventDefault();
  };

  const followFinger = (event: TouchEvent) => {
    const [finger, another] = event.touches;
    if (!finger || another || !event.target) return;
    onMove(finger.clientY - frame.getBoundingClientRect().top);
    // A row that is scrolled far out of view is unmounted. The browser then sends the touch events
    // only to the row's own element, so the listeners are added there.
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
  // In Safari, only listeners that were added before the touch can prevent scrolling.
  frame.addEventListener('touchmove', () => {}, { signal, passive: false });

  frame.addEventListener('mousedown', (event) => move(event, event), { signal, capture: true });
  const followMouse = (event: MouseEvent) => {
    // The button was released outside of the window.
    if (event.buttons === 0) onRelease(false);
    // Always stored, because `pointerdown` takes a row before `mousedown` reports the position.
    move(event, event);
  };
  window.addEventListener('mousemove', followMouse, { signal });
  window.addEventListener('mouseup', () => onRelease(false), { signal });
  return () => listeners.abort();
};
