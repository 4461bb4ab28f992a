import type { Browser, CDPSession } from '@playwright/test';

/** What a file named `….bench.ts` exports by default. */
export interface Measurement {
  title: string;
  /** Measures and returns the lines to print; throws when there is nothing to measure. */
  run(browser: Browser): Promise<string[]>;
}

export const PHONE = { width: 375, height: 812 };

export function median(values: number[]): number {
  const sorted = values.toSorted((a, b) => a - b);
  const middle = sorted.length >> 1;
  const [low, high] = [sorted[sorted.length % 2 ? middle : middle - 1], sorted[middle]];
  if (low === undefined || high === undefined) throw new Error('Nothing was measured.');
  return (low + high) / 2;
}

/** Milliseconds that the page's own thread has been busy: scripts, layout and painting. */
export async function readWork(session: CDPSession): Promise<number> {
  const { metrics } = await session.send('Performance.getMetrics');
  return (metrics.find(({ name }) => name === 'TaskDuration')?.value ?? Number.NaN) * 1000;
}
