import type { Page } from '@playwright/test';
import { SAMPLES } from '../apps/sandbox/src/statements/samples.ts';
import { expect, expectTab, see, signIn, test } from './sandbox.ts';

const next = (page: Page) => page.getByRole('button', { name: 'Next', exact: true });

/** Completes the step with the user name, after which the step with the portfolio follows. */
const enterName = async (page: Page, username: string, name?: string) => {
  await page.getByRole('textbox', { name: 'Username' }).fill(username);
  if (name) await page.getByRole('textbox', { name: 'Name', exact: true }).fill(name);
  await next(page).click();
  await expect(page.getByRole('heading', { name: 'Create new portfolio' })).toBeVisible();
};

/** The portfolio ends the onboarding, and after a reload it doesn't begin again. */
const expectToBeFinished = async (page: Page) => {
  await expectTab(page, 'PORTFOLIO');
  await expect(page.getByTestId('CONNECT_PORTFOLIO_SCREEN')).toHaveCount(0);
  await page.reload();
  await expectTab(page, 'FEED');
};

test.describe('on a new device', () => {
  test.use({ isFirstStart: true });

  test('a new user registers, and adds a first position', async ({ page, request }) => {
    await page.goto('/');
    await page.getByRole('button', { name: 'Sign up' }).click();
    await page.getByRole('button', { name: 'Continue with email' }).click();
    await page.getByTestId('COMMON_INPUTS_EMAIL').fill('mara@example.com');
    await page.getByTestId('COMMON_INPUTS_PASSWORD').fill('Dividends4ever!');
    await page.keyboard.press('Enter');
    await expect(page.getByRole('heading', { name: 'Check your email' })).toBeVisible();
    const [{ link }] = await (await request.get('/sandbox/outbox')).json();
    await page.goto(link);

    await expect(next(page)).toBeDisabled();
    await page.getByRole('checkbox', { name: 'Dividends' }).click();
    await next(page).click();
    await expect(page.getByRole('heading', { name: 'Your profile' })).toBeVisible();
    // A reload continues at the same step.
    await page.reload();
    await enterName(page, 'mara.lind', 'Mara Lind');

    await page.getByText('Manual Portfolio').click();
    await see(page, 'IMPORT_TYPE_MANUAL').click();
    await expect(see(page, 'TRANSACTIONS_FORM_SAVE')).toBeVisible();
    await expect(see(page, 'TRANSACTIONS_FORM_SAVE_AND_NEW')).toHaveCount(0);
    await see(page, 'TRANSACTIONS_FORM_SECURITY_SELECTOR_FIELD').click();
    await see(page, 'FORM_INSTRUMENT_SEARCH_INPUT').fill('Apple');
    await see(page, 'SEARCH_SUGGESTED_INSTRUMENTS').first().click();
    await see(page, 'TRANSACTIONS_FORM_UNITS_FIELD').fill('10');
    await see(page, 'TRANSACTIONS_FORM_PURCHASE_PRICE_FIELD').fill('150');
    await see(page, 'TRANSACTIONS_FORM_SAVE').click();
    await expect(page.getByText('x10', { exact: true })).toBeVisible();
    await expectToBeFinished(page);
    await page.getByTestId('PROFILE').click();
    await expect(page.getByText('@mara.lind')).toBeVisible();
  });
});

test('importing a statement ends the onboarding', async ({ page }) => {
  await page.goto('/');
  await signIn(page, 'fresh@example.com');
  await enterName(page, 'mira');
  await page.getByText('Manual Portfolio').click();
  await see(page, 'IMPORT_TYPE_CSV').click();
  const choosing = page.waitForEvent('filechooser');
  await page.getByRole('button', { name: 'Upload files' }).click();
  const files = SAMPLES.filter(({ name }) => name === 'purchases.csv');
  const buffers = files.map(({ name, content }) => ({ name, mimeType: '', buffer: content() }));
  await (await choosing).setFiles(buffers);
  await page.getByRole('button', { name: 'Import files' }).click();
  await expectToBeFinished(page);
});

test('connecting a wallet ends the onboarding', async ({ page }) => {
  await page.goto('/');
  await signIn(page, 'fresh@example.com');
  await enterName(page, 'mira');
  await page.getByRole('button', { name: 'MetaMask' }).click();
  await see(page, 'IMPORT_TYPE_WALLET').click();
  await page.getByRole('button', { name: 'Continue' }).click();
  const address = '0x5A9Db0C1e7F4sandbox28aE6c3D7b19F04e8A6C52';
  await see(page, 'PORTFOLIO_IMPORT_WALLET_CONNECTION_ADDRESS').fill(address);
  await see(page, 'PORTFOLIO_IMPORT_WALLET_CONNECT_BUTTON').click();
  await expectToBeFinished(page);
});
