import type { Page } from '@playwright/test';

type Finger = [x: number, y: number];

/**
 * Returns a function that sends touch events, because Playwright itself can only tap. "touchStart"
 * and "touchMove" expect the positions of all fingers, "touchEnd" those of the fingers that stay.
 */
export const createTouch = async (page: Page) => {
  const session = await page.context().newCDPSession(page);
  return (type: 'touchStart' | 'touchMove' | 'touchEnd', ...fingers: Finger[]) =>
    session.send('Input.dispatchTouchEvent', {
      type,
      touchPoints: fingers.map(([x, y], id) => ({ id, x, y })),
    });
};
