import type { Page } from '@playwright/test';
import { ask, signIn as signInToApi } from '../apps/sandbox/src/testing/ask.ts';
import { expect, holdBack, see, signIn, test } from './sandbox.ts';

const UNITS = 'TRANSACTIONS_FORM_UNITS_FIELD';
const PRICE = 'TRANSACTIONS_FORM_PURCHASE_PRICE_FIELD';
const SECURITY = 'TRANSACTIONS_FORM_SECURITY_SELECTOR_FIELD';
const SEARCH = 'FORM_INSTRUMENT_SEARCH_INPUT';
const FOUND = 'SEARCH_SUGGESTED_INSTRUMENTS';
const SAVE = 'TRANSACTIONS_FORM_SAVE';
const SAVE_AND_NEW = 'TRANSACTIONS_FORM_SAVE_AND_NEW';
const BACK = 'COMMON_BUTTONS_SCREEN_HEADER_BACK';

/** Types as fast as a user can. */
const type = (page: Page, text: string) => page.keyboard.type(text, { delay: 30 });

const openNewPortfolio = async (page: Page, email = 'new@example.com') => {
  await page.goto('/login');
  await signIn(page, email);
  await page.getByTestId('PORTFOLIO').click();
  await page.getByText('Add Portfolio').filter({ visible: true }).first().click();
  await see(page, 'PORTFOLIO_IMPORT_MANUAL_IMPORT_CTA').click();
  await see(page, 'IMPORT_TYPE_MANUAL').click();
  await expect(see(page, SECURITY)).toBeVisible();
};

const choose = async (page: Page, name: string) => {
  await see(page, SECURITY).click();
  await see(page, SEARCH).fill(name);
  await see(page, FOUND).filter({ hasText: name }).click();
};

const enterPurchase = async (page: Page, name: string, units: string, price: string) => {
  await choose(page, name);
  await see(page, UNITS).fill(units);
  await see(page, PRICE).fill(price);
};

const openEntry = (page: Page, description: string) =>
  see(page, 'TRANSACTIONS_TRANSACTION').filter({ hasText: description }).click();

const deleteEntry = async (page: Page) => {
  // The confirmation opens at the position of the mouse, and the second click must not confirm it.
  await see(page, 'TRANSACTIONS_FORM_DELETE').dblclick();
  await see(page, 'COMMON_BUTTONS_BOTTOM_SHEET_ACTION_BUTTON').click();
};

test('enters a first purchase with the keyboard, which creates a portfolio, and sells all of it', async ({
  page,
}) => {
  await openNewPortfolio(page);
  await expect(see(page, SECURITY)).toBeFocused();
  await page.keyboard.press('Enter');
  await expect(see(page, SEARCH)).toBeFocused();
  await type(page, 'US0378331005\n');
  await expect(see(page, UNITS)).toBeFocused();
  await type(page, '2,5\n100.4');
  await expect(page.getByText('€251.00')).toBeVisible();
  await page.keyboard.press('Enter');
  await expect(page.getByRole('tab', { name: 'Individual' })).toBeVisible();
  await expect(page.getByText('Bought x2.5 at €100.40')).toBeVisible();

  await see(page, 'PORTFOLIO_SCREEN_ADD_NEW_TRANSACTION_CTA').click();
  await see(page, 'TRANSACTIONS_FORM_TRANSACTION_TYPE_FILTER').click();
  await page.getByRole('menuitem', { name: 'Sell' }).click();
  await see(page, SECURITY).click();
  await see(page, 'SECURITY_ITEM').click();
  // Not `click`, which would scroll the form to find the button while the form still slides in.
  await page.getByText('sell all').dispatchEvent('click');
  await expect(see(page, UNITS)).toHaveValue('2.5');
  await expect(see(page, PRICE)).not.toHaveValue('');
  await see(page, SAVE).click();
  await openEntry(page, 'Sold x2.5');
  await see(page, PRICE).fill('120');
  await see(page, SAVE).click();
  await expect(page.getByText('Sold x2.5 at €120.00')).toBeVisible();
  await expect(page.getByRole('heading', { name: 'Positions', exact: true })).toHaveCount(0);
});

