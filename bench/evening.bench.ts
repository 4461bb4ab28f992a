import type { CDPSession, Page } from '@playwright/test';
import { startSandbox } from '../apps/sandbox/src/server.ts';
import { provideBrowser } from '../scripts/browser.ts';
import { provideWebBundle } from '../scripts/web-bundle.ts';
import { type Measurement, PHONE } from './measurement.ts';
import { openSession, storeSession } from './session.ts';

const ROUNDS = 8;
/** The page's clock advances by this time after each round: by an hour in total. */
const PAUSE_MS = (60 * 60_000) / ROUNDS;
const IDLE_MS = 2000;
const VIEW_MS = 300;

/**
 * Each tab with an element of its first screen, and lists of elements to press one after the other.
 */
const TOUR: readonly [tab: string, start: string, ...visits: string[][]][] = [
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
 * Without compiled code, whose size changes at any time and would hide the memory that the page
 * uses.
 */
const WITHOUT_COMPILER = '--js-flags=--no-opt --no-maglev --no-sparkplug --no-flush-bytecode';

/** Measures whether memory, listeners, elements and timers grow during an hour of use. */
const measurement: Measurement = {
  title: `An hour of use, with ${ROUNDS} rounds through all screens`,
  async run(shared) {
    const executablePath = await provideBrowser();
    const browser = await shared.browserType().launch({ executablePath, args: [WITHOUT_COMPILER] });
    const sandbox = await startSandbox({ webFolder: await provideWebBundle() });
    const context = await browser.newContext({
      baseURL: sandbox.url,
      viewport: PHONE,
      screen: PHONE,
    });
    try {
      await context.clock.install();
      await context.addInitScript(countTimers);
      await context.addInitScript(storeSession, await openSession(sandbox.url, 'demo@example.com'));
      // So that the newest post has answers.
      await context.request.post('/sandbox/thread', { data: { count: 25 } });
      const page = await context.newPage();
      const countPrices = watchPrices(page);
      const session = await context.newCDPSession(page);
      await session.send('Performance.enable');
      await page.goto('/');

      const rounds: Awaited<ReturnType<typeof readUsage>>[] = [];
      while (rounds.length < ROUNDS) {
        await visitScreens(page);
        rounds.push({ ...(await readUsage(session, page)), prices: countPrices() });
      }
      // The second round is shown as well, because the cache stores charts when they are read
      // again.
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

/** Runs in the page, before the application. Records the active timers. */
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

/** Returns a function that counts the live prices to which the page is subscribed. */
function watchPrices(page: Page): () => number {
  const subscribed = new Set<string>();
  page.on('websocket', (socket) => {
    socket.on('close', () => subscribed.clear());
    socket.on('framesent', ({ payload }) => {
      const { type, items } = JSON.parse(String(payload));
      for (const item of items) {
        if (type === 'subscribe') subscribed.add(JSON.stringify(item));
        else subscribed.delete(JSON.stringify(item));
      }
    });
  });
  return () => subscribed.size;
}

/** Opens all screens once, and then hides the page for a while. */
async function visitScreens(page: Page): Promise<void> {
  const see = (id: string) =>
    page.locator(`[data-testid="${id}"]:visible:not([aria-hidden="true"] *)`).first();
  for (const [tab, start, ...visits] of TOUR) {
    await see(tab).dispatchEvent('click');
    await see(start).waitFor();
    for (const taps of visits) {
      for (const id of taps) {
        await see(id).dispatchEvent('click');
        await page.waitForTimeout(VIEW_MS);
      }
      while (!(await see(start).isVisible())) {
        await page.goBack();
        await page.waitForTimeout(VIEW_MS);
      }
    }
  }
  await page.evaluate(setVisibility, 'hidden');
  await page.clock.runFor(PAUSE_MS);
  await page.evaluate(setVisibility, 'visible');
  await page.waitForTimeout(IDLE_MS);
}

/** Runs in the page. Simulates that the user hides the page or returns to it. */
function setVisibility(value: string): void {
  Object.defineProperty(document, 'visibilityState', { configurable: true, value });
  document.dispatchEvent(new Event('visibilitychange'));
}

/** Reads memory and counts after a garbage collection. */
async function readUsage(session: CDPSession, page: Page): Promise<Record<string, number>> {
  // Twice, because the first collection can release further objects.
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
