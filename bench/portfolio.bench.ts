import { startSandbox } from '../apps/sandbox/src/server.ts';
import { provideWebBundle } from '../scripts/web-bundle.ts';
import { type Measurement, median, PHONE, readWork } from './measurement.ts';
import { type Ask, createPortfolio, signIn } from './session.ts';

const POSITIONS = 200;
const ROUNDS = 8;
/** Milliseconds until a price has been drawn, and until its light is out and the next one may come. */
const DRAWN = 300;
const AT_REST = 4000;

/** What a live price costs that moves one of many positions, and the totals with it. */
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
      // Its own time, whatever else the machine does.
      await session.send('Performance.enable', { timeDomain: 'threadTicks' });

      /** What is done meanwhile, less what is done anyway. */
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
        await page.waitForTimeout(AT_REST);
        const changed = await page.evaluateHandle(watchRows);
        const quote = { isin: symbolOf(POSITIONS), currency: 'EUR', value: 10_000 + round };
        const work = await measure(DRAWN, () =>
          context.request.post(`${sandbox.url}/sandbox/quotes`, { data: quote }),
        );
        const names = await changed.evaluate((seen) => [...seen].join());
        if (names !== nameOf(POSITIONS)) throw new Error(`Drawn were: ${names || 'no rows'}.`);
        // The first round warms up the machine.
        if (round > 0) works.push(work);
      }
      return [`drawn after ${median(works).toFixed(1)} ms of work`];
    } finally {
      await context.close();
      await sandbox.close();
    }
  },
};

export default measurement;

const symbolOf = (position: number) => `_CUSTOM_art_${position}`;
const nameOf = (position: number) => `Painting ${position}`;

/** Buys one of each thing. */
async function fillPortfolio(ask: Ask): Promise<void> {
  const dashboard = await createPortfolio('Paintings', ask);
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
    await ask(
      'mutation ($payload: TransactionCreateInput!) { createTransaction(payload: $payload) { id } }',
      { payload },
    );
  }
}

/** Collects the names of the positions whose rows change from now on. Runs in the page. */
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
