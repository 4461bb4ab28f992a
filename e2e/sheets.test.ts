import type { Page } from '@playwright/test';
import { expect, expectTab, signIn, test } from './sandbox.ts';

const SHEET = { name: 'Sign up' };

/** A guest comes by a link. The own profile is what needs an account. */
const openSheet = async (page: Page) => {
  await page.getByTestId('PROFILE').click();
  await expect(page.getByTestId('bottomSheet')).toBeInViewport({ ratio: 1 });
  // A moment later it answers to a mouse, too.
  await page.getByTestId('bottomSheet').click({ trial: true });
};

test.use({ contextOptions: { reducedMotion: 'reduce' } });
test.beforeEach(({ page }) => page.goto('/u/ada'));

test('a guest who touches what needs an account signs in and goes on there', async ({ page }) => {
  await openSheet(page);
  await page.getByRole('link', { name: 'Log in' }).click();
  await signIn(page, 'demo@example.com');
  await expectTab(page, 'PROFILE');
});

test('while a sheet is open nothing else answers, and it closes as people expect', async ({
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
      await page.mouse.move(180, y - 10);
      await page.mouse.down();
      await page.mouse.move(180, y + 200, { steps: 5 });
      await page.mouse.up();
    },
  };
  for (const [way, close] of Object.entries(closings)) {
    await openSheet(page);
    await expect(sheet, way).toBeFocused();
    await expect(profile.and(page.locator('[inert] *')), way).toHaveCount(1);
    await close();
    await expect(sheet, way).toHaveCount(0);
    await expect(profile, way).toBeFocused();
    await expect(profile.and(page.locator('[inert] *')), way).toHaveCount(0);
  }
});
