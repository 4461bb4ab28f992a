import type { Page } from '@playwright/test';
import { expect, see, signIn, test } from './sandbox.ts';
import { createTouch } from './touch.ts';

/** Opened by a long press. */
const BAR = 'reactionsPortal';
/** The horizontal position of this reaction in the bar. */
const ROCKET = 276;

const openFeed = async (page: Page) => {
  await page.goto('/login');
  await signIn(page, 'demo@example.com');
  await see(page, 'FEED').first().click();
  const button = see(page, 'POST_REACTION_CTA').first();
  await expect(button).toBeVisible();
  // Removes an existing reaction.
  if (!(await button.innerText()).startsWith('Like')) await button.click();
  await expect(button).toHaveText('Like');
  const { x, y, height } = (await button.boundingBox()) ?? { x: 0, y: 0, height: 0 };
  return { button, x: x + 20, y: y + height / 2 };
};

test('a click adds a like; mouse and keyboard can choose another reaction', async ({ page }) => {
  const { button, x, y } = await openFeed(page);
  await button.click();
  await expect(button).toHaveText('👍Like');

  await page.mouse.move(x, y);
  await page.mouse.down();
  await expect(see(page, BAR)).toBeVisible();
  await page.mouse.move(ROCKET, y - 40, { steps: 10 });
  await page.mouse.up();
  await expect(button).toHaveText('🚀Rocket');
  await expect(see(page, BAR)).toHaveCount(0);

  await button.getByRole('button', { name: 'Rocket' }).first().press('Enter');
  await expect(page.getByRole('radio', { name: 'Rocket' })).toBeFocused();
  await page.keyboard.press('ArrowRight');
  await page.keyboard.press('Enter');
  await expect(button).toHaveText('❤️Love');
});

test('the first reaction to a post doesn’t move the button', async ({ page, request }) => {
  await request.post('/sandbox/posts', { data: { count: 1 } });
  const { button } = await openFeed(page);
  const place = await button.boundingBox();
  for (const text of ['👍Like', 'Like']) {
    await button.click();
    await expect(button).toHaveText(text);
    expect((await button.boundingBox())?.y).toBe(place?.y);
  }
});

test.describe('on a touch screen', () => {
  test.use({ hasTouch: true });

  test('sliding over the bar chooses a reaction, and doesn’t scroll the feed', async ({ page }) => {
    const { button, x, y } = await openFeed(page);
    const touch = await createTouch(page);
    await touch('touchStart', [x, y]);
    await expect(see(page, BAR)).toBeVisible();
    for (let step = 1; step <= 10; step++) await touch('touchMove', [x + 3 * step, y - 6 * step]);
    await touch('touchMove', [ROCKET, y - 60]);
    // Beside the bar, the choice stays.
    await touch('touchMove', [x, y - 200]);
    await touch('touchEnd');
    await expect(button).toHaveText('🚀Rocket');
    expect((await button.boundingBox())?.y).toBeCloseTo(y - 10, -1);
  });

  test('scrolling after a rest on the button chooses nothing, even across the bar', async ({
    page,
  }) => {
    const { button, x, y } = await openFeed(page);
    const touch = await createTouch(page);
    await touch('touchStart', [x, y]);
    await expect(see(page, BAR)).toBeVisible();
    // The finger is fast, even if this machine is slow.
    await page.clock.setFixedTime(Date.now());
    for (let way = 10; way <= 250; way += 10) await touch('touchMove', [x + way, y - way]);
    await touch('touchEnd');
    await expect(see(page, BAR)).toHaveCount(0);
    await expect(button).toHaveText('Like');
  });
});
