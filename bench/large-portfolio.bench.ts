import type { Browser } from '@playwright/test';
import { createMarket } from '../apps/sandbox/src/market/market.ts';
import { startSandbox } from '../apps/sandbox/src/server.ts';
import { provideWebBundle } from '../scripts/web-bundle.ts';
import { type Measurement, median, PHONE, traceTasks } from './measurement.ts';
import { type Ask, createPortfolio, signIn } from './session.ts';

const SIZES = [
  { positions: 10, transactions: 50 },
  { positions: 500, transactions: 5000 },
];
const AT_ONCE = 1000;
const ROUNDS = 5;
const SLOWNESS = 4;
/** What the start leaves for later is none of the portfolio's. */
const AT_REST = 4000;
/** Until all that follows has been drawn. */
const DRAWN = 4000;
/** After a shorter time, what was seen before is as good as new. */
const AWAY = 10_000;

/** Whether a portfolio with years of data is as quick as a new one. */
const measurement: Measurement = {
  title: `Portfolios of two sizes, with the processor slowed ${SLOWNESS} times`,
  async run(browser) {
    const webFolder = await provideWebBundle();
    const portfolios: (Awaited<ReturnType<typeof setUp>> & { visits: Visit[] })[] = [];
    try {
      for (const size of SIZES) {
        portfolios.push({ ...(await setUp(browser, webFolder, size)), visits: [] });
      }
      for (let round = 0; round <= ROUNDS; round += 1) {
        for (const portfolio of portfolios) {
          const seen = await visit(browser, portfolio);
          // The first round warms up the machine.
          if (round > 0) portfolio.visits.push(seen);
        }
      }
    } finally {
      for (const { close } of portfolios) await close();
    }
    return portfolios.flatMap(({ size, visits }) => {
      const read = (name: keyof Visit) => median(visits.map((visit) => visit[name])).toFixed(0);
      return [
        `${size.positions} positions, ${size.transactions} transactions`,
        `  first position after      ${read('opening').padStart(5)} ms`,
        `  longest task meanwhile    ${read('longestTask').padStart(5)} ms`,
        `  asked for                 ${read('questions').padStart(5)} times`,
        `  longest task on a change  ${read('longestOfChange').padStart(5)} ms`,
      ];
    });
  },
};

export default measurement;

interface Visit {
  opening: number;
  longestTask: number;
  /** How often the contents were asked for. */
  questions: number;
  longestOfChange: number;
}

type Size = (typeof SIZES)[number];

async function setUp(browser: Browser, webFolder: string, size: Size) {
  const sandbox = await startSandbox({ webFolder });
  const context = await browser.newContext({ viewport: PHONE, screen: PHONE });
  const ask = await signIn(context, sandbox.url);
  const dashboard = await createPortfolio('Years', ask);
  const trades = Array.from({ length: size.transactions }, (_, index) =>
    createTrade(dashboard, index % size.positions, Date.now() - (1 + index / 3) * DAY),
  );
  for (let start = 0; start < trades.length; start += AT_ONCE) {
    await importTrades(trades.slice(start, start + AT_ONCE), ask);
  }
  return {
    context,
    size,
    url: sandbox.url,
    buy: () => importTrades([createTrade(dashboard, 0, Date.now() - DAY)], ask),
    async close() {
      await context.close();
      await sandbox.close();
    },
  };
}

const DAY = 86_400_000;
const { instruments } = createMarket();

/** Of everything that the market has, and then of things of one's own. */
const createTrade = (dashboard: number, position: number, time: number) => {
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

const importTrades = (transactions: ReturnType<typeof createTrade>[], ask: Ask) =>
  ask(
    'mutation ($payload: TransactionImportInput!) { importTransactions(payload: $payload) { id } }',
    { payload: { transactions } },
  );

/** Opens the portfolio in a page that has just started, and again after a purchase elsewhere. */
async function visit(
  browser: Browser,
  { buy, context, url }: Awaited<ReturnType<typeof setUp>>,
): Promise<Visit> {
  const page = await context.newPage();
  const session = await context.newCDPSession(page);
  await session.send('Emulation.setCPUThrottlingRate', { rate: SLOWNESS });
  let questions = 0;
  page.on('request', (request) => {
    if (request.postData()?.includes('"operationName":"getDashboard"')) questions += 1;
  });
  await page.goto(url);
  const tab = page.getByTestId('PORTFOLIO');
  await tab.waitFor();
  await page.waitForTimeout(AT_REST);

  let opening = 0;
  const tasks = await traceTasks(browser, page, async () => {
    opening = await tab.evaluate(timeOpening);
    await page.waitForTimeout(DRAWN);
  });
  const asked = questions;

  await page.getByTestId('MARKETS').click();
  await page.waitForTimeout(AWAY);
  await buy();
  const later = await traceTasks(browser, page, async () => {
    await tab.click();
    await page.waitForTimeout(DRAWN);
  });
  if (questions === asked) throw new Error('The purchase was not noticed.');
  await page.close();
  return {
    opening,
    longestTask: Math.max(...tasks),
    questions: asked,
    longestOfChange: Math.max(...later),
  };
}

/** Runs in the page: presses the tab, and waits for the first position. */
async function timeOpening(tab: HTMLElement | SVGElement): Promise<number> {
  const start = performance.now();
  tab.dispatchEvent(new MouseEvent('click', { bubbles: true }));
  while (!document.querySelector('[data-testid="PORTFOLIO_SCREEN_POSITION"]')) {
    await new Promise(requestAnimationFrame);
  }
  return performance.now() - start;
}
