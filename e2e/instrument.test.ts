/*
 * Tests the page of a single instrument: its price, chart, errors and discussion. The function
 * open loads the page and hands out locators, which are looked up anew at each use and so follow
 * live changes. Where a test replaces or awaits the first answers, it arranges that before calling
 * open, because the page sends requests while loading. The sandbox supplies the quotes, and its
 * clock can be moved along with that of the browser.
 */
import type { Page } from '@playwright/test';
import {
  expect,
  nextTimeseries,
  readOperation,
  see,
  signIn,
  TRADING_TIME,
  test,
} from './sandbox.ts';
import { createTouch } from './touch.ts';

test.use({ contextOptions: { reducedMotion: 'reduce' }, hasTouch: true, now: TRADING_TIME });

const APPLE = 'US0378331005';

const open = async (page: Page, symbol: string) => {
  await page.goto(`/database/${symbol}`);
  return {
    chart: page.getByRole('slider'),
    price: page.getByTestId('SECURITY_PRICE'),
    choose: (period: string) => page.getByTestId(`PORTFOLIO_CHART_OPTION_${period}`).click(),
  };
};

// The last column shows the formats: a currency sign and two decimals for 234.5, per cent for the
// bond, and a bare number for the index, although its quote is sent in EUR.
for (const [kind, symbol, name, ticker, currency, value, price] of [
  ['a stock', APPLE, 'Apple', 'AAPL', 'EUR', 234.5, '€234.50'],
  ['a fund', 'IE00B4L5Y983', 'iShares Core MSCI World', 'EUNL', 'EUR', 140, '€140.00'],
  ['a crypto currency', 'BTC', 'Bitcoin', 'BTC', 'EUR', 81234.5, '€81,234.50'],
  [
    'a bond in another currency',
    'US91282CJZ59',
    'United States 4 % 2034',
    '',
    'USD',
    96.1,
    '96.10%',
  ],
  ['an index', 'US78378X1072', 'S&P 500', 'SPX', 'EUR', 6012.34, '6,012.34'],
] as const) {
  test(`shows ${kind} with its live price to guests`, async ({ page, request }) => {
    const view = await open(page, symbol);
    await expect(page.getByTestId('SECURITY_TITLE')).toHaveText(name);
    await expect(page.getByTestId('SECURITY_TICKER')).toHaveText(ticker);
    await expect(view.chart).toBeVisible();
    // Makes sure that the price isn't there yet, so that the match below comes from the posted
    // quote.
    await expect(view.price).not.toHaveText(price);

    await request.post('/sandbox/quotes', { data: { isin: symbol, currency, value } });
    await expect(view.price).toHaveText(price);
    await expect(page.getByText('Simulated prices')).toBeVisible();
  });
}

test('touching the chart shows the price at that point of the selected period', async ({
  page,
}) => {
  // Listens before the page is opened, or the answer could be missed. The series is awaited before
  // the year is chosen, so the page has to request it without that press.
  const series = nextTimeseries<{ value: number }>(page, 'timeSeries', 'year');
  const { chart, choose, price } = await open(page, APPLE);
  const first = `€${(await series)[0]?.value.toFixed(2)}`;
  const now = await price.innerText();
  await choose('year');
  await expect(chart).toHaveAccessibleName(new RegExp(`from ${first} `));

  const { y = 0 } = (await chart.boundingBox()) ?? {};
  const touch = await createTouch(page);
  await touch('touchStart', [100, y + 120]);
  // Ten moves from 100 to the left edge, where the period begins. The return there is 0.00%, as
  // the first price is compared with itself.
  for (let x = 90; x >= 0; x -= 10) await touch('touchMove', [x, y + 120]);
  await expect(price).toHaveText(first);
  await expect(page.getByText('0.00%')).toBeVisible();
  await touch('touchEnd');
  await expect(price).toHaveText(now);
});

test('the header shows the name and price after these have scrolled out of view', async ({
  page,
}) => {
  const { chart } = await open(page, APPLE);
  await expect(chart).toBeVisible();
  const header = see(page, 'screenHeader');
  await expect(header).not.toContainText('Apple');
  await page.setViewportSize({ width: 375, height: 420 });
  await page.mouse.move(180, 150);
  await page.mouse.wheel(0, 80);
  await expect(header).toContainText('Apple€');
  await page.mouse.wheel(0, -80);
  await expect(header).not.toContainText('Apple');
});

test('the chart of a fund with one price per day begins with the longest period', async ({
  page,
}) => {
  const { chart } = await open(page, 'DE0009848119');
  await expect(chart).toBeVisible();
  await expect(page.getByRole('tab', { name: 'Max' })).toHaveAttribute('aria-selected', 'true');
  await expect(page.getByRole('tab', { name: '1D' })).toBeDisabled();
});

test('shows the price also if the return can’t be calculated because the last price was 0', async ({
  page,
}) => {
  // Replaces just the last price in the answer with 0, by which a return can't be divided. Other
  // requests to the same path have another operation or no body, and pass on unchanged.
  await page.route('/', async (route) => {
    if (route.request().postDataJSON()?.operationName !== 'timeSeries') return route.fallback();
    const response = await route.fetch();
    const { data } = await response.json();
    await route.fulfill({ response, json: { data: { ...data, eod: { ...data.eod, value: 0 } } } });
  });
  const { chart, price } = await open(page, APPLE);
  await expect(chart).toBeVisible();
  await expect(price).toHaveText(/^€\d/);
});

