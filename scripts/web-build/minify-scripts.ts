import { once } from 'node:events';
import { globSync, statSync } from 'node:fs';
import { availableParallelism } from 'node:os';
import { join } from 'node:path';
import { Worker } from 'node:worker_threads';

/** Minifies the scripts on all processor cores. Expo would minify one module after the other. */
export async function minifyScripts(folder: string): Promise<void> {
  const scripts = globSync('_expo/**/*.js', { cwd: folder })
    .map((name) => join(folder, name))
    .map((path) => ({ path, size: statSync(path).size }))
    .sort((a, b) => b.size - a.size)
    .map(({ path }) => path);
  const count = availableParallelism();
  const workers = Array.from({ length: count }, (_, index) => {
    const workerData = scripts.filter((_, position) => position % count === index);
    return new Worker(new URL('./minify-worker.ts', import.meta.url), { workerData });
  });
  await Promise.all(workers.map((worker) => once(worker, 'exit')));
}
