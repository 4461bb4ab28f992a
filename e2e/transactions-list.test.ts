import type { APIRequestContext, Page } from '@playwright/test';
import { expect, PASSWORD, see, signIn, TRADING_TIME, test } from './sandbox.ts';

test.use({ now: TRADING_TIME });

const EMAIL = 'demo@example.com';

/** Creates a portfolio with a purchase of each instrument, directly through the API. */
const createPortfolio = async (request: APIRequestContext, name: string, isins: string[]) => {
  let headers = {};
  const send = async (query: string, payload: object) => {
    const response = await request.post('/', { headers, data: { query, variables: { payload } } });
    return (await response.json()).data.answer;
  };
  const { token } = await send(
    'query ($payload: TokenInput!) { answer: getToken(payload: $payload) { token } }',
    { email: EMAIL, password: PASSWORD },
  );
  headers = { authorization: `Token ${token}` };
  const { id } = await send(
    'mutation ($payload: DashboardCreateInput!) { answer: createDashboard(payload: $payload) { id } }',
    { name },
  );
  const purchase = { dashboard: id, price: 100, price_currency: 'EUR', units: 1 };
  const transactions = isins.map((isin) => ({
    ...purchase,
    isin,
    timestamp: '2026-03-02T12:00:00Z',
    transaction_type: 'BUYING',
  }));
  await send(
    'mutation ($payload: TransactionImportInput!) { answer: importTransactions(payload: $payload) { id } }',
    { transactions },
  );
};

const openPortfolio = async (page: Page, name: string, email = EMAIL) => {
  await page.goto('/');
  await signIn(page, email);
  await page.getByTestId('PORTFOLIO').click();
  await page.getByRole('tab', { name }).click();
  return page.getByRole('tabpanel', { name });
};

const openList = async (page: Page, name = 'Long-term', email = EMAIL) => {
  const portfolio = await openPortfolio(page, name, email);
  await portfolio.getByTestId('TRANSACTIONS_BUTTON').click();
  await expect(page.getByTestId('TRANSACTION_SEARCH_FIELD')).toBeVisible();
  // Only visible ones, because the portfolio's screen behind the list also shows transactions.
  return see(page, 'TRANSACTIONS_TRANSACTION');
};

test('the list loads up to the first transaction, also after a failed request', async ({
  page,
  nextAnswers,
}) => {
  await openList(page, 'Retirement', 'private@example.com');
  await nextAnswers({ operation: 'getDashboardTransactions', kind: 'network', times: 1 });
  const scrollTo = (text: string) =>
    expect(async () => {
      await page.mouse.wheel(0, 3000);
      await expect(page.getByText(text, { exact: true })).toBeInViewport({ timeout: 50 });
    }).toPass({ intervals: [50] });

  await page.mouse.move(180, 400);
  await scrollTo('Try again');
  await page.getByText('Try again', { exact: true }).click();
  await scrollTo('December 2024');
});

test('transactions can be filtered by type and by text', async ({ page }) => {
  const rows = await openList(page);
  await page.getByTestId('TRANSACTIONS_FILTER_BUTTON').click();
  await page.getByTestId('TRANSACTION_FILTER_SELL').click();
  await expect(rows).toHaveText([/NVIDIA.*Sold/, /Siemens.*Sold/]);
  await expect(page.getByRole('button', { name: 'Filter transactions: Sell' })).toBeVisible();
  await expect(rows.first()).toHaveAccessibleName('NVIDIA, Sell');
  await expect(rows.first()).toHaveAccessibleDescription(
    /^[A-Z][a-z]+ \d\d, 20\d\d Sold x[\d.]+ at \$[\d.]+ \$/,
  );

  const field = page.getByTestId('TRANSACTION_SEARCH_FIELD');
  await field.fill('siemens');
  await expect(rows).toHaveText([/Siemens/]);
  await field.fill('tesla');
  await expect(page.getByText('No matching transactions')).toBeVisible();
  await page.getByRole('button', { name: 'Show All' }).filter({ visible: true }).click();
  await expect(rows.nth(5)).toBeVisible();
  await expect(field).toHaveValue('');
});

test('an empty portfolio has no list of transactions', async ({ page, request }) => {
  await createPortfolio(request, 'Empty', []);
  const portfolio = await openPortfolio(page, 'Empty');
  await expect(portfolio.getByRole('button', { name: 'Add transaction' })).toBeVisible();
  // Sections further down are rendered later.
  await page.waitForTimeout(1000);
  await expect(portfolio.getByTestId('TRANSACTIONS_SECTION')).toHaveCount(0);
});

test('deleting a transaction updates the portfolio, and deleting the last one deletes it', async ({
  page,
  request,
}) => {
  await createPortfolio(request, 'Small', ['US0378331005', 'US5949181045']);
  const portfolio = await openPortfolio(page, 'Small');
  const rows = portfolio.getByTestId('TRANSACTIONS_TRANSACTION');
  const positions = portfolio.getByTestId('PORTFOLIO_SCREEN_POSITIONS');
  const deleteEntry = async (name: string, title: string) => {
    await rows.filter({ hasText: name }).click();
    await page.getByTestId('TRANSACTIONS_FORM_DELETE').click();
    await expect(page.getByText(title, { exact: true })).toBeInViewport();
    await page.getByTestId('COMMON_BUTTONS_BOTTOM_SHEET_ACTION_BUTTON').click();
  };

  await expect(positions).toContainText('Apple');
  await deleteEntry('Apple', 'Are you sure?');
  await expect(rows).toHaveText([/Microsoft/]);
  await expect(positions).not.toContainText('Apple');

  await deleteEntry('Microsoft', 'Delete this portfolio?');
  await expect(page.getByRole('tab', { name: 'Long-term' })).toBeVisible();
  await expect(page.getByRole('tab', { name: 'Small' })).toHaveCount(0);
});