test('shows an error for failed requests, and can repeat them', async ({ page, nextAnswers }) => {
  // Status 200 with errors in the body: the transport succeeds and the operation fails, unlike the
  // network failure arranged for the details.
  const refusal = { status: 200, body: { errors: [{ message: 'Not now' }] }, times: 1 };
  // Twice, because the page sends this request before the application does.
  await nextAnswers({ operation: 'getInstrumentDetails', kind: 'network', times: 2 });
  await nextAnswers({ operation: 'timeSeries', kind: 'error', ...refusal });
  const { chart, price } = await open(page, APPLE);
  const retry = page.getByRole('button', { name: 'Try again' });
  await expect(price).toHaveCount(0);
  await retry.click();

  await expect(page.getByText('we were not able to load data for this period')).toBeVisible();
  // The price comes from another request.
  await expect(price).toHaveText(/^€\d/);
  await retry.click();
  await expect(chart).toBeVisible();
  await expect(retry).toHaveCount(0);

  await page.goto('/database/NOTHING');
  await expect(page.getByText('we can not provide any additional information')).toBeVisible();
  await expect(retry).toHaveCount(0);
});

test('a page that stays open overnight shows the new day', async ({ page, request }) => {
  const evening = '2026-03-04T22:50:00Z';
  await request.post('/sandbox/clock', { data: { now: evening } });
  await page.clock.install({ time: evening });
  const { chart, choose } = await open(page, APPLE);
  await expect(chart).toBeVisible();
  await choose('month');
  await expect(chart).toHaveAccessibleName(/from €/);
  const before = (await chart.getAttribute('aria-label')) ?? '';

  // The server moves first, so requests caused by the browser's jump already meet the new day.
  // 22:50 plus 10:10 hours is 09:00, the time set here.
  await request.post('/sandbox/clock', { data: { now: '2026-03-05T09:00:00Z' } });
  await page.clock.fastForward('10:10:00');
  await expect(chart).not.toHaveAccessibleName(before);
  const after = (await chart.getAttribute('aria-label')) ?? '';
  // A freshly loaded page supplies the reference: the one that stayed open must have reached the
  // same label.
  await open(page, APPLE);
  await choose('month');
  await expect(chart).toHaveAccessibleName(after);
});

test('refetches everything when the page was hidden for more than five minutes', async ({
  page,
}) => {
  const { chart, choose } = await open(page, APPLE);
  await expect(chart).toBeVisible();
  await choose('year');
  const setVisibility = (visibility: string) =>
    page.evaluate((value) => {
      // Being configurable allows the next call to define the property again, which would
      // otherwise throw. The event is sent by hand, as redefining the property causes none.
      Object.defineProperty(document, 'visibilityState', { value, configurable: true });
      document.dispatchEvent(new Event('visibilitychange'));
    }, visibility);
  const operations: string[] = [];
  page.on('request', (request) => operations.push(readOperation(request).operationName));

  await setVisibility('hidden');
  await setVisibility('visible');
  expect(operations).not.toContain('getInstrumentDetails');
  await setVisibility('hidden');
  // 301,000 milliseconds are one second more than five minutes. The requests follow the event with
  // a delay, hence the polling below.
  await page.clock.setSystemTime(Date.now() + 301_000);
  await setVisibility('visible');
  await expect
    .poll(() => operations)
    .toEqual(expect.arrayContaining(['getInstrumentDetails', 'timeSeries']));
});

test('a position opens its instrument, but an asset that the member has created opens nothing', async ({
  page,
}) => {
  await page.goto('/');
  await signIn(page, 'demo@example.com');
  const savings = page.getByText('Savings account');
  // Must open nothing: otherwise the next button would be out of reach, or one step back wouldn't
  // return to the list.
  await savings.click();
  await page.getByRole('button', { name: /^Apple AAPL/ }).click();
  await expect(page.getByTestId('SECURITY_TITLE')).toHaveText('Apple');
  await page.getByTestId('COMMON_BUTTONS_SCREEN_HEADER_BACK').click();
  await expect(savings).toBeInViewport();
});

test('choosing the order of the discussion scrolls to its top, also if the order stays the same', async ({
  page,
}) => {
  await page.setViewportSize({ width: 375, height: 420 });
  await open(page, APPLE);
  await page.getByTestId('SECURITY_DISCUSSIONTAB_SWITCHER').click();
  const first = page.getByText('Portfolio Feedback');
  await expect(first).toBeAttached();
  await page.mouse.move(180, 250);
  await expect(async () => {
    await page.mouse.wheel(0, 500);
    await expect(first).not.toBeInViewport({ timeout: 200 });
  }).toPass();
  // A real click would first scroll the icon into view and could bring the top back. The
  // dispatched event leaves the position alone, which the check of the first post confirms.
  await see(page, 'DISCUSSION_ICON').dispatchEvent('click');
  const choice = page.getByTestId('ACTIVITY_FILTER_RECENT');
  await expect(choice).toBeInViewport();
  await expect(first).not.toBeInViewport();
  await choice.click();
  await expect(first).toBeInViewport();
});
