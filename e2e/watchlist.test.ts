import type { Page } from '@playwright/test';
import { expect, expectTab, see, signIn, TRADING_TIME, test } from './sandbox.ts';

test.use({ now: TRADING_TIME });

const openWatchlist = async (page: Page) => {
  await page.goto('/login');
  await signIn(page, 'demo@example.com');
  await expectTab(page, 'PORTFOLIO');
  await page.getByTestId('MARKETS').click();
};

const expectFirst = (page: Page, names: string[]) =>
  expect
    .poll(async () => {
      const rows = await see(page, 'WATCHLIST_SCREEN_POSITION').allInnerTexts();
      return rows.slice(0, names.length).map((text) => text.split('\n', 1)[0]);
    })
    .toEqual(names);

test('mouse and keyboard change the order of the watchlist, also on other devices', async ({
  page,
  browser,
  baseURL,
}) => {
  await openWatchlist(page);
  const before = ['NVIDIA', 'ASML', 'Bitcoin', 'iShares Core MSCI World'];
  await expectFirst(page, before);
  await page.getByTestId('WATCHLIST_EDIT_BUTTON').click();

  const fund = page.getByRole('slider', { name: 'iShares Core MSCI World' });
  await fund.hover();
  await page.mouse.down();
  await page.mouse.move(180, 60, { steps: 10 });
  await page.mouse.up();
  await expectFirst(page, ['iShares Core MSCI World', 'NVIDIA', 'ASML', 'Bitcoin']);

  await page.getByRole('slider', { name: 'Bitcoin' }).press('ArrowUp');
  await expectFirst(page, ['iShares Core MSCI World', 'NVIDIA', 'Bitcoin', 'ASML']);
  await page.getByRole('slider', { name: 'iShares Core MSCI World' }).press('ArrowDown');
  const after = ['NVIDIA', 'iShares Core MSCI World', 'Bitcoin', 'ASML'];
  await expectFirst(page, after);
  // The list keeps its scroll position, and doesn't follow the moved row.
  await page.getByTestId('WATCHLIST_EDIT_BUTTON').click();
  await expect(see(page, 'WATCHLIST_SCREEN_POSITION').first()).toBeInViewport({ ratio: 1 });

  const elsewhere = await browser.newPage({ baseURL });
  await openWatchlist(elsewhere);
  await expectFirst(elsewhere, after);
  await elsewhere.close();
});

test('keys move a row to the end of a long list and back', async ({ page }) => {
  // More rows than the list renders at once.
  await page.route('/', async (route) => {
    const { operationName } = route.request().postDataJSON() ?? {};
    if (operationName !== 'getWatchlistItems') return route.fallback();
    const response = await route.fetch();
    const { data } = await response.json();
    const { results } = data.watchlist;
    data.watchlist.results = Array.from({ length: 90 }, (_, order) => {
      const item = results[order % results.length];
      const isin = order < results.length ? item.isin : `${item.isin} ${order}`;
      return { ...item, isin, order };
    });
    await route.fulfill({ response, json: { data } });
  });
  await openWatchlist(page);
  await page.getByTestId('WATCHLIST_EDIT_BUTTON').click();
  const focused = page.locator(':focus');
  await page.getByRole('slider', { name: 'NVIDIA' }).first().focus();
  for (const [key, place] of [
    ['End', '90 / 90'],
    ['Home', '1 / 90'],
  ] as const) {
    await page.keyboard.press(key);
    await expect(focused).toHaveAttribute('aria-valuetext', place);
    await expect(focused).toBeInViewport();
  }
  await expect(page.getByTestId('PORTFOLIO_SCREEN_POSITIONS')).toBeHidden();
});

test('subscribes only to the prices of visible rows', async ({ page }) => {
  const subscribed = new Set<string>();
  page.on('websocket', (socket) =>
    socket.on('framesent', ({ payload }) => {
      const { type, items } = JSON.parse(String(payload));
      for (const { isin } of items) subscribed[type === 'subscribe' ? 'add' : 'delete'](isin);
    }),
  );
  await openWatchlist(page);
  const isSubscribed = (isin: string) => expect.poll(() => subscribed.has(isin));
  const [first, last] = ['US67066G1040', 'DE000A1EWWW0'] as const;
  await isSubscribed(first).toBe(true);
  expect(subscribed.has(last)).toBe(false);

  await see(page, 'WATCHLIST_SCREEN_POSITION').first().hover();
  await page.mouse.wheel(0, 2000);
  await isSubscribed(last).toBe(true);
  await isSubscribed(first).toBe(false);

  await page.getByTestId('FEED').click();
  await expect.poll(() => subscribed.size).toBe(0);
});
