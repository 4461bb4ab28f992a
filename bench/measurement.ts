import type { Browser, CDPSession, Page } from '@playwright/test';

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

type TraceEvent = {
  name: string;
  pid: number;
  tid: number;
  ts: number;
  tdur?: number;
  args: { name?: string };
};

/** What promises have waiting runs right after a task, and the page answers nobody before it is done. */
const AFTER_A_TASK = 'BlinkScheduler_PerformMicrotaskCheckpoint';

/**
 * Milliseconds of every task that the page's own thread has run meanwhile, without those in which
 * other programs had its processor.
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
    if (name === AFTER_A_TASK) tasks.push((tasks.pop() ?? 0) + tdur / 1000);
  }
  if (tasks.length === 0) throw new Error('The browser told of no task.');
  return tasks;
}
