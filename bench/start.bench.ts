import { spawn } from 'node:child_process';
import { cpSync, mkdtempSync, readdirSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { createServer } from 'node:http';
import type { AddressInfo } from 'node:net';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { gzipSync } from 'node:zlib';
import { type Sandbox, startSandbox } from '../apps/sandbox/src/server.ts';
import { provideBrowser } from '../scripts/browser.ts';
import { exportApp } from '../scripts/export-app.ts';
import { ended } from '../scripts/processes.ts';
import { cache } from '../scripts/settings.ts';
import { provideWebBundle } from '../scripts/web-bundle.ts';
import { type Measurement, median, PHONE } from './measurement.ts';

const ROUNDS = 15;
const PATIENCE_MS = 30_000;
const BROWSER_OPTIONS = [
  '--headless',
  '--no-sandbox',
  '--no-first-run',
  '--disable-background-networking',
  `--window-size=${PHONE.width},${PHONE.height}`,
];

/** Any of these on the screen means that a person can begin. */
const USABLE = ['BLANK', 'EXPLANATORY_BUTTON', 'AUTHORIZATION_SCREEN_LOGIN_LINK'];

/**
 * From an empty cache to the first usable screen, beside the smallest application there is. Each
 * start has a browser of its own, and the page tells its time itself: while a debugger is attached,
 * as one is in our tests, scripts run slower than anybody would see them.
 */
const measurement: Measurement = {
  title: 'Cold start',
  async run() {
    const program = await provideBrowser();
    const blank = join(cache, 'blank');
    await exportApp(join(import.meta.dirname, 'blank'), ['web'], blank);
    const subjects = [
      { name: 'blank', folder: blank, times: [] as number[] },
      { name: 'Korvane', folder: await provideWebBundle(), times: [] as number[] },
    ];
    const place = mkdtempSync(join(tmpdir(), 'korvane-start-'));
    const clock = await startClock();
    const sandboxes: Sandbox[] = [];
    try {
      for (const { name, folder } of subjects) {
        const webFolder = join(place, name);
        addReport(folder, webFolder, clock.url);
        sandboxes.push(await startSandbox({ webFolder }));
      }
      for (let round = 0; round <= ROUNDS; round += 1) {
        for (const [index, { times }] of subjects.entries()) {
          const profile = join(place, `${index}-${round}`);
          const url = `${clock.url}/#${sandboxes[index]?.url}`;
          const browser = spawn(program, [...BROWSER_OPTIONS, `--user-data-dir=${profile}`, url], {
            stdio: 'ignore',
          });
          try {
            const time = await clock.next();
            // The first round warms up the servers and the machine.
            if (round > 0) times.push(time);
          } finally {
            browser.kill('SIGKILL');
            await ended(browser);
          }
        }
      }
    } finally {
      clock.close();
      await Promise.all(sandboxes.map((sandbox) => sandbox.close()));
      rmSync(place, { recursive: true, force: true, maxRetries: 10 });
    }
    const [blankTime = 0, time = 0] = subjects.map(({ times }) => median(times));
    return [
      ...subjects.map(
        ({ name, folder, times }) =>
          `${name.padEnd(8)} ${median(times).toFixed(0).padStart(5)} ms   ${describeSize(folder)}`,
      ),
      `ratio    ${(time / blankTime).toFixed(2).padStart(5)}`,
    ];
  },
};

export default measurement;

/** What a browser does once after its own start must not count as the application's. */
const WAITING_ROOM = `<!doctype html><script>
  setTimeout(() => location.replace(location.hash.slice(1)), 700);
</script>`;

/** Sends a browser on its way when it is ready, and hears from the page how long it took. */
async function startClock() {
  let hear = (_time: number) => {};
  const server = createServer(({ url = '' }, response) => {
    response.setHeader('content-type', 'text/html');
    response.end(url === '/' ? WAITING_ROOM : '');
    const [, time] = url.match(/^\/time\/(.+)/) ?? [];
    if (time) hear(Number(time));
  });
  await new Promise<void>((resolve) => server.listen(0, '127.0.0.1', resolve));
  return {
    url: `http://127.0.0.1:${(server.address() as AddressInfo).port}`,
    next: () =>
      new Promise<number>((resolve, reject) => {
        const timer = setTimeout(() => reject(new Error('No screen appeared.')), PATIENCE_MS);
        hear = (time) => {
          clearTimeout(timer);
          resolve(time);
        };
      }),
    close: () => server.close(),
  };
}

/** Copies an application whose page reports as soon as one of the marked elements is drawn. */
function addReport(folder: string, copy: string, address: string) {
  cpSync(folder, copy, { recursive: true });
  const selector = USABLE.map((mark) => `[data-testid=${mark}]`).join();
  const script = `<script>
    requestAnimationFrame(function look() {
      if (!document.querySelector('${selector}')) requestAnimationFrame(look);
      else fetch('${address}/time/' + performance.now(), { mode: 'no-cors' });
    });
  </script>`;
  const page = join(copy, 'index.html');
  writeFileSync(page, readFileSync(page, 'utf8').replace('<head>', `<head>${script}`));
}

function describeSize(folder: string): string {
  const scripts = readdirSync(folder, { recursive: true, encoding: 'utf8' })
    .filter((name) => name.endsWith('.js'))
    .map((name) => readFileSync(join(folder, name)));
  const kilobytes = (parts: Buffer[]) =>
    Math.round(parts.reduce((sum, part) => sum + part.length, 0) / 1000);
  return `${kilobytes(scripts)} kB of JavaScript, ${kilobytes(scripts.map((script) => gzipSync(script)))} kB compressed`;
}
