/*
 * Switches the gallery to German, with one translation answered by the test itself, and expects
 * the same three German texts right after the click and after a fresh load.
 */
import { expect, test } from './sandbox.ts';

const GERMAN = { invalid_portfolio_plural: 'Einige Buchungen sind ungültig.' };

test('a chosen language is used at once, and after a reload', async ({ page }) => {
  await page.route('**/translations/*/stable/de/validations', (route) =>
    route.fulfill({ json: GERMAN }),
  );
  const open = () => page.goto('/gallery?section=returns');
  const expectGerman = async () => {
    await expect(page.getByText('Absolut', { exact: true }).first()).toBeVisible();
    await expect(page.getByText(GERMAN.invalid_portfolio_plural).first()).toBeVisible();
    await expect(page.getByText(/312,40\s€/)).toBeVisible();
  };

  await open();
  await expect(page.getByText('We found invalid transactions.').first()).toBeVisible();
  await page.getByRole('button', { name: 'de', exact: true }).click();
  await expectGerman();

  // A full navigation drops everything in memory, so German can only come back from a choice that
  // was stored.
  await open();
  await expectGerman();
});
