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

const APPLE = 'US0378331005';

test.use({ contextOptions: { reducedMotion: 'reduce' }, now: TRADING_TIME });

const total = (page: Page) => see(page, 'SECURITY_PRICE');
const rows = (page: Page) =>
  see(page, 'PORTFOLIO_SCREEN_POSITIONS').getByTestId('PORTFOLIO_SCREEN_POSITION');
const header = (page: Page) => see(page, 'PORTFOLIO_SCREEN_PERFORMANCE');
const headerReturn = (page: Page) => header(page).getByTestId('TOGGLEABLE_RETURN');

const open = async (page: Page, name: string) => {
  await page.goto('/login');
  await signIn(page, 'demo@example.com');
  await page.getByTestId(`PORTFOLIO_TAB_BAR_${name}`).click();
  await expect(header(page).getByRole('slider')).toBeVisible();
};

const readAmount = (text: string | null, mark = /€[\d,.]+/) =>
  Number((mark.exec(text ?? '')?.[0] ?? 'nothing').replace(/[€,%]/g, ''));

const nextSeries = (page: Page, period: string) =>
  nextTimeseries<{ value: number; cash_in: number }>(page, 'getDashboardTimeSeries', period);

test('header, list and chart show the server’s value, also after a price has changed', async ({
  page,
  request,
}) => {
  const series = nextSeries(page, 'intraday');
  await open(page, 'Long-term');
  const sums = async () => {
    const texts = await rows(page).allTextContents();
    const chart = await header(page).getByRole('slider').getAttribute('aria-valuetext');
    const amounts = texts.map((text) => readAmount(text));
    return [amounts.reduce((sum, amount) => sum + amount), readAmount(chart)];
  };
  const expectAll = async (value: number) => {
    await expect
      .poll(async () => readAmount(await total(page).textContent()))
      .toBeCloseTo(value, 1);
    // The end of the chart is updated a moment later.
    await expect(async () => {
      for (const sum of await sums()) expect(sum).toBeCloseTo(value, 0);
    }).toPass({ timeout: 15_000 });
  };
  const before = (await series).at(-1)?.value ?? 0;
  await expectAll(before);

  const apple = rows(page).filter({ hasText: 'Apple' });
  const units = Number(/x([\d.]+)€/.exec((await apple.textContent()) ?? '')?.[1]);
  const worth = readAmount(await apple.textContent());
  await request.post('/sandbox/quotes', { data: { isin: APPLE, currency: 'EUR', value: 1000 } });
  await expect(apple).toContainText(`€${Math.floor(units)},`);
  const after = before - worth + units * 1000;
  await expectAll(after);

  // Figures further down are updated when they are visible.
  const allocation = see(page, 'PORTFOLIO_SCREEN_ANALYTICS_CHART');
  await allocation.scrollIntoViewIfNeeded();
  await expect.poll(async () => readAmount(await allocation.textContent())).toBeCloseTo(after, 1);
});

test('the header shows the return of the selected period, and the value at a selected point', async ({
  page,
}) => {
  const series = nextSeries(page, 'year');
  await open(page, 'Long-term');
  const points = await series;
  const [first, last] = [points[0], points.at(-1)];
  await see(page, 'PORTFOLIO_CHART_OPTION_year').click();
  const gain = (last?.value ?? 0) - (first?.value ?? 0) - (last?.cash_in ?? 0);
  await expect
    .poll(async () => readAmount(await headerReturn(page).textContent()))
    // A loss has an icon instead of a sign.
    .toBeCloseTo(Math.abs(gain), 1);

  await header(page).getByRole('slider').focus();
  await page.keyboard.press('Home');
  await expect
    .poll(async () => readAmount(await total(page).textContent()))
    .toBeCloseTo(first?.value ?? 0, 1);
  await page.keyboard.press('Escape');
  await expect
    .poll(async () => readAmount(await total(page).textContent()))
    .toBeCloseTo(last?.value ?? 0, 1);
});

test('arrow keys select periods without changing the tab; the selected one is visible in high contrast', async ({
  page,
}) => {
  await open(page, 'Long-term');
  const period = (name: string) => see(page, `PORTFOLIO_CHART_OPTION_${name}`);
  await period('year').click();
  await page.keyboard.press('ArrowRight');
  await expect(period('all')).toBeFocused();
  await page.keyboard.press('ArrowRight');
  await expect(period('intraday')).toBeFocused();

  const add = see(page, 'PORTFOLIO_SCREEN_ADD_NEW_TRANSACTION_CTA');
  await add.focus();
  await page.keyboard.press('ArrowRight');
  // Long enough for a change of the tab.
  await page.waitForTimeout(300);
  await expect(add).toBeFocused();

  await page.emulateMedia({ forcedColors: 'active' });
  const getColor = (name: string) =>
    period(name).evaluate((element) => getComputedStyle(element).backgroundColor);
  expect(await getColor('year')).not.toBe(await getColor('all'));
});

