import { cpSync, readFileSync, writeFileSync } from 'node:fs';
import { createServer } from 'node:http';
import type { AddressInfo } from 'node:net';
import { join } from 'node:path';

const PATIENCE_MS = 60_000;

/** Hears from pages how long they took. */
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
    /** The next page that shows what goes by that name tells when, in milliseconds of its own. */
    next: (name: string) =>
      new Promise<number>((resolve, reject) => {
        const timer = setTimeout(() => reject(new Error(`Nothing was ${name}.`)), PATIENCE_MS);
        waiting.set(name, (time) => {
          clearTimeout(timer);
          resolve(time);
        });
      }),
    /** Copies an application whose page reports as soon as it has what each selector looks for. */
    addTo(folder: string, copy: string, selectors: Record<string, string>) {
      cpSync(folder, copy, { recursive: true });
      const script = `<script>
        for (const [name, selector] of Object.entries(${JSON.stringify(selectors)})) {
          requestAnimationFrame(function look() {
            if (!document.querySelector(selector)) requestAnimationFrame(look);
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
