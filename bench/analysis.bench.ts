/*
 * Fills a new portfolio with random transactions, then times its analysis screens in a browser.
 * Each screen is opened and left several times; a round gives the time until the content is
 * visible and the longest task. Afterwards, slices of the allocation chart are pressed, for which
 * just the tasks are measured. The printed figures are medians over the rounds.
 */
import type { Page } from '@playwright/test';
import { createRandomTrades } from '../apps/sandbox/src/figures/testing/random-trades.ts';
import { createMarket } from '../apps/sandbox/src/market/market.ts';
import { startSandbox } from '../apps/sandbox/src/server.ts';
import { provideWebBundle } from '../scripts/web-bundle.ts';
import { type Measurement, median, PHONE, traceTasks } from './measurement.ts';
import { createPortfolio, type SendToApi, signIn } from './session.ts';

const COUNT = 10_000;
const BATCH_SIZE = 1000;
const ROUNDS = 5;

/** The button that opens each screen, and an element that is shown when its figures have loaded. */
const SCREENS = [
  ['Performance', 'PORTFOLIO_SCREEN_REALIZED_RETURNS_BUTTON', 'PERFORMANCE_TABVIEW'],
  ['Dividends', 'DIVIDENDS_BUTTON', 'DIVIDENDS_BAR_CHART'],
  ['Allocation', 'PORTFOLIO_SCREEN_ANALYTICS_BUTTON', 'PORTFOLIO_ANALYTICS_TABVIEW'],
] as const;

/**
 * Measures how long the analysis of many transactions takes to open, and how long it blocks the
 * page.
 */
const measurement: Measurement = {
  title: `The analysis of ${COUNT.toLocaleString('en')} transactions`,
  async run(browser) {
    const sandbox = await startSandbox({ webFolder: await provideWebBundle() });
    const context = await browser.newContext({ viewport: PHONE, screen: PHONE });
    try {
      // The transactions are stored before the page opens, so its first load already includes
      // them.
      await trade(await signIn(context, sandbox.url));
      const page = await context.newPage();
      await page.goto(sandbox.url);
      await page.getByTestId('PORTFOLIO').click();
      await page.getByTestId('PORTFOLIO_TAB_BAR_Trades').click();
      const lines: string[] = [];
      const addLine = (name: string, result: string, tasks: number[]) =>
        lines.push(`${name.padEnd(12)} ${result}   longest task ${inMs(tasks)}`);
      for (const [name, button, content] of SCREENS) {
        const times: number[] = [];
        const tasks: number[] = [];
        for (let round = 0; round < ROUNDS; round += 1) {
          const opener = see(page, button);
          // After the first round, this waits until going back has made the button visible again.
          await opener.waitFor();
          const work = async () => {
            // The click and the clock both run inside the page, while the trace around them
            // records the tasks.
            times.push(await opener.evaluate(timeOpening, content));
            // Also measures the tasks for content that is rendered later.
            await page.waitForTimeout(1500);
          };
          // Keeps one number per round, the longest task, so that the median later compares rounds
          // and not single tasks.
          tasks.push(Math.max(...(await traceTasks(browser, page, work))));
          await see(page, 'COMMON_BUTTONS_SCREEN_HEADER_BACK').click();
        }
        addLine(name, `shown after ${inMs(times)}`, tasks);
      }
      await see(page, 'PORTFOLIO_SCREEN_ANALYTICS_BUTTON').click();
      await see(page, 'PORTFOLIO_SCREEN_ANALYTICS_TAB_POSITIONS').click();
      // Lets the tab finish rendering, so that this work doesn't count towards the first slice.
      await page.waitForTimeout(1500);
      const tasks: number[] = [];
      // The sides alternate so that each press after the first has to scroll the list across its
      // whole length again.
      for (const side of ['left', 'right', 'left', 'right', 'left'] as const) {
        const work = () => chooseSlice(page, side);
        tasks.push(Math.max(...(await traceTasks(browser, page, work))));
      }
      addLine('A slice', 'pressed            ', tasks);
      return lines;
    } finally {
      // The page goes first, while its server still runs. Both are closed even if a round fails.
      await context.close();
      await sandbox.close();
    }
  },
};

export default measurement;

/**
 * An id can also match hidden elements, which must be neither pressed nor waited for.
 */
const see = (page: Page, id: string) => page.getByTestId(id).filter({ visible: true }).first();

/**
 * Pads to four digits to align the columns: a median of 87.6 becomes `  88 ms`.
 */
const inMs = (times: number[]) => `${median(times).toFixed(0).padStart(4)} ms`;

/** Presses a slice at one end of the chart, which scrolls the list from one end to the other. */
async function chooseSlice(page: Page, side: 'left' | 'right'): Promise<void> {
  const chart = see(page, 'PORTFOLIO_SCREEN_ANALYTICS_CHART');
  const { height = 0, width = 0 } = (await chart.boundingBox()) ?? {};
  // Presses 8 pixels from the left or right edge and 4 above the bottom. In a chart 300 wide, that
  // is x = 8 or x = 292.
  await chart.click({ position: { x: side === 'left' ? 8 : width - 8, y: height - 4 } });
  await page.waitForTimeout(1500);
}

/**
 * Presses the button, and waits for the content. Runs in the page, to measure without Playwright's
 * delays.
 */
function timeOpening(button: HTMLElement | SVGElement, content: string): Promise<number> {
  // Read before the event is dispatched, because the click handlers run synchronously and belong
  // to the measured time.
  const start = performance.now();
  button.dispatchEvent(new MouseEvent('click', { bubbles: true }));
  return new Promise((resolve) => {
    const check = () => {
      const found = document.querySelectorAll(`[data-testid="${content}"]`);
      // Being in the document isn't enough, since an element can be mounted but hidden.
      if ([...found].some((element) => element.checkVisibility())) {
        resolve(performance.now() - start);
      } else {
        requestAnimationFrame(check);
      }
    };
    // Checks at once, in case the click has already rendered the content, and then once per frame.
    check();
  });
}

/** Creates a portfolio with transactions of ten years in all instruments of the market. */
async function trade(sendToApi: SendToApi): Promise<void> {
  // The result is attached to every transaction below, so the portfolio must exist before the
  // first import.
  const dashboard = await createPortfolio('Trades', sendToApi);
  const now = Date.now();
  const trades = createRandomTrades(createMarket(), {
    count: COUNT,
    from: new Date(now - 3650 * 86_400_000).toISOString().slice(0, 10),
    seed: 1,
    until: new Date(now).toISOString().slice(0, 10),
  });
  // Sends ten batches, starting at 0, 1000 and so on up to 9000. Each waits for the one before.
  for (let start = 0; start < COUNT; start += BATCH_SIZE) {
    const transactions = trades.slice(start, start + BATCH_SIZE).map((given) => ({
      ...given,
      costs: Number(given.costs),
      dashboard,
      price: Number(given.price),
      taxes: Number(given.taxes),
      units: Number(given.units),
    }));
    await sendToApi(
      'mutation ($payload: TransactionImportInput!) { importTransactions(payload: $payload) { id } }',
      { payload: { transactions } },
    );
  }
}