test('saves several transactions in a row, edits and deletes them, and with the last one the portfolio', async ({
  page,
}) => {
  await openNewPortfolio(page);
  await enterPurchase(page, 'Microsoft', '1', '300');
  await see(page, SAVE_AND_NEW).click();
  await expect(see(page, UNITS)).toHaveValue('');
  await expect(see(page, UNITS)).toBeFocused();
  // Enter also saves, and begins a new transaction.
  await type(page, '2\n400\n');
  await expect(see(page, UNITS)).toHaveValue('');
  await see(page, BACK).click();

  await openEntry(page, 'Bought x2 at €400.00');
  await see(page, UNITS).fill('3');
  await see(page, BACK).click();
  await expect(page.getByText('Discard input?')).toBeVisible();
  await page.getByRole('button', { name: 'Back', exact: true }).last().click();
  await see(page, SAVE).click();
  await openEntry(page, 'Bought x3 at €400.00');
  const release = await holdBack(page, 'deleteTransaction');
  await deleteEntry(page);
  // The transaction can't be saved while it is being deleted.
  await expect(see(page, SAVE)).toBeDisabled();
  release();
  await expect(page.getByText('Bought x3 at €400.00')).toHaveCount(0);
  await openEntry(page, 'Bought x1 at €300.00');
  await deleteEntry(page);
  await expect(page.getByText('Add Portfolio', { exact: true })).toBeVisible();
});

test('a failed request keeps the form, and the transaction is created only once', async ({
  page,
  nextAnswers,
}) => {
  await openNewPortfolio(page);
  await enterPurchase(page, 'SAP', '7', '25');
  for (const kind of ['error', 'network'] as const) {
    await nextAnswers({ operation: 'createTransaction', kind, times: 1 });
    await see(page, SAVE_AND_NEW).click();
    await expect(page.getByText('Something went wrong. Please try again!')).toBeInViewport();
    await expect(see(page, UNITS)).toHaveValue('7');
    await expect(see(page, SAVE)).toBeEnabled();
  }
  await see(page, SAVE).dblclick();
  await expect(page.getByText('Bought x7 at €25.00')).toHaveCount(1);
  await expect(page.getByRole('tab', { name: /Individual/ })).toHaveCount(1);
});

test('an edited transaction updates all figures, even if some of the following requests fail', async ({
  page,
  nextAnswers,
}) => {
  await page.goto('/login');
  await signIn(page, 'private@example.com');
  await page.getByTestId('PORTFOLIO').click();
  const entry = see(page, 'TRANSACTIONS_TRANSACTION').filter({ hasText: 'Bought' }).first();
  const total = see(page, 'PORTFOLIO_SCREEN_REALIZED_RETURNS_VALUE');
  const today = see(page, 'PORTFOLIO_CHART_OPTION_intraday');
  await expect(today).toHaveAttribute('aria-selected', 'true');

  for (const [units, operation] of [
    ['40', 'getPortfolioPerformance'],
    ['50', 'getDashboardTimeSeries'],
    ['60', 'getDashboardTransactions'],
  ] as const) {
    const former = (await total.textContent()) ?? '';
    await entry.click();
    await see(page, UNITS).fill(units);
    // At the current price, more units wouldn't change the return.
    await see(page, PRICE).fill('100');
    await nextAnswers({ operation, kind: 'network', times: 2 });
    await see(page, SAVE).click();
    await expect(entry).toContainText(`x${units} `);
    await expect(total).not.toHaveText(former);
    await expect(today).toHaveAttribute('aria-selected', 'true');
  }

  await entry.click();
  await see(page, UNITS).fill('75');
  await nextAnswers({ operation: 'getDashboardTransactions', kind: 'error', times: 99 });
  await see(page, SAVE).click();
  await expect(see(page, SAVE)).toHaveCount(0);
  await expect(entry).toContainText('x60 ');
  await entry.click();
  await expect(see(page, UNITS)).toHaveValue('75');
});

test('the form stays filled in when the session ends while saving', async ({
  page,
  nextAnswers,
}) => {
  await openNewPortfolio(page);
  await enterPurchase(page, 'SAP', '7', '25');
  await nextAnswers({ operation: 'createTransaction', kind: 'error', status: 401, times: 1 });
  await see(page, SAVE).click();
  await expect(page.getByText('You have been logged out.')).toBeVisible();
  await signIn(page, 'new@example.com');
  await expect(see(page, UNITS)).toHaveValue('7');
  await expect(see(page, PRICE)).toHaveValue('25');
  await see(page, SAVE).click();
  await expect(page.getByText('Bought x7 at €25.00')).toHaveCount(1);
  await expect(page.getByRole('tab', { name: /Individual/ })).toHaveCount(1);
});

test('the form can be left if the server never answers', async ({ page, nextAnswers }) => {
  await page.clock.install();
  await openNewPortfolio(page);
  await choose(page, 'SAP');
  await see(page, UNITS).fill('7');
  await nextAnswers({ operation: 'createTransaction', kind: 'delay', times: 1, ms: 300_000 });
  const sent = page.waitForRequest((request) =>
    Boolean(request.postData()?.includes('createTransaction')),
  );
  await see(page, SAVE).click();
  await sent;
  await expect(see(page, SAVE)).toBeDisabled();
  await page.clock.fastForward(25_000);
  await expect(page.getByText('Something went wrong. Please try again!')).toBeInViewport();
  await expect(see(page, UNITS)).toHaveValue('7');
  await see(page, BACK).click();
  await expect(page.getByText('Discard input?')).toBeInViewport();
});

