import type { Page } from '@playwright/test';
import { expect, see, signIn, test } from './sandbox.ts';

test.use({ hasTouch: true });

const SEARCH = 'POST_CREATION_SECURITY_SEARCH';

const openComposer = async (page: Page) => {
  await page.goto('/login');
  await signIn(page, 'demo@example.com');
  await see(page, 'FEED').first().click();
  await see(page, 'CREATE_NEW_POST').click();
};

test('chooses instruments with a press while the search field has the focus', async ({ page }) => {
  await openComposer(page);
  await see(page, 'POST_CREATION_INVESTMENT').last().click();
  const field = see(page, `${SEARCH}_INPUT`);
  await field.fill('apple');
  await see(page, 'SEARCH_SUGGESTED_INSTRUMENTS').first().click();
  await expect(field).toHaveValue('');
  await page.getByRole('checkbox', { name: 'NVIDIA' }).click();
  await see(page, `${SEARCH}_ACCEPT_CTA`).click();
  await expect(see(page, 'POST_CREATION_GENERAL_SCREEN')).toContainText(
    /Investment Decision.*Apple.*NVIDIA/,
  );
});

test('found instruments stay when a touch beside them hides the keyboard', async ({ page }) => {
  await openComposer(page);
  await see(page, 'POST_CREATION_INVESTMENT').last().click();
  const field = see(page, `${SEARCH}_INPUT`);
  await field.fill('apple');
  const found = see(page, 'SEARCH_SUGGESTED_INSTRUMENTS');
  await expect(found).toHaveText([/Apple/]);
  await page.touchscreen.tap(180, 600);
  await expect(field).not.toBeFocused();
  await found.tap();
  await expect(page.getByRole('checkbox', { checked: true })).toHaveText([/Apple/]);
});

test('adds a transaction of another portfolio and a GIF to a post', async ({ page }) => {
  await openComposer(page);
  await see(page, 'POST_CREATION_TRANSACTION').last().click();
  await see(page, 'POST_CREATION_TRANSACTIONS_DASHBOARD_SELECTION').click();
  await page.getByRole('dialog', { name: 'Portfolios' }).getByText('Dividends').click();
  await page.locator('[data-testid^="POST_CREATION_TRANSACTIONS_ITEM_"]').first().click();
  await expect(see(page, 'POST_TRANSACTION_VIEW')).toBeVisible();

  await see(page, 'POST_CREATION_MORE_OPTIONS').click();
  await see(page, 'POST_CREATION_GIF').last().click();
  await expect(page.getByText('Powered by GIPHY')).toBeInViewport();
  await see(page, 'POST_CREATION_GIF_SEARCH_INPUT').fill('rocket');
  await page.locator('[data-testid^="POST_CREATION_GIF_SEARCH_ITEM_rocket"]').first().click();
  const picture = see(page, 'POST_CREATION_GENERAL_SCREEN').locator('img[src*=".gif"]');
  await expect(picture).toHaveJSProperty('naturalWidth', 320);
});

test('a draft keeps its text and instruments while another screen and another post are open', async ({
  page,
}) => {
  const instrument = see(page, 'SECURITY_TITLE');
  const text = page.frameLocator('iframe:visible').getByRole('textbox');
  await openComposer(page);
  await see(page, 'POST_CREATION_INVESTMENT').last().click();
  await page.getByRole('checkbox', { name: 'NVIDIA' }).click();
  await see(page, `${SEARCH}_INPUT`).click();
  const movers = page.getByRole('heading', { name: 'Top movers' }).locator('..');
  await movers.getByRole('button').first().click();
  await expect(instrument).toBeVisible();
  await page.goBack();
  await see(page, 'SEARCH_CANCEL_BUTTON').click();
  await see(page, `${SEARCH}_ACCEPT_CTA`).click();

  await text.pressSequentially('Buy it?');
  await see(page, 'POST_CREATION_GENERAL_SCREEN').getByRole('link', { name: 'NVIDIA' }).click();
  await expect(instrument).toHaveText('NVIDIA');
  await see(page, 'CREATE_POST_BUTTON').click();
  await expect(text).toHaveText('$NVDA');
  await page.keyboard.press('Escape');
  await see(page, 'POST_CREATION_POST_BUTTON').click();
  await expect(instrument).toHaveText('NVIDIA');
  await page.goBack();
  await expect(text).toHaveText('Buy it?');
});
