import type { Page } from '@playwright/test';
import { expect, see, signIn, test } from './sandbox.ts';

/** Signs in and opens the ways in which a bank or broker can be connected. */
const chooseSource = async (page: Page, name: string) => {
  await page.goto('/login');
  await signIn(page, 'new@example.com');
  await expect(page.getByRole('tab', { name: 'Portfolio' })).toBeVisible();
  await page.goto('/portfolio-import/bank');
  await see(page, 'PORTFOLIO_IMPORT_SEARCH_INPUT').first().fill(name.toLowerCase());
  await page.getByText(name, { exact: true }).filter({ visible: true }).last().click();
};

test('connects a portfolio on a bank’s own page, after cancelling and going back', async ({
  page,
}) => {
  await chooseSource(page, 'Comdirect');
  await see(page, 'IMPORT_TYPE_OPENBANKING').click();

  const goOn = page.getByRole('button', { name: 'Continue' });
  const bank = page.frameLocator('iframe');
  const press = (name: string) => bank.getByRole('button', { name, exact: true }).click();
  const enter = async (pin: string) => {
    await bank.getByLabel('Name').fill('investor');
    await bank.getByLabel('PIN').fill(pin);
    await press('Sign in');
  };

  await goOn.click();
  await enter('0000');
  await expect(bank.getByRole('alert')).toBeVisible();
  await press('Cancel');
  await expect(page.locator('iframe')).toHaveCount(0);

  // One step back closes the bank's page, although its frame has loaded several pages.
  await goOn.click();
  await enter('1234');
  await expect(bank.getByText('Microsoft')).toBeVisible();
  await page.goBack();
  await expect(page.locator('iframe')).toHaveCount(0);

  await goOn.click();
  await enter('1234');
  await press('Allow');
  await expect(page.getByText('Synchronization in progress')).toBeVisible();
  await expect(page.getByText('Microsoft').filter({ visible: true }).first()).toBeVisible();
});

test('connects a broker through Plaid after leaving its pages, and renews the connection', async ({
  page,
  request,
}) => {
  await chooseSource(page, 'Robinhood');
  const connect = see(page, 'IMPORT_TYPE_PLAID');
  const plaid = page.frameLocator('iframe[title=Plaid]');
  const press = (name: string) => plaid.getByRole('button', { name, exact: true }).click();
  const allow = async () => {
    await plaid.getByText('has one account').click();
    await press('Sign in');
    await press('Allow');
  };

  expect(await page.evaluate(() => 'Plaid' in window)).toBe(false);
  await connect.click();
  await press('Cancel');
  await expect(page.locator('iframe')).toHaveCount(0);

  await connect.click();
  await press('Fidelity');
  await allow();
  await expect(page.getByText(/^We are collecting your data from Fidelity/)).toBeVisible();
  await expect(page.getByText('Synchronization in progress')).toBeHidden();

  await request.post('/sandbox/connections/outdate', { data: {} });
  await page.reload();
  await page.getByTestId('PORTFOLIO').click();
  const renew = page.getByRole('button', { name: /^Re-authorization required/ });
  await renew.click();
  await allow();
  await expect(renew).toBeHidden();
});
