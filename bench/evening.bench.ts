import type { CDPSession, Page } from '@playwright/test';
import { startSandbox } from '../apps/sandbox/src/server.ts';
import { provideBrowser } from '../scripts/browser.ts';
import { provideWebBundle } from '../scripts/web-bundle.ts';
import { type Measurement, PHONE } from './measurement.ts';
import { beSignedIn, openSession } from './session.ts';

const ROUNDS = 8;
/** Passes in the page after each round: an hour in all. */
const PAUSE = (60 * 60_000) / ROUNDS;
const AT_REST = 2000;
const GLANCE = 300;

/** A tab, what it shows at its start, and where one goes from there: tap by tap, and back. */
const WALK: readonly [tab: string, start: string, ...visits: string[][]][] = [
  [
    'FEED',
    'HOME_SCREEN',
    ['ACTIVITY_TAB_RECENT', 'POST_DESCRIPTION', 'COMMENT_ANSWER_BUTTON'],
    ['activityHeaderProfile', 'PROFILE_SCREEN_PORTFOLIO_TAB'],
    ['HOME_SCREEN_NOTIFICATION_BUTTON'],
    ['CREATE_NEW_POST'],
  ],
  ['SEARCH', 'SEARCH_MAIN_INPUT', ['SEARCH_SUGGESTED_INSTRUMENTS']],
  ['MARKETS', 'WATCHLIST_SCREEN'],
  ['PROFILE', 'USER_PROFILE_SCREEN', ['PROFILE_SCREEN_APP_SETTINGS_BUTTON']],
  [
    'PORTFOLIO',
    'PORTFOLIO_SCREEN',
    ['SECURITY_CARD', 'SECURITY_PORTFOLIOTAB_SWITCHER', 'SECURITY_DISCUSSIONTAB_SWITCHER'],
    ['PORTFOLIO_SCREEN_ANALYTICS_BUTTON', 'PORTFOLIO_SCREEN_ANALYTICS_TAB_SECTORS'],
    ['DIVIDENDS_BUTTON'],
    ['PORTFOLIO_SCREEN_ADD_NEW_TRANSACTION_CTA'],
  ],
];

/**
 * Machine code comes and goes as the browser sees fit, and would hide what the page itself keeps.
 */
const PLAIN = '--js-flags=--no-opt --no-maglev --no-sparkplug --no-flush-bytecode';

/** What an evening leaves behind in the page. */
const measurement: Measurement = {
  title: `An hour's walk through every screen, ${ROUNDS} times`,
  async run(shared) {
    const executablePath = await provideBrowser();
    const browser = await shared.browserType().launch({ executablePath, args: [PLAIN] });
    const sandbox = await startSandbox({ webFolder: await provideWebBundle() });
    const context = await browser.newContext({
      baseURL: sandbox.url,
      viewport: PHONE,
      screen: PHONE,
    });
    try {
      await context.clock.install();
      await context.addInitScript(countTimers);
      await context.addInitScript(beSignedIn, await openSession(sandbox.url, 'demo@example.com'));
      // The newest post has answers.
      await context.request.post('/sandbox/thread', { data: { count: 25 } });
      const page = await context.newPage();
      const countPrices = watchPrices(page);
      const session = await context.newCDPSession(page);
      await session.send('Performance.enable');
      await page.goto('/');

      const rounds: Awaited<ReturnType<typeof weigh>>[] = [];
      while (rounds.length < ROUNDS) {
        await walk(page);
        rounds.push({ ...(await weigh(session, page)), prices: countPrices() });
      }
      // Charts are kept point by point once they are read again: the second round tells of that.
      const shown = [rounds[0], rounds[1], rounds.at(-1)];
      return [
        `${'after round'.padEnd(14)}${[1, 2, ROUNDS].map((round) => String(round).padStart(8)).join('')}`,
        ...Object.keys(rounds[0] ?? {}).map(
          (name) =>
            name.padEnd(14) +
            shown.map((round) => (round?.[name] ?? Number.NaN).toFixed(0).padStart(8)).join(''),
        ),
      ];
    } finally {
      await browser.close();
      await sandbox.close();
    }
  },
};

export default measurement;

declare global {
  interface Window {
    timers: Set<unknown>;
  }
}

/** Runs in the page, before the application: keeps the timers that are still to come. */
function countTimers(): void {
  const { setTimeout, setInterval, clearTimeout, clearInterval } = window;
  window.timers = new Set();
  const keep = (timer: unknown) => {
    window.timers.add(timer);
    return timer;
  };
  const drop = (clear: (timer?: number) => void) => (timer?: number) => {
    window.timers.delete(timer);
    clear(timer);
  };
  const once = (work: (...values: unknown[]) => void, time?: number, ...values: unknown[]) => {
    const timer = setTimeout(() => {
      window.timers.delete(timer);
      work(...values);
    }, time);
    return keep(timer);
  };
  const often = (...values: Parameters<typeof setInterval>) => keep(setInterval(...values));
  Object.assign(window, {
    setTimeout: once,
    setInterval: often,
    clearTimeout: drop(clearTimeout),
    clearInterval: drop(clearInterval),
  });
}

/** Gives how many live prices the page has asked for and not yet done without. */
function watchPrices(page: Page): () => number {
  const wanted = new Set<string>();
  page.on('websocket', (socket) => {
    socket.on('close', () => wanted.clear());
    socket.on('framesent', ({ payload }) => {
      const { type, items } = JSON.parse(String(payload));
      for (const item of items) {
        if (type === 'subscribe') wanted.add(JSON.stringify(item));
        else wanted.delete(JSON.stringify(item));
      }
    });
  });
  return () => wanted.size;
}

/** Goes everywhere once, and puts the phone away for a while where it ends. */
async function walk(page: Page): Promise<void> {
  const see = (id: string) =>
    page.locator(`[data-testid="${id}"]:visible:not([aria-hidden="true"] *)`).first();
  for (const [tab, start, ...visits] of WALK) {
    await see(tab).dispatchEvent('click');
    await see(start).waitFor();
    for (const taps of visits) {
      for (const id of taps) {
        await see(id).dispatchEvent('click');
        await page.waitForTimeout(GLANCE);
      }
      while (!(await see(start).isVisible())) {
        await page.goBack();
        await page.waitForTimeout(GLANCE);
      }
    }
  }
  await page.evaluate(show, 'hidden');
  await page.clock.runFor(PAUSE);
  await page.evaluate(show, 'visible');
  await page.waitForTimeout(AT_REST);
}

/** Runs in the page: as when something else comes before it, or goes again. */
function show(value: string): void {
  Object.defineProperty(document, 'visibilityState', { configurable: true, value });
  document.dispatchEvent(new Event('visibilitychange'));
}

/** What is left once everything has been thrown away that nobody holds. */
async function weigh(session: CDPSession, page: Page): Promise<Record<string, number>> {
  // What only the first time lets go of is thrown away the second time.
  for (let time = 0; time < 2; time += 1) await session.send('HeapProfiler.collectGarbage');
  const { metrics } = await session.send('Performance.getMetrics');
  const read = (name: string) =>
    metrics.find((metric) => metric.name === name)?.value ?? Number.NaN;
  return {
    'memory in kB': read('JSHeapUsedSize') / 1000,
    listeners: read('JSEventListeners'),
    nodes: read('Nodes'),
    timers: await page.evaluate(() => window.timers.size),
  };
}
