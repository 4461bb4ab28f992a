import { cpSync, readFileSync, writeFileSync } from 'node:fs';
import { createServer } from 'node:http';
import type { AddressInfo } from 'node:net';
import { join } from 'node:path';

const TIMEOUT_MS = 60_000;

/** Starts a server to which pages send the time when they show certain elements. */
export async function startPageClock() {
  const waiting = new Map<string, (time: number) => void>();
  const server = createServer(({ url = '' }, response) => {
    response.end();
    const [, name = '', time] = url.split('/');
    waiting.get(name)?.(Number(time));
    waiting.delete(name);
  });
  await new Promise<void>((resolve) => server.listen(0, '127.0.0.1', resolve));
  const address = `http://127.0.0.1:${(server.address() as AddressInfo).port}`;
  return {
    /**
     * Waits for the next report with this name. Returns the milliseconds since the page began to
     * load.
     */
    next: (name: string) =>
      new Promise<number>((resolve, reject) => {
        const error = new Error(`No page has reported "${name}"`);
        const timer = setTimeout(() => reject(error), TIMEOUT_MS);
        waiting.set(name, (time) => {
          clearTimeout(timer);
          resolve(time);
        });
      }),
    /**
     * Copies an application, and adds a script that reports when an element matches each selector.
     */
    addTo(folder: string, copy: string, selectors: Record<string, string>) {
      cpSync(folder, copy, { recursive: true });
      const script = `<script>
        for (const [name, selector] of Object.entries(${JSON.stringify(selectors)})) {
          requestAnimationFrame(function check() {
            if (!document.querySelector(selector)) requestAnimationFrame(check);
            else fetch('${address}/' + name + '/' + performance.now(), { mode: 'no-cors' });
          });
        }
      </script>`;
      const page = join(copy, 'index.html');
      writeFileSync(page, readFileSync(page, 'utf8').replace('<head>', `<head>${script}`));
    },
    close: () => server.close(),
  };
}
