import type { Page } from '@playwright/test';
import { startSandbox } from '../apps/sandbox/src/server.ts';
import { provideWebBundle } from '../scripts/web-bundle.ts';
import { type Measurement, PHONE, traceTasks } from './measurement.ts';

/** Pixels per second. At the highest speed, the last row is reached. */
const SPEEDS = [2500, 10_000, 25_000];
const SECONDS = 4;
const ROWS = 1000;

/** Measures long tasks while a long list scrolls under a collapsing header. */
const measurement: Measurement = {
  title: `${ROWS.toLocaleString('en')} rows under a collapsing header`,
  async run(browser) {
    const sandbox = await startSandbox({ webFolder: await provideWebBundle() });
    const context = await browser.newContext({ viewport: PHONE, screen: PHONE });
    try {
      const page = await context.newPage();
      const lines: string[] = [];
      for (const speed of SPEEDS) {
        await page.goto(`${sandbox.url}/gallery?section=tabs`);
        await page.getByTestId('TABS').waitFor();
        await page.mouse.move(PHONE.width / 2, PHONE.height / 2);
        const tasks = await traceTasks(browser, page, () => scroll(page, speed));
        const longest = Math.max(...tasks).toFixed(0);
        const tooLong = tasks.filter((time) => time > 50).length;
        lines.push(
          `${speed.toLocaleString('en').padStart(6)} px per second   longest task ${longest.padStart(3)} ms   over 50 ms: ${tooLong}`,
        );
      }
      if (!(await page.getByText(`Posts ${ROWS}`, { exact: true }).isVisible())) {
        throw new Error('The end of the list was not reached.');
      }
      return lines;
    } finally {
      await context.close();
      await sandbox.close();
    }
  },
};

export default measurement;

async function scroll(page: Page, speed: number): Promise<void> {
  const start = performance.now();
  for (let way = 0; way < speed * SECONDS; ) {
    const due = ((performance.now() - start) / 1000) * speed;
    await page.mouse.wheel(0, due - way);
    way = due;
  }
}