test('a reload keeps the order, period and type of returns, but shows hidden amounts again', async ({
  page,
}) => {
  await open(page, 'Long-term');
  const choose = async (option: string) => {
    await see(page, 'PORTFOLIO_FILTERS_BUTTON').click();
    await page.getByRole('radio', { name: option }).click();
    await expect(page.getByRole('radio')).toHaveCount(0);
  };
  await choose('Since buy');
  await choose('Relative return');
  await headerReturn(page).click();

  const expectChoices = async () => {
    await expect(see(page, 'PORTFOLIO_FILTERS_BUTTON')).toHaveText('Since buy');
    await expect(headerReturn(page)).toContainText('%');
    const returns = await rows(page).getByTestId('TOGGLEABLE_RETURN').allTextContents();
    const amounts = returns.map((text) => readAmount(text, /[\d,.]+%/));
    expect(amounts.length).toBeGreaterThan(5);
    // Losses have an icon instead of a sign, and come last.
    expect(amounts[0]).toBe(Math.max(...amounts));
  };
  await expectChoices();
  await page.reload();
  await page.getByTestId('PORTFOLIO_TAB_BAR_Long-term').click();
  await expect(header(page).getByRole('slider')).toBeVisible();
  await expectChoices();

  await see(page, 'PORTFOLIO_VISIBILITY_SWICHER').click();
  await expect(total(page)).toHaveCount(0);
  for (const text of await rows(page).allTextContents()) expect(text).not.toMatch(/€|x\d/);
  await page.reload();
  await expect(total(page)).toBeVisible();
});

test('shows the value before the chart has loaded, and later content causes no layout shift', async ({
  page,
}) => {
  await open(page, 'Long-term');
  await page.addInitScript(() => {
    const shifts: string[] = [];
    Object.assign(globalThis, { shifts });
    new PerformanceObserver((list) => {
      for (const { startTime, ...shift } of list.getEntries().map((entry) => entry.toJSON())) {
        shifts.push(`${startTime}: ${shift.value}`);
      }
    }).observe({ type: 'layout-shift', buffered: true });
  });
  const contents = Promise.withResolvers<void>();
  const series = Promise.withResolvers<void>();
  await page.route('/', async (route) => {
    const { operationName } = route.request().postDataJSON() ?? {};
    if (operationName === 'getAggregatedDashboard') await contents.promise;
    if (operationName === 'getDashboardAggregatedTimeSeries') await series.promise;
    await route.fallback();
  });
  await page.reload();
  await expect(see(page, 'PORTFOLIO_CHART_SKELETON')).toBeVisible();
  contents.resolve();
  await expect(total(page)).toBeVisible();
  await expect(see(page, 'PORTFOLIO_CHART_SKELETON')).toBeVisible();
  // The gain depends on today's deposits and withdrawals, which are part of the chart's data.
  await expect(headerReturn(page)).not.toContainText('€');
  series.resolve();
  await expect(header(page).getByRole('slider')).toBeVisible();
  await expect(headerReturn(page)).toContainText('€');
  await expect(see(page, 'TRANSACTIONS_TRANSACTION').first()).toBeAttached();
  expect(await page.evaluate('shifts')).toEqual([]);
});

test('loads only the visible portfolio, and can repeat a failed request', async ({
  page,
  nextAnswers,
}) => {
  const asked: string[] = [];
  page.on('request', (request) => {
    const { operationName, variables } = readOperation(request);
    if (operationName === 'getDashboard') asked.push(variables.uuid);
  });
  await page.goto('/login');
  await signIn(page, 'demo@example.com');
  await expect(header(page).getByRole('slider')).toBeVisible();
  expect(asked).toEqual([]);

  await nextAnswers({ operation: 'getDashboard', kind: 'network', times: 1 });
  await page.getByTestId('PORTFOLIO_TAB_BAR_Dividends').click();
  await page.getByRole('button', { name: 'Try again' }).click();
  await expect(rows(page).filter({ hasText: 'Coca-Cola' })).toBeVisible();
  expect(new Set(asked).size).toBe(1);
});

test('can load the list of portfolios again after a failure', async ({ page }) => {
  await page.route('/', (route) =>
    route.request().postData()?.includes('getDashboards') ? route.abort() : route.fallback(),
  );
  await page.goto('/login');
  await signIn(page, 'demo@example.com');
  const retry = page.getByRole('button', { name: 'Try again' });
  await expect(retry).toBeVisible();
  await page.unroute('/');
  await retry.click();
  await expect(total(page)).toBeVisible();
});

