import type { Page, Route } from '@playwright/test';
import { expect, expectTab, see, signIn, test } from './sandbox.ts';

const SCRIPT = /\w{16}\.js/g;

/** Simulates a new release: all scripts have new names, and the old ones are missing. */
const publishRelease = (page: Page) =>
  page.route(/\/$|\.js$/, async (route: Route) => {
    const url = route.request().url();
    if (route.request().method() !== 'GET') return route.fallback();
    if (url.endsWith('.js') && !url.endsWith('.new.js')) return route.fulfill({ status: 404 });
    const response = await route.fetch({ url: url.replace('.new.js', '.js') });
    const text = await response.text();
    await route.fulfill({
      response,
      body: text.replace(SCRIPT, (name) => name.replace('.js', '.new.js')),
    });
  });

test.beforeEach(async ({ page }) => {
  // In data saving mode, the application doesn't load screens before they are opened.
  await page.addInitScript(() =>
    Object.defineProperty(navigator, 'connection', { value: { saveData: true } }),
  );
  await page.goto('/');
  await signIn(page, 'demo@example.com');
  await expectTab(page, 'PORTFOLIO');
});

test('a page that was opened before a new release can open other screens, and keeps typed text', async ({
  page,
}) => {
  await page.getByTestId('SEARCH').click();
  await see(page, 'SEARCH_MAIN_INPUT').click();
  const field = page.getByRole('textbox').filter({ visible: true });
  await field.fill('lea');
  const person = page.getByText('Lea Fischer').filter({ visible: true });
  await expect(person).toBeVisible();
  await publishRelease(page);

  await person.click();
  await expect(page.getByText('There is a new version of korvane.')).toBeVisible();
  await page.goBack();
  await expect(field).toHaveValue('lea');

  await field.fill('');
  await page.getByTestId('MARKETS').click();
  await expect(see(page, 'WATCHLIST_SCREEN_POSITION').first()).toBeVisible();
  await expectTab(page, 'MARKETS');
});

test('while offline, a screen that isn’t loaded shows an error, and opens when online again', async ({
  page,
  context,
}) => {
  await context.setOffline(true);
  await page.getByTestId('MARKETS').click();
  const notice = page.getByText('No internet connection').filter({ visible: true });
  await expect(notice.first()).toBeVisible();
  await expect(page.getByRole('button', { name: 'Try again' })).toBeVisible();
  await context.setOffline(false);
  await expect(see(page, 'WATCHLIST_SCREEN_POSITION').first()).toBeVisible();
});
