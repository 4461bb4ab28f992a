/** Quick at first, then a long soft landing, as a sheet moves on a phone. */
const CURVE = 'cubic-bezier(0.32, 0.72, 0, 1)';
export const SLIDE_TIME = 400;

/**
 * Moves a panel that stands at the bottom of the screen, and the shade behind it. The browser does
 * the moving, so that it stays smooth whatever the application is busy with.
 */
export const createSlide = (panel: HTMLElement, shade: HTMLElement) => {
  const time = matchMedia('(prefers-reduced-motion: reduce)').matches ? 0 : SLIDE_TIME;
  let height = panel.offsetHeight;
  let isOpen = false;

  const put = (drop: number, duration: number, darkness = 1 - drop / (height || 1)) => {
    for (const { style } of [panel, shade]) style.transitionDuration = `${duration}ms`;
    panel.style.transform = `translateY(${drop}px)`;
    shade.style.opacity = `${darkness}`;
  };

  const settleFrom = (drop: number, darkness?: number) => {
    put(drop, 0, darkness);
    // Without this the browser would see the last of both places only.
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
    /** New content has changed the height: what is seen of the sheet changes without a jump. */
    resize: () => {
      const former = height;
      height = panel.offsetHeight;
      if (!isOpen || height === former) return;
      const seen = former * (1 - readDrop() / height);
      settleFrom(height - seen, 1);
    },
  };
};
