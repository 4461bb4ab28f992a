import { startSandbox } from '../apps/sandbox/src/server.ts';
import { provideWebBundle } from '../scripts/web-bundle.ts';
import { type Measurement, median, PHONE, readWork } from './measurement.ts';
import { createPortfolio, type SendToApi, signIn } from './session.ts';

const POSITIONS = 200;
const ROUNDS = 8;
/** A new price is rendered within this time. */
const RENDER_MS = 300;
/** The highlight of a new price ends within this time. */
const HIGHLIGHT_MS = 4000;

/** Measures the work for a live price that changes one of many positions, and the totals. */
const measurement: Measurement = {
  title: `A live price in a portfolio of ${POSITIONS} positions`,
  async run(browser) {
    const sandbox = await startSandbox({ webFolder: await provideWebBundle() });
    const context = await browser.newContext({ viewport: PHONE, screen: PHONE });
    try {
      await fillPortfolio(await signIn(context, sandbox.url));
      const page = await context.newPage();
      await page.goto(`${sandbox.url}`);
      await page.getByTestId('PORTFOLIO').click();
      const rows = page.getByTestId('PORTFOLIO_SCREEN_POSITION');
      await rows.first().waitFor();
      await page.getByTestId('PERFORMANCE_CHART').waitFor();
      const session = await context.newCDPSession(page);
      // Processor time of the page, so that other programs don't change the result.
      await session.send('Performance.enable', { timeDomain: 'threadTicks' });

      /** Measures the work caused by `start`, without the work that the page does anyway. */
      const measure = async (time: number, start: () => Promise<unknown>) => {
        const first = await readWork(session);
        await page.waitForTimeout(time);
        const second = await readWork(session);
        await start();
        await page.waitForTimeout(time);
        return (await readWork(session)) - second - (second - first);
      };
      const works: number[] = [];
      for (let round = 0; round <= ROUNDS; round += 1) {
        await page.waitForTimeout(HIGHLIGHT_MS);
        const changed = await page.evaluateHandle(watchRows);
        const quote = { isin: symbolOf(POSITIONS), currency: 'EUR', value: 10_000 + round };
        const work = await measure(RENDER_MS, () =>
          context.request.post(`${sandbox.url}/sandbox/quotes`, { data: quote }),
        );
        const names = await changed.evaluate((seen) => [...seen].join());
        if (names !== nameOf(POSITIONS)) throw new Error(`Changed rows: ${names || 'none'}`);
        // The first round only warms up caches.
        if (round > 0) works.push(work);
      }
      return [`rendered with ${median(works).toFixed(1)} ms of work`];
    } finally {
      await context.close();
      await sandbox.close();
    }
  },
};

export default measurement;

const symbolOf = (position: number) => `_CUSTOM_art_${position}`;
const nameOf = (position: number) => `Painting ${position}`;

/** Creates a portfolio with one purchase for each position. */
async function fillPortfolio(sendToApi: SendToApi): Promise<void> {
  const dashboard = await createPortfolio('Paintings', sendToApi);
  for (let position = 1; position <= POSITIONS; position += 1) {
    const payload = {
      dashboard,
      isin: symbolOf(position),
      price: 1000 + position,
      price_currency: 'EUR',
      security_name: nameOf(position),
      timestamp: '2026-01-05T12:00:00Z',
      transaction_type: 'BUYING',
      units: 1,
    };
    await sendToApi(
      'mutation ($payload: TransactionCreateInput!) { createTransaction(payload: $payload) { id } }',
      { payload },
    );
  }
}

/** Runs in the page. Collects the names of the positions whose rows change from now on. */
function watchRows(): Set<string> {
  const seen = new Set<string>();
  const list = document.querySelector('[data-testid="PORTFOLIO_SCREEN_POSITIONS"]');
  new MutationObserver((changes) => {
    for (const { target } of changes) {
      const element = target instanceof Element ? target : target.parentElement;
      const row = element?.closest('[data-testid="PORTFOLIO_SCREEN_POSITION"]');
      const name = row?.querySelector('[data-testid="SECURITY_CARD"]')?.textContent ?? 'the list';
      seen.add(name.replace(/x1$/, ''));
    }
  }).observe(list as Element, { childList: true, characterData: true, subtree: true });
  return seen;
}
