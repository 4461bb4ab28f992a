import { SLIDE_MS } from './sheet-state';

/** Starts fast and ends slowly, like the sheets of phones. */
const CURVE = 'cubic-bezier(0.32, 0.72, 0, 1)';

/**
 * Slides a panel in from the bottom of the screen, and fades the backdrop behind it. CSS
 * transitions keep the movement smooth while scripts are running.
 */
export const createSlide = (panel: HTMLElement, shade: HTMLElement) => {
  const time = matchMedia('(prefers-reduced-motion: reduce)').matches ? 0 : SLIDE_MS;
  let height = panel.offsetHeight;
  let isOpen = false;

  const put = (drop: number, duration: number, darkness = 1 - drop / (height || 1)) => {
    for (const { style } of [panel, shade]) style.transitionDuration = `${duration}ms`;
    panel.style.transform = `translateY(${drop}px)`;
    shade.style.opacity = `${darkness}`;
  };

  const settleFrom = (drop: number, darkness?: number) => {
    put(drop, 0, darkness);
    // Forces a layout, so that the browser animates from the first position to the second.
    panel.getBoundingClientRect();
    put(0, time);
  };

  const readDrop = () =>
    panel.getBoundingClientRect().bottom - shade.getBoundingClientRect().bottom;

  for (const { style } of [panel, shade]) {
    style.transitionTimingFunction = CURVE;
    style.transitionProperty = 'transform, opacity';
  }
  put(height, 0);

  return {
    open: () => {
      isOpen = true;
      settleFrom(readDrop());
    },
    close: () => {
      isOpen = false;
      put(height, time);
    },
    drag: (drop: number) => put(drop, 0),
    settle: () => put(0, time),
    /** Call it when the content has changed the height: slides to the new height without a jump. */
    resize: () => {
      const former = height;
      height = panel.offsetHeight;
      if (!isOpen || height === former) return;
      const seen = former * (1 - readDrop() / height);
      settleFrom(height - seen, 1);
    },
  };
};
