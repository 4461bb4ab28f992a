import { expect, expectTab, see, signIn, TRADING_TIME, test } from './sandbox.ts';

test.use({ now: TRADING_TIME });

const BUY = `mutation ($payload: TransactionCreateInput!) {
  createTransaction(payload: $payload) { id }
}`;
const PURCHASE = {
  dashboard: 1,
  isin: 'US0378331005',
  price: 200,
  price_currency: 'EUR',
  timestamp: '2026-03-04T10:00:00Z',
  transaction_type: 'BUYING',
  units: 100,
};

test('reopening a screen shows changes that were made on another device', async ({
  page,
  request,
}) => {
  await page.goto('/login');
  await signIn(page, 'demo@example.com');
  await expectTab(page, 'PORTFOLIO');
  const token = await page.evaluate(() => localStorage['korvane.token']);
  const changeElsewhere = async (query: string, variables = {}) => {
    const headers = { authorization: `Token ${token}` };
    const answer = await request.post('/', { headers, data: { query, variables } });
    expect(await answer.json()).not.toHaveProperty('errors');
  };
  const figures = see(page, 'PORTFOLIO_SCREEN_PERFORMANCE').getByTestId(
    /^(SECURITY_PRICE|TOGGLEABLE_RETURN)$/,
  );
  await expect(figures).toHaveCount(2);
  const before = await figures.allTextContents();
  await page.getByTestId('MARKETS').click();
  const watched = see(page, 'WATCHLIST_SCREEN_POSITION').filter({ hasText: 'NVIDIA' });
  await expect(watched).toBeVisible();

  await changeElsewhere(BUY, { payload: PURCHASE });
  await page.clock.setSystemTime(Date.now() + 11_000);
  await page.getByTestId('PORTFOLIO').click();
  await expect(figures.first()).not.toHaveText(before[0] ?? '');
  const after = await figures.allTextContents();

  await changeElsewhere('mutation { deleteWatchlistItem(isin: "US67066G1040") }');
  await page.getByTestId('MARKETS').click();
  await expect(watched).toHaveCount(0);

  await page.reload();
  await page.getByTestId('PORTFOLIO').click();
  await expect(figures).toHaveText(after);
});
