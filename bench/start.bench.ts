import { mkdtempSync, readdirSync, readFileSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { setTimeout as sleep } from 'node:timers/promises';
import { gzipSync } from 'node:zlib';
import { type Sandbox, startSandbox } from '../apps/sandbox/src/server.ts';
import { exportApp } from '../scripts/export-app.ts';
import { cache } from '../scripts/settings.ts';
import { provideWebBundle } from '../scripts/web-bundle.ts';
import { type Measurement, median } from './measurement.ts';
import { startPageClock } from './page-clock.ts';
import { openSession, storeSession } from './session.ts';
import { type Device, openThrottledBrowser, SLOW_PHONE } from './throttled-browser.ts';

/** The browser's own start, and the page's tasks after its first screen, end within this time. */
const IDLE_MS = 2000;

const DEVICES: (Device & { rounds: number })[] = [
  {
    name: 'fast',
    rounds: 7,
    slowness: 1,
    line: { latency: 0, downloadThroughput: -1, uploadThroughput: -1 },
  },
  { ...SLOW_PHONE, rounds: 5 },
];

/** The first screen is usable when it shows one of these elements. */
const USABLE = [
  'BLANK',
  'EXPLANATORY_BUTTON',
  'AUTHORIZATION_SCREEN_LOGIN_LINK',
  'PORTFOLIO_SCREEN_PERFORMANCE',
]
  .map((mark) => `[data-testid=${mark}]`)
  .join();

const VISITS = ['first visit', 'return', 'first visit signed in', 'return signed in'] as const;

/** Measures the time until the first usable screen, and compares it with a blank application. */
const measurement: Measurement = {
  title: 'Start',
  async run() {
    const blank = join(cache, 'blank');
    await exportApp(join(import.meta.dirname, 'blank'), ['web'], blank);
    const folders = { blank, Korvane: await provideWebBundle() };
    const place = mkdtempSync(join(tmpdir(), 'korvane-start-'));
    const clock = await startPageClock();
    const subjects: { sandbox: Sandbox; signIn: string }[] = [];
    const lines = Object.entries(folders).map(
      ([name, folder]) => `${name.padEnd(8)} ${describeSize(folder)}`,
    );
    try {
      for (const [name, folder] of Object.entries(folders)) {
        const webFolder = join(place, name);
        clock.addTo(folder, webFolder, { usable: USABLE });
        const sandbox = await startSandbox({ webFolder });
        const token = await openSession(sandbox.url, 'demo@example.com');
        subjects.push({ sandbox, signIn: `(${storeSession})('${token}')` });
      }
      for (const device of DEVICES) {
        const times = subjects.map((): number[][] => []);
        // The first round only warms up caches.
        for (let round = 0; round <= device.rounds; round += 1) {
          for (const [index, { sandbox, signIn }] of subjects.entries()) {
            const profile = join(place, `${device.name}-${index}-${round}`);
            const browser = await openThrottledBrowser(profile, device);
            const visit = async (prepare = '') => {
              await sleep(IDLE_MS);
              await browser.run(prepare);
              const time = clock.next('usable');
              await browser.open(sandbox.url);
              return time;
            };
            try {
              const taken = [await visit(), await visit()];
              taken.push(await visit(signIn), await visit());
              if (round > 0) times[index]?.push(taken);
            } finally {
              await browser.close();
            }
          }
        }
        for (const [index, name] of VISITS.entries()) {
          const [blankTime = 0, time = 0] = times.map((rounds) =>
            median(rounds.map((taken) => taken[index] ?? Number.NaN)),
          );
          lines.push(
            `${device.name}, ${name}:`.padEnd(36) +
              `${time.toFixed(0)} ms, blank ${blankTime.toFixed(0)} ms, ratio ${(time / blankTime).toFixed(2)}`,
          );
        }
      }
    } finally {
      clock.close();
      await Promise.all(subjects.map(({ sandbox }) => sandbox.close()));
      rmSync(place, { recursive: true, force: true, maxRetries: 10 });
    }
    return lines;
  },
};

export default measurement;

function describeSize(folder: string): string {
  const scripts = readdirSync(folder, { recursive: true, encoding: 'utf8' })
    .filter((name) => name.endsWith('.js'))
    .map((name) => readFileSync(join(folder, name)));
  const kilobytes = (parts: Buffer[]) =>
    Math.round(parts.reduce((sum, part) => sum + part.length, 0) / 1000);
  return `${kilobytes(scripts)} kB of JavaScript, ${kilobytes(scripts.map((script) => gzipSync(script)))} kB compressed`;
}
