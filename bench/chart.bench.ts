import { startSandbox } from '../apps/sandbox/src/server.ts';
import { provideWebBundle } from '../scripts/web-bundle.ts';
import { type Measurement, median, PHONE, readWork } from './measurement.ts';

const ROUNDS = 15;

/**
 * Measures how long the chart of twenty years takes to render, and the work per frame while
 * hovering.
 */
const measurement: Measurement = {
  title: 'Chart of 5,000 points',
  async run(browser) {
    const sandbox = await startSandbox({ webFolder: await provideWebBundle() });
    // Without the animation between two periods, which takes almost a second.
    const context = await browser.newContext({
      viewport: PHONE,
      screen: PHONE,
      reducedMotion: 'reduce',
    });
    try {
      const page = await context.newPage();
      await page.goto(`${sandbox.url}/gallery?section=charts`);
      const chart = page.getByRole('slider').first();
      await chart.scrollIntoViewIfNeeded();
      const session = await context.newCDPSession(page);
      await session.send('Performance.enable');

      const drawings: number[] = [];
      for (let round = 0; round <= ROUNDS; round += 1) {
        await page.getByTestId('PERIOD_intraday').click();
        await page.waitForTimeout(400);
        const time = await page.evaluate(timeDrawing);
        // The first round only warms up caches.
        if (round > 0) drawings.push(time);
      }

      const { y = 0 } = (await chart.boundingBox()) ?? {};
      const frames = await page.evaluateHandle(() => {
        const counter = { count: 0 };
        const next = () => {
          counter.count += 1;
          requestAnimationFrame(next);
        };
        next();
        return counter;
      });
      const countFrames = () => frames.evaluate(({ count }) => count);
      const hovers: number[] = [];
      for (let round = 0; round <= ROUNDS; round += 1) {
        const [work, count] = [await readWork(session), await countFrames()];
        for (let x = 10; x < PHONE.width; x += 5) await page.mouse.move(x, y + 100);
        const frameCount = (await countFrames()) - count;
        if (round > 0) hovers.push(((await readWork(session)) - work) / frameCount);
      }
      return [
        `rendered  ${median(drawings).toFixed(1).padStart(5)} ms after the tap`,
        `hovering  ${median(hovers).toFixed(1).padStart(5)} ms of work per frame`,
      ];
    } finally {
      await context.close();
      await sandbox.close();
    }
  },
};

export default measurement;

/**
 * Returns the milliseconds between a tap on the longest period and the painted line. Runs in the
 * page.
 */
function timeDrawing(): Promise<number> {
  return new Promise((resolve, reject) => {
    const channel = new MessageChannel();
    requestAnimationFrame(() => {
      const start = performance.now();
      document.querySelector<HTMLElement>('[data-testid="PERIOD_all"]')?.click();
      // This message arrives after the current frame was painted.
      channel.port2.postMessage(undefined);
      channel.port1.onmessage = () => {
        const time = performance.now() - start;
        const line = document.querySelector('[data-testid="PERFORMANCE_CHART"] path');
        const points = line?.getAttribute('d')?.split('L').length ?? 0;
        if (points > 2000) resolve(time);
        else reject(new Error(`After one frame there were ${points} points.`));
      };
    });
  });
}