test('can load a chart again after a failure', async ({ page }) => {
  let failures = 0;
  await page.route('/', (route) => {
    if (!route.request().postData()?.includes('TimeSeries(')) return route.fallback();
    failures += 1;
    return route.abort();
  });
  await page.goto('/login');
  await signIn(page, 'demo@example.com');
  await expect(total(page)).toBeVisible();
  const retry = page.getByRole('button', { name: 'Try again' });
  await expect(retry).toBeVisible();
  // The application repeats each request once by itself. Waits for that, because it replaces the
  // button.
  await expect(async () => {
    const before = failures;
    await page.waitForTimeout(500);
    expect(failures).toBe(before);
  }).toPass();
  await page.unroute('/');
  await retry.click();
  await expect(header(page).getByRole('slider')).toBeVisible();
  await expect(see(page, 'PORTFOLIO_CHART_OPTION_year')).toBeEnabled();
});

test('long figures of a position don’t overlap', async ({ page }) => {
  await page.route('/', async (route) => {
    const { operationName } = route.request().postDataJSON() ?? {};
    if (operationName !== 'getAggregatedDashboard') return route.fallback();
    const response = await route.fetch();
    const { data } = await response.json();
    for (const position of data.dashboard.positions) position.units *= 12_345_678.9;
    await route.fulfill({ response, json: { data } });
  });
  await page.goto('/login');
  await signIn(page, 'demo@example.com');
  const row = rows(page).filter({ hasText: 'Bitcoin' });
  const parts = [/^BTC$/, /^x/, /^€[\d,.]+$/].map((text) => row.getByText(text).first());
  const [ticker, units, value] = await Promise.all(parts.map((part) => part.boundingBox()));
  expect(ticker?.width).toBeGreaterThan(15);
  expect(units?.x).toBeGreaterThan((ticker?.x ?? 0) + (ticker?.width ?? 0));
  expect(value?.x).toBeGreaterThan((units?.x ?? 0) + (units?.width ?? 0));
});

test('a page that stays open overnight shows the new day', async ({ context, page, request }) => {
  const evening = '2026-03-04T22:50:00Z';
  await request.post('/sandbox/clock', { data: { now: evening } });
  await page.clock.install({ time: evening });
  await page.goto('/login');
  await signIn(page, 'demo@example.com');
  const read = async (one: Page) => {
    await expect(headerReturn(one)).toContainText('€');
    const figures = [total(one), headerReturn(one), rows(one).first()];
    return Promise.all(figures.map((figure) => figure.textContent()));
  };
  const [before] = await read(page);

  await request.post('/sandbox/clock', { data: { now: '2026-03-05T09:00:00Z' } });
  await page.clock.fastForward('10:10:00');
  await expect(total(page)).not.toHaveText(before ?? '');
  const reopened = await context.newPage();
  await reopened.goto('/');
  // The returns change later than the total, because they come from other requests.
  await expect(async () => expect(await read(page)).toEqual(await read(reopened))).toPass();
});

test('a position opens its instrument, and going back keeps the scroll position', async ({
  page,
}) => {
  await open(page, 'Long-term');
  const row = rows(page).filter({ hasText: 'Microsoft' });
  await row.scrollIntoViewIfNeeded();
  const place = await row.boundingBox();
  await row.getByTestId('SECURITY_CARD').click();
  await expect(see(page, 'SECURITY_TITLE')).toHaveText('Microsoft');
  await see(page, 'COMMON_BUTTONS_SCREEN_HEADER_BACK').click();
  await expect(row).toBeVisible();
  expect(await row.boundingBox()).toEqual(place);
});

test('a new member can create a first portfolio', async ({ page }) => {
  // So high that the first ten brokers fit on the screen.
  await page.setViewportSize({ width: 375, height: 1000 });
  await page.goto('/login');
  await signIn(page, 'new@example.com');
  await page.getByTestId('PORTFOLIO').click();
  await expect(page.getByRole('heading', { name: 'All your assets in one place' })).toBeVisible();
  await page.getByTestId('PORTFOLIO_SCREEN_ACTIONS_BUTTON').click();
  await page.getByRole('tab', { name: 'Brokers' }).click();
  const bank = page.getByText('Deutsche Bank');
  await see(page, 'BROKER').first().hover();
  await expect(async () => {
    await page.mouse.wheel(0, 400);
    await expect(bank).toBeVisible({ timeout: 500 });
  }).toPass();
  await bank.click();
  await expect(page.getByRole('heading', { name: 'Import Options' })).toBeVisible();
});
