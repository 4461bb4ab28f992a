import type { Page } from '@playwright/test';
import { expect, see, signIn, test } from './sandbox.ts';
import { createTouch } from './touch.ts';

/** So long that it is no tap any more, and the bar stands. */
const HOLD = 1000;
const ROCKET = 276;

const openFeed = async (page: Page) => {
  await page.goto('/login');
  await signIn(page, 'demo@example.com');
  await see(page, 'FEED').first().click();
  const button = see(page, 'POST_REACTION_CTA').first();
  await expect(button).toBeVisible();
  // Whatever it was, it is taken back.
  if (!(await button.innerText()).startsWith('Like')) await button.click();
  await expect(button).toHaveText('Like');
  const { x, y, height } = (await button.boundingBox()) ?? { x: 0, y: 0, height: 0 };
  return { button, x: x + 20, y: y + height / 2 };
};

test('a tap likes; the mouse, and then the keyboard, choose from the bar', async ({ page }) => {
  const { button, x, y } = await openFeed(page);
  await button.click();
  await expect(button).toHaveText('👍Like');

  await page.mouse.move(x, y);
  await page.mouse.down();
  await page.waitForTimeout(HOLD);
  await page.mouse.move(ROCKET, y - 40, { steps: 10 });
  await page.mouse.up();
  await expect(button).toHaveText('🚀Rocket');
  await expect(see(page, 'reactionsPortal')).toHaveCount(0);

  await button.getByRole('button', { name: 'Rocket' }).first().press('Enter');
  await expect(page.getByRole('radio', { name: 'Rocket' })).toBeFocused();
  await page.keyboard.press('ArrowRight');
  await page.keyboard.press('Enter');
  await expect(button).toHaveText('❤️Love');
});

test('the first reaction to a post leaves the button where it is', async ({ page, request }) => {
  await request.post('/sandbox/posts', { data: { count: 1 } });
  const { button } = await openFeed(page);
  const place = await button.boundingBox();
  for (const text of ['👍Like', 'Like']) {
    await button.click();
    await expect(button).toHaveText(text);
    expect((await button.boundingBox())?.y).toBe(place?.y);
  }
});

test.describe('with a finger', () => {
  test.use({ hasTouch: true });

  test('one slides over the bar, and the feed stays where it is', async ({ page }) => {
    const { button, x, y } = await openFeed(page);
    const touch = await createTouch(page);
    await touch('touchStart', [x, y]);
    await page.waitForTimeout(HOLD);
    for (let step = 1; step <= 10; step++) await touch('touchMove', [x + 3 * step, y - 6 * step]);
    await touch('touchMove', [ROCKET, y - 60]);
    await touch('touchEnd');
    await expect(button).toHaveText('🚀Rocket');
    expect((await button.boundingBox())?.y).toBeCloseTo(y - 10, -1);
  });
});
