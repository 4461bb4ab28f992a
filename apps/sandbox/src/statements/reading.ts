import { once } from 'node:events';
import { Worker } from 'node:worker_threads';
import type { ParsedStatement, Received } from './read-statement.ts';

/** The time limit. Large statements take about a second. */
const LONGEST_MS = 10_000;
const MOST_MEMORY_MB = 1024;

let worker: Worker | undefined;
let last: Promise<unknown> = Promise.resolve();

/**
 * Reads files one after the other in a separate thread with a time limit, so that other requests
 * are answered meanwhile.
 */
export function readApart(received: Received, longest = LONGEST_MS): Promise<ParsedStatement> {
  const reading = last.then(() => read(received, longest));
  last = reading.catch(() => {});
  return reading;
}

async function read(received: Received, longest: number) {
  worker ??= new Worker(new URL('reading-thread.ts', import.meta.url), {
    resourceLimits: { maxOldGenerationSizeMb: MOST_MEMORY_MB },
  });
  const busy = worker;
  busy.ref();
  busy.postMessage(received);
  try {
    const [parsed] = await once(busy, 'message', { signal: AbortSignal.timeout(longest) });
    busy.unref();
    return parsed as ParsedStatement;
  } catch (error) {
    worker = undefined;
    await busy.terminate();
    return refuse(error as NodeJS.ErrnoException);
  }
}

function refuse(error: NodeJS.ErrnoException): ParsedStatement {
  if (error.name !== 'AbortError' && error.code !== 'ERR_WORKER_OUT_OF_MEMORY') {
    throw error;
  }
  const errorMessage = 'This file takes too long to read. Please split it.';
  return { activities: [], errorMessage, status: 'error' };
}
