import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { setTimeout as sleep } from 'node:timers/promises';
import { startSandbox } from '../apps/sandbox/src/server.ts';
import { provideWebBundle } from '../scripts/web-bundle.ts';
import { type Measurement, median } from './measurement.ts';
import { createApi, openSession, storeSession } from './session.ts';
import { openThrottledBrowser } from './throttled-browser.ts';

const ROUNDS = 5;
const SLOW_PHONE = {
  name: 'slow phone',
  slowness: 4,
  line: { latency: 0, downloadThroughput: -1, uploadThroughput: -1 },
};
/** The browser replaces the previous page within this time. */
const NAVIGATION_MS = 500;

/** The element to tap on the watchlist's screen, and an element of the opened screen. */
const SCREENS = [
  { name: 'portfolio', target: 'PORTFOLIO', content: 'PORTFOLIO_SCREEN_POSITION' },
  { name: 'feed', target: 'FEED', content: 'postItem' },
  { name: 'search', target: 'SEARCH', content: 'SEARCH_SUGGESTED_INSTRUMENTS' },
  { name: 'profile', target: 'PROFILE', content: 'PROFILE_SCREEN_FULL_NAME' },
  {
    name: 'instrument',
    target: 'WATCHLIST_SCREEN_POSITION',
    content: 'SECURITY_DETAILS_SCREEN',
  },
];

/** Measures the time between a tap and the content of a screen that opens for the first time. */
const measurement: Measurement = {
  title: 'Screens after a tap, on a slow phone with a fast line',
  async run() {
    const sandbox = await startSandbox({ webFolder: await provideWebBundle() });
    const place = mkdtempSync(join(tmpdir(), 'korvane-taps-'));
    const times = SCREENS.map((): number[] => []);
    try {
      const token = await openSession(sandbox.url, 'demo@example.com');
      await createApi(sandbox.url, { authorization: `Token ${token}` })(
        'mutation ($payload: UserUpdateInput!) { updateUser(payload: $payload) { landing } }',
        { payload: { landing: 'WATCHLIST' } },
      );
      for (let round = 0; round < ROUNDS; round += 1) {
        for (const [index, { name, target, content }] of SCREENS.entries()) {
          const browser = await openThrottledBrowser(join(place, `${name}-${round}`), SLOW_PHONE);
          try {
            // A page without scripts, to store the session for this origin.
            await browser.open(`${sandbox.url}/icon.svg`);
            await sleep(NAVIGATION_MS);
            await browser.run(`(${storeSession})('${token}')`);
            await browser.open(sandbox.url);
            await sleep(NAVIGATION_MS);
            times[index]?.push(await browser.run(`(${timeTap})('${target}', '${content}')`));
          } finally {
            await browser.close();
          }
        }
      }
    } finally {
      await sandbox.close();
      rmSync(place, { recursive: true, force: true, maxRetries: 10 });
    }
    return SCREENS.map(({ name }, index) => {
      const time = median(times[index] ?? []).toFixed(0);
      return `${name.padEnd(11)}${time.padStart(5)} ms`;
    });
  },
};

export default measurement;

/** Runs in the page. Returns the time in milliseconds. */
async function timeTap(target: string, content: string): Promise<number> {
  const find = async (mark: string) => {
    for (const end = performance.now() + 20_000; performance.now() < end; ) {
      const element = document.querySelector<HTMLElement>(`[data-testid=${mark}]`);
      if (element) return element;
      await new Promise(requestAnimationFrame);
    }
    throw new Error(`The page has no ${mark}`);
  };
  const element = await find(target);
  // Users look at the screen before they tap. Meanwhile, the last tasks of the start end.
  await new Promise((resolve) => setTimeout(resolve, 3000));
  const start = performance.now();
  element.click();
  await find(content);
  return performance.now() - start;
}
