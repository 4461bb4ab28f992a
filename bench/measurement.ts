import type { Browser, CDPSession, Page } from '@playwright/test';

/** The default export of each file named `….bench.ts`. */
export interface Measurement {
  title: string;
  /** Measures, and returns the lines to print. Throws if the measured content is missing. */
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

/**
 * Returns for how many milliseconds the page's main thread has worked: scripts, layout and
 * painting.
 */
export async function readWork(session: CDPSession): Promise<number> {
  const { metrics } = await session.send('Performance.getMetrics');
  return (metrics.find(({ name }) => name === 'TaskDuration')?.value ?? Number.NaN) * 1000;
}

type TraceEvent = {
  name: string;
  pid: number;
  tid: number;
  ts: number;
  tdur?: number;
  args: { name?: string };
};

/**
 * Microtasks of promises run after a task and block the page as well, so they count as a part of
 * it.
 */
const MICROTASKS = 'BlinkScheduler_PerformMicrotaskCheckpoint';

/**
 * Returns the duration of each task on the page's main thread while `work` runs, in milliseconds.
 * Counts only processor time, so that other programs don't change the result.
 */
export async function traceTasks(browser: Browser, page: Page, work: () => Promise<unknown>) {
  await browser.startTracing(page, { categories: ['toplevel', '__metadata'] });
  await work();
  const trace = JSON.parse(String(await browser.stopTracing()));
  const events: TraceEvent[] = trace.traceEvents;
  const threads = events
    .filter(({ name, args }) => name === 'thread_name' && args.name === 'CrRendererMain')
    .map(({ pid, tid }) => `${pid}/${tid}`);
  const tasks: number[] = [];
  for (const { name, pid, tid, tdur = 0 } of events.toSorted((a, b) => a.ts - b.ts)) {
    if (!threads.includes(`${pid}/${tid}`)) continue;
    if (name.endsWith('RunTask')) tasks.push(tdur / 1000);
    if (name === MICROTASKS) tasks.push((tasks.pop() ?? 0) + tdur / 1000);
  }
  if (tasks.length === 0) throw new Error('The trace contains no tasks');
  return tasks;
}
