import type { Page } from '@playwright/test';
import { startSandbox } from '../apps/sandbox/src/server.ts';
import { provideWebBundle } from '../scripts/web-bundle.ts';
import { type Measurement, PHONE, traceTasks } from './measurement.ts';
import { type SendToApi, signIn } from './session.ts';

const ROWS = 100;
const SECONDS = 4;
const IDLE_MS = 4000;

/** Measures long tasks while a watchlist with many live prices opens, updates and scrolls. */
const measurement: Measurement = {
  title: `A watchlist of ${ROWS} instruments`,
  async run(browser) {
    const sandbox = await startSandbox({ webFolder: await provideWebBundle() });
    const context = await browser.newContext({ viewport: PHONE, screen: PHONE });
    try {
      await watchAll(await signIn(context, sandbox.url));
      const page = await context.newPage();
      await page.goto(sandbox.url);
      const tab = page.getByTestId('MARKETS');
      const rows = page.getByTestId('WATCHLIST_SCREEN_POSITION');
      await tab.waitFor();
      // Waits for the remaining tasks of the start, so that they aren't measured.
      await page.waitForTimeout(IDLE_MS);

      const measure = async (name: string, work: () => Promise<unknown>) => {
        const tasks = await traceTasks(browser, page, work);
        const longest = Math.max(...tasks).toFixed(0);
        const tooLong = tasks.filter((time) => time > 50).length;
        return `${name.padEnd(14)} longest task ${longest.padStart(3)} ms   over 50 ms: ${tooLong}`;
      };
      return [
        await measure('opening', async () => {
          await tab.click();
          await rows.first().waitFor();
          await page.waitForTimeout(1000);
        }),
        await measure('live prices', () => page.waitForTimeout(SECONDS * 1000)),
        await measure('scrolling', () => scroll(page)),
      ];
    } finally {
      await context.close();
      await sandbox.close();
    }
  },
};

export default measurement;

/** Adds the first instruments of the market to the watchlist. */
async function watchAll(sendToApi: SendToApi) {
  const { instruments } = await sendToApi<{ instruments: { symbol: string }[] }>(
    'query ($limit: Int) { instruments: getInstruments(limit: $limit) { symbol } }',
    { limit: ROWS },
  );
  const add =
    'mutation ($payload: WatchlistItemAddInput!) { addWatchlistItem(payload: $payload) { isin } }';
  for (const { symbol } of instruments) await sendToApi(add, { payload: { isin: symbol } });
}

async function scroll(page: Page) {
  await page.mouse.move(PHONE.width / 2, PHONE.height / 2);
  for (let step = 0; step < 100; step += 1) {
    await page.mouse.wheel(0, 100);
    await page.waitForTimeout(16);
  }
}
