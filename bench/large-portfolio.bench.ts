/*
 * Opens a small and a large portfolio in a real browser and compares the delays that a user would
 * notice. Each size gets its own sandbox and browser context, which stay open over all rounds,
 * while each visit loads the application in a new page. A visit traces the opening, then leaves
 * the tab, buys something through the API and traces the return. The medians of the visits become
 * the printed lines.
 */
import type { Browser } from '@playwright/test';
import { createMarket } from '../apps/sandbox/src/market/market.ts';
import { startSandbox } from '../apps/sandbox/src/server.ts';
import { provideWebBundle } from '../scripts/web-bundle.ts';
import { type Measurement, median, PHONE, traceTasks } from './measurement.ts';
import { createPortfolio, type SendToApi, signIn } from './session.ts';

const SIZES = [
  { positions: 10, transactions: 50 },
  { positions: 500, transactions: 5000 },
];
const BATCH_SIZE = 1000;
const ROUNDS = 5;
const CPU_SLOWDOWN = 4;
/** The remaining tasks of the start end within this time, so that they aren't measured. */
const IDLE_MS = 4000;
/** The whole portfolio is rendered within this time. */
const RENDER_MS = 4000;
/** The application refetches a portfolio only when it was left for longer than this. */
const AWAY_MS = 10_000;

/** Compares how fast a large and a small portfolio open. */
const measurement: Measurement = {
  title: `Portfolios of two sizes, with the processor slowed ${CPU_SLOWDOWN} times`,
  async run(browser) {
    const webFolder = await provideWebBundle();
    const portfolios: (Awaited<ReturnType<typeof setUp>> & { visits: Visit[] })[] = [];
    try {
      for (const size of SIZES) {
        portfolios.push({ ...(await setUp(browser, webFolder, size)), visits: [] });
      }
      // Runs six rounds and keeps five. Both sizes are visited in each round, so that a slower
      // phase of the computer affects both instead of distorting the comparison.
      for (let round = 0; round <= ROUNDS; round += 1) {
        for (const portfolio of portfolios) {
          const result = await visit(browser, portfolio);
          // The first round only warms up caches.
          if (round > 0) portfolio.visits.push(result);
        }
      }
    } finally {
      // Also runs when a visit throws, so that no context or server stays open.
      for (const { close } of portfolios) await close();
    }
    return portfolios.flatMap(({ size, visits }) => {
      const read = (name: keyof Visit) => median(visits.map((visit) => visit[name])).toFixed(0);
      return [
        `${size.positions} positions, ${size.transactions} transactions`,
        `  first position after      ${read('opening').padStart(5)} ms`,
        `  longest task meanwhile    ${read('longestTask').padStart(5)} ms`,
        `  requested                 ${read('requests').padStart(5)} times`,
        `  longest task on a change  ${read('longestOfChange').padStart(5)} ms`,
      ];
    });
  },
};

export default measurement;

interface Visit {
  opening: number;
  longestTask: number;
  /** How often the portfolio was requested while it opened. */
  requests: number;
  longestOfChange: number;
}

type Size = (typeof SIZES)[number];

async function setUp(browser: Browser, webFolder: string, size: Size) {
  const sandbox = await startSandbox({ webFolder });
  const context = await browser.newContext({ viewport: PHONE, screen: PHONE });
  const sendToApi = await signIn(context, sandbox.url);
  const dashboard = await createPortfolio('Years', sendToApi);
  // Spreads the purchases evenly over the positions, three a day, going back from yesterday. With
  // 5000 transactions the last index is 4999, which lies about 1667 days back; with 50 it is about
  // 17 days.
  const trades = Array.from({ length: size.transactions }, (_, index) =>
    createTrade(dashboard, index % size.positions, Date.now() - (1 + index / 3) * DAY_MS),
  );
  // Sent one after the other: 5000 transactions take five requests, 50 take one.
  for (let start = 0; start < trades.length; start += BATCH_SIZE) {
    await importTrades(trades.slice(start, start + BATCH_SIZE), sendToApi);
  }
  return {
    context,
    size,
    url: sandbox.url,
    // Adds to position 0, which exists in both sizes, so the number of positions stays the same.
    // Each visit leaves one more transaction behind: the small portfolio has 55 when the sixth
    // visit opens it.
    buy: () => importTrades([createTrade(dashboard, 0, Date.now() - DAY_MS)], sendToApi),
    async close() {
      await context.close();
      await sandbox.close();
    },
  };
}

