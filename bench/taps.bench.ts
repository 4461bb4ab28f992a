import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { setTimeout as sleep } from 'node:timers/promises';
import { startSandbox } from '../apps/sandbox/src/server.ts';
import { provideWebBundle } from '../scripts/web-bundle.ts';
import { type Measurement, median } from './measurement.ts';
import { beSignedIn, createAsk, openSession } from './session.ts';
import { openThrottledBrowser } from './throttled-browser.ts';

const ROUNDS = 5;
const SLOW_PHONE = {
  name: 'slow phone',
  slowness: 4,
  line: { latency: 0, downloadThroughput: -1, uploadThroughput: -1 },
};
/** Until a page has taken the place of the one before. */
const REST_MS = 500;

/** What is tapped on the watchlist, and what stands for the content of the screen behind it. */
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

/** From a tap to the content of a screen whose code has not run yet. */
const measurement: Measurement = {
  title: 'Screens after a tap, on a slow phone with a fast line',
  async run() {
    const sandbox = await startSandbox({ webFolder: await provideWebBundle() });
    const place = mkdtempSync(join(tmpdir(), 'korvane-taps-'));
    const times = SCREENS.map((): number[] => []);
    try {
      const token = await openSession(sandbox.url, 'demo@example.com');
      await createAsk(sandbox.url, { authorization: `Token ${token}` })(
        'mutation ($payload: UserUpdateInput!) { updateUser(payload: $payload) { landing } }',
        { payload: { landing: 'WATCHLIST' } },
      );
      for (let round = 0; round < ROUNDS; round += 1) {
        for (const [index, { name, target, content }] of SCREENS.entries()) {
          const browser = await openThrottledBrowser(join(place, `${name}-${round}`), SLOW_PHONE);
          try {
            // Any page of the server can do this, and this one runs nothing.
            await browser.open(`${sandbox.url}/icon.svg`);
            await sleep(REST_MS);
            await browser.run(`(${beSignedIn})('${token}')`);
            await browser.open(sandbox.url);
            await sleep(REST_MS);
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

/** Runs in the page; milliseconds. */
async function timeTap(target: string, content: string): Promise<number> {
  const find = async (mark: string) => {
    for (const end = performance.now() + 20_000; performance.now() < end; ) {
      const element = document.querySelector<HTMLElement>(`[data-testid=${mark}]`);
      if (element) return element;
      await new Promise(requestAnimationFrame);
    }
    throw new Error(`There is no ${mark}.`);
  };
  const element = await find(target);
  // Whoever taps has looked first, and the start has done its last tasks.
  await new Promise((resolve) => setTimeout(resolve, 3000));
  const start = performance.now();
  element.click();
  await find(content);
  return performance.now() - start;
}
