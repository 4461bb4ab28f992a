/*
 * Compares colours on the first start's screen while the system's scheme changes, then with a
 * theme written into the storage by hand.
 */
import type { Page } from '@playwright/test';
import { expect, test } from './sandbox.ts';

test.use({ isFirstStart: true });

/** The main button is black in the light theme and white in the dark one. */
const expectButton = (page: Page, color: 'black' | 'white') =>
  expect(page.getByTestId('EXPLANATORY_BUTTON')).toHaveCSS(
    'background-color',
    color === 'black' ? 'rgb(0, 0, 0)' : 'rgb(255, 255, 255)',
  );

test('the theme follows the system until the user chooses one', async ({ page }) => {
  await page.emulateMedia({ colorScheme: 'dark' });
  await page.goto('/');
  await expectButton(page, 'white');
  await page.emulateMedia({ colorScheme: 'light' });
  await expectButton(page, 'black');

  await page.evaluate(() => {
    // The stored state is JSON whose `settings` are a JSON string themselves, so both levels are
    // parsed and written back.
    const stored = JSON.parse(localStorage['persist:root']);
    stored.settings = JSON.stringify({ ...JSON.parse(stored.settings), theme: 'dark' });
    localStorage['persist:root'] = JSON.stringify(stored);
  });
  await page.reload();
  // The system is still light here, so white shows that the stored choice takes precedence.
  await expectButton(page, 'white');
  await expect(page.locator('#root')).toHaveCSS('background-color', 'rgb(0, 0, 0)');
});