const DAY_MS = 86_400_000;
const { instruments } = createMarket();

/**
 * Buys an instrument of the market, or if there are not enough, an asset that the member has
 * created.
 */
const createTrade = (dashboard: number, position: number, time: number) => {
  // Undefined once `position` is past the end of the market's list; the fallbacks below then
  // describe the created asset.
  const instrument = instruments[position];
  return {
    dashboard,
    isin: instrument?.symbol ?? `_CUSTOM_art_${position}`,
    price: 100 + position,
    price_currency: instrument?.currency ?? 'EUR',
    security_name: instrument?.name ?? `Painting ${position}`,
    timestamp: new Date(time).toISOString(),
    transaction_type: 'BUYING',
    units: 1,
  };
};

const importTrades = (transactions: ReturnType<typeof createTrade>[], sendToApi: SendToApi) =>
  sendToApi(
    'mutation ($payload: TransactionImportInput!) { importTransactions(payload: $payload) { id } }',
    { payload: { transactions } },
  );

/** Opens the portfolio after the start, and again after a purchase on another device. */
async function visit(
  browser: Browser,
  { buy, context, url }: Awaited<ReturnType<typeof setUp>>,
): Promise<Visit> {
  const page = await context.newPage();
  const session = await context.newCDPSession(page);
  // Applies to this page only, so each visit has to set it again, and before loading, so that the
  // start is slowed as well.
  await session.send('Emulation.setCPUThrottlingRate', { rate: CPU_SLOWDOWN });
  let requests = 0;
  page.on('request', (request) => {
    if (request.postData()?.includes('"operationName":"getDashboard"')) requests += 1;
  });
  await page.goto(url);
  const tab = page.getByTestId('PORTFOLIO');
  await tab.waitFor();
  await page.waitForTimeout(IDLE_MS);

  // Assigned inside the callback, because `traceTasks` returns only the durations of the tasks.
  let opening = 0;
  const tasks = await traceTasks(browser, page, async () => {
    opening = await tab.evaluate(timeOpening);
    await page.waitForTimeout(RENDER_MS);
  });
  // Kept before the tab is left, as the listener goes on counting and the return adds further
  // requests.
  const requestsOfOpening = requests;

  await page.getByTestId('MARKETS').click();
  await page.waitForTimeout(AWAY_MS);
  // Bought while another tab is shown and before tracing starts, so that the trace covers the
  // return to the portfolio and not the import.
  await buy();
  const later = await traceTasks(browser, page, async () => {
    await tab.click();
    await page.waitForTimeout(RENDER_MS);
  });
  // Without a refetch, the second trace would show a plain change of tabs and `longestOfChange`
  // would look too good.
  if (requests === requestsOfOpening) throw new Error('The portfolio wasn’t refetched');
  await page.close();
  return {
    opening,
    longestTask: Math.max(...tasks),
    requests: requestsOfOpening,
    longestOfChange: Math.max(...later),
  };
}

/** Runs in the page. Presses the tab, and waits for the first position. */
async function timeOpening(tab: HTMLElement | SVGElement): Promise<number> {
  // The clock starts in the page itself, so the time excludes the way from the test process to the
  // browser. Playwright sends only the source of this function, so it can't use anything else from
  // this module.
  const start = performance.now();
  tab.dispatchEvent(new MouseEvent('click', { bubbles: true }));
  while (!document.querySelector('[data-testid="PORTFOLIO_SCREEN_POSITION"]')) {
    // Checks once per frame, so the result is accurate to about one frame.
    await new Promise(requestAnimationFrame);
  }
  return performance.now() - start;
}
