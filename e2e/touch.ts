import type { Page } from '@playwright/test';

type Finger = [x: number, y: number];

/**
 * Gives a function that moves fingers on a page, where the runner itself can only tap. Each time it is
 * told of all that are down, or of those that go.
 */
export const createTouch = async (page: Page) => {
  const session = await page.context().newCDPSession(page);
  return (type: 'touchStart' | 'touchMove' | 'touchEnd', ...fingers: Finger[]) =>
    session.send('Input.dispatchTouchEvent', {
      type,
      touchPoints: fingers.map(([x, y], id) => ({ id, x, y })),
    });
};