test('the fields stay visible when the keyboard makes the page lower', async ({ page }) => {
  await openNewPortfolio(page, 'private@example.com');
  await enterPurchase(page, 'SAP', '7', '25');
  const getRoom = async () => (await see(page, 'TRANSACTIONS_FORM').boundingBox())?.height;
  const room = await getRoom();
  const { width, height } = page.viewportSize() ?? { width: 0, height: 0 };
  await page.setViewportSize({ width, height: height - 350 });
  await expect(see(page, PRICE)).toBeInViewport({ ratio: 1 });
  await expect.poll(getRoom).toBeGreaterThan(200);

  // Now the form also has a field for the portfolio, above all others.
  await see(page, SAVE_AND_NEW).click();
  await expect(see(page, 'TRANSACTIONS_FORM').getByText('Individual')).toBeAttached();
  await expect(see(page, UNITS)).toBeFocused();
  await expect(see(page, UNITS)).toBeInViewport({ ratio: 1 });
  await page.setViewportSize({ width, height });
  await expect.poll(getRoom).toBe(room);
});

test.describe('in a low window', () => {
  test.use({ viewport: { width: 375, height: 320 } });

  test('the field with the focus is visible, and a transaction can be deleted', async ({
    page,
  }) => {
    await openNewPortfolio(page);
    await enterPurchase(page, 'SAP', '7', '25');
    await expect(see(page, PRICE)).toBeInViewport({ ratio: 1 });
    await page.keyboard.press('Shift+Tab');
    await page.keyboard.press('Shift+Tab');
    await expect(see(page, UNITS)).toBeFocused();
    await expect(see(page, UNITS)).toBeInViewport({ ratio: 1 });
    await see(page, SAVE).click();
    await openEntry(page, 'Bought x7 at €25.00');
    await deleteEntry(page);
    await expect(page.getByText('Add Portfolio', { exact: true })).toBeVisible();
  });
});

test('the search ignores late results of an earlier text, and can add an alternative asset by name', async ({
  page,
}) => {
  await openNewPortfolio(page);
  await see(page, SECURITY).click();
  const release = await holdBack(page, 'tesla');
  const sent = page.waitForRequest((request) => Boolean(request.postData()?.includes('tesla')));
  await see(page, SEARCH).fill('tesla');
  const late = await sent;
  await see(page, SEARCH).fill('nestle');
  await expect(see(page, FOUND)).toHaveText(/Nestlé/);
  release();
  await late.response();
  await expect(see(page, FOUND)).toHaveText(/Nestlé/);

  await see(page, SEARCH).fill('Grandfather’s watch');
  await page.getByText('Add alternative asset').click();
  await expect(page.getByRole('tab', { name: 'Other' })).toHaveAttribute('aria-selected', 'true');
  await expect(see(page, 'TRANSACTIONS_FORM').getByRole('textbox').first()).toHaveValue(
    'Grandfather’s watch',
  );
});

test('a purchase after selling everything enables the short periods again', async ({
  page,
  sandboxUrl,
}) => {
  const email = 'new@example.com';
  const token = await signInToApi(sandboxUrl, email);
  const create = 'mutation { created: createDashboard(payload: { name: "Sold" }) { id } }';
  const { data } = await ask(sandboxUrl, create, token);
  const { id } = { ...(data?.created as { id: number }) };
  const trade = {
    dashboard: id,
    isin: 'DE0007164600',
    price: 100,
    price_currency: 'EUR',
    units: 1,
  };
  const transactions = [
    { ...trade, timestamp: '2024-02-01', transaction_type: 'BUYING' },
    { ...trade, timestamp: '2024-05-02', transaction_type: 'SELLING' },
  ];
  const importAll = `mutation ($payload: TransactionImportInput!) {
    importTransactions(payload: $payload) { id }
  }`;
  await ask(sandboxUrl, importAll, token, { variables: { payload: { transactions } } });

  const [waits, waitMs] = [8, 40_000];
  // The page's clock begins earlier, so that it doesn't reach the next day before the server's.
  await page.clock.install({ time: Date.now() - waits * waitMs });
  await page.goto('/login');
  await signIn(page, email);
  await page.getByTestId('PORTFOLIO').click();
  const week = see(page, 'PORTFOLIO_CHART_OPTION_week');
  await expect(week).toBeDisabled();
  // Requests for empty periods are repeated with longer and longer pauses, and finally end.
  for (let wait = 0; wait < waits; wait += 1) {
    await page.clock.fastForward(waitMs);
    await page.waitForLoadState('networkidle');
  }
  await see(page, 'PORTFOLIO_SCREEN_ADD_NEW_TRANSACTION_CTA').click();
  await enterPurchase(page, 'Microsoft', '1', '300');
  await see(page, SAVE).click();
  await expect(week).toBeEnabled();
});
