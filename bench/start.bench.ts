import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { gzipSync } from 'node:zlib';
import type { Browser } from '@playwright/test';
import { type Sandbox, startSandbox } from '../apps/sandbox/src/server.ts';
import { exportApp } from '../scripts/export-app.ts';
import { cache } from '../scripts/settings.ts';
import { provideWebBundle } from '../scripts/web-bundle.ts';
import { type Measurement, median } from './measurement.ts';

const ROUNDS = 10;
const PHONE = { width: 375, height: 812 };

/** Any of these on the screen means that a person can begin. */
const USABLE = ['EXPLANATORY_BUTTON', 'AUTHORIZATION_SCREEN_LOGIN_LINK', 'COMMON_INPUTS_EMAIL'];

/** From an empty cache to the first usable screen, beside the smallest application there is. */
const measurement: Measurement = {
  title: 'Cold start',
  async run(browser) {
    const blankFolder = join(cache, 'blank');
    await exportApp(join(import.meta.dirname, 'blank'), ['web'], blankFolder);
    const subjects = [
      { name: 'blank', folder: blankFolder, marks: ['BLANK'], times: [] as number[] },
      { name: 'Korvane', folder: await provideWebBundle(), marks: USABLE, times: [] as number[] },
    ];
    const sandboxes: Sandbox[] = [];
    try {
      for (const { folder } of subjects) sandboxes.push(await startSandbox({ webFolder: folder }));
      for (let round = 0; round <= ROUNDS; round += 1) {
        for (const [index, { marks, times }] of subjects.entries()) {
          const time = await timeStart(browser, sandboxes[index]?.url ?? '', marks);
          // The first round warms up the servers and the machine.
          if (round > 0) times.push(time);
        }
      }
    } finally {
      await Promise.all(sandboxes.map((sandbox) => sandbox.close()));
    }
    const [blank = 0, korvane = 0] = subjects.map(({ times }) => median(times));
    return [
      ...subjects.map(
        ({ name, folder, times }) =>
          `${name.padEnd(8)} ${median(times).toFixed(0).padStart(5)} ms   ${describeSize(folder)}`,
      ),
      `ratio    ${(korvane / blank).toFixed(2).padStart(5)}`,
    ];
  },
};

export default measurement;

/** Milliseconds from the navigation until one of the marked elements has been drawn. */
async function timeStart(browser: Browser, url: string, marks: string[]): Promise<number> {
  const context = await browser.newContext({ viewport: PHONE, screen: PHONE });
  try {
    const page = await context.newPage();
    await page.goto(url, { waitUntil: 'commit' });
    const selector = marks.map((mark) => `[data-testid="${mark}"]`).join();
    const time = await page.waitForFunction(
      (wanted) => document.querySelector(wanted) && performance.now(),
      selector,
      { polling: 'raf' },
    );
    return (await time.jsonValue()) as number;
  } finally {
    await context.close();
  }
}

function describeSize(folder: string): string {
  const scripts = readdirSync(folder, { recursive: true, encoding: 'utf8' })
    .filter((name) => name.endsWith('.js'))
    .map((name) => readFileSync(join(folder, name)));
  const kilobytes = (parts: Buffer[]) =>
    Math.round(parts.reduce((sum, part) => sum + part.length, 0) / 1000);
  return `${kilobytes(scripts)} kB of JavaScript, ${kilobytes(scripts.map((script) => gzipSync(script)))} kB compressed`;
}
