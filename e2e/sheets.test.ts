/*
 * Checks the sheet that stops a guest at a tab for members: signing in there leads on to that tab,
 * and closing it gives the page and the focus back. Both tests start as a guest on the same
 * profile, and open the sheet through one helper, which returns once the sheet is fully in view.
 */
import type { Page } from '@playwright/test';
import { expect, expectTab, signIn, test } from './sandbox.ts';

const SHEET = { name: 'Sign up' };

/** Opens the sheet that asks a guest to sign up, by pressing a tab that needs an account. */
const openSheet = async (page: Page) => {
  await page.getByTestId('PROFILE').click();
  await expect(page.getByTestId('bottomSheet')).toBeInViewport({ ratio: 1 });
  // Waits until the sheet also reacts to the mouse.
  await page.getByTestId('bottomSheet').click({ trial: true });
};

test.use({ contextOptions: { reducedMotion: 'reduce' } });
test.beforeEach(({ page }) => page.goto('/u/ada'));

test('a guest who signs in on the sheet continues on the tab that needs an account', async ({
  page,
}) => {
  await openSheet(page);
  await page.getByRole('link', { name: 'Log in' }).click();
  await signIn(page, 'demo@example.com');
  await expectTab(page, 'PROFILE');
});

test('an open sheet makes the page behind it inert, and closes in all usual ways', async ({
  page,
}) => {
  const sheet = page.getByRole('dialog', SHEET);
  const profile = page.getByTestId('PROFILE');
  const closings = {
    escape: () => page.keyboard.press('Escape'),
    back: () => page.goBack(),
    page: () => page.mouse.click(180, 100),
    drag: async () => {
      const { y = 0 } = (await page.getByTestId('bottomSheet').boundingBox()) ?? {};
      // With the sheet's top at 400, the press is at 390 and the release at 600, so the drag
      // begins on the strip just above the measured box.
      await page.mouse.move(180, y - 10);
      await page.mouse.down();
      await page.mouse.move(180, y + 200, { steps: 5 });
      await page.mouse.up();
    },
  };
  for (const [way, close] of Object.entries(closings)) {
    await openSheet(page);
    await expect(sheet, way).toBeFocused();
    // `and` needs both locators to match the same element: 1 means that the tab lies inside
    // something inert, 0 that it no longer does.
    await expect(profile.and(page.locator('[inert] *')), way).toHaveCount(1);
    await close();
    await expect(sheet, way).toHaveCount(0);
    await expect(profile, way).toBeFocused();
    await expect(profile.and(page.locator('[inert] *')), way).toHaveCount(0);
  }
});
