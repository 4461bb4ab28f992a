import { spawn } from 'node:child_process';
import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import { setTimeout as sleep } from 'node:timers/promises';
import { provideBrowser } from '../scripts/browser.ts';
import { ended } from '../scripts/processes.ts';
import { PHONE } from './measurement.ts';

/** A device to simulate. */
export interface Device {
  name: string;
  /** How many times slower its processor is than this machine's. */
  slowness: number;
  line: { latency: number; downloadThroughput: number; uploadThroughput: number };
}

export const SLOW_PHONE: Device = {
  name: 'slow phone',
  slowness: 4,
  line: { latency: 150, downloadThroughput: 200_000, uploadThroughput: 94_000 },
};

const START_TIMEOUT_MS = 10_000;
const OPTIONS = [
  '--headless',
  '--no-sandbox',
  '--no-first-run',
  '--disable-background-networking',
  '--remote-debugging-port=0',
  `--window-size=${PHONE.width},${PHONE.height}`,
];

/**
 * Opens a new browser with one page, without Playwright, whose debugger makes scripts slower. Only
 * uses the commands for throttling, navigating and running expressions.
 */
export async function openThrottledBrowser(profile: string, { slowness, line }: Device) {
  const browser = spawn(await provideBrowser(), [...OPTIONS, `--user-data-dir=${profile}`], {
    stdio: 'ignore',
  });
  const close = async () => {
    browser.kill('SIGKILL');
    await ended(browser);
  };
  try {
    const send = await connect(await findAddress(profile));
    const { targetInfos } = await send('Target.getTargets');
    const { targetId } = targetInfos.find(({ type }: { type: string }) => type === 'page');
    const { sessionId } = await send('Target.attachToTarget', { targetId, flatten: true });
    await send('Network.enable', {}, sessionId);
    await send('Network.emulateNetworkConditions', { offline: false, ...line }, sessionId);
    await send('Emulation.setCPUThrottlingRate', { rate: slowness }, sessionId);
    return {
      open: (url: string) => send('Page.navigate', { url }, sessionId),
      /** Runs an expression in the page, and returns its result. Waits for promises. */
      async run(expression: string) {
        const options = { expression, awaitPromise: true };
        const { result, exceptionDetails } = await send('Runtime.evaluate', options, sessionId);
        if (exceptionDetails) throw new Error(result.description);
        return result.value;
      },
      close,
    };
  } catch (error) {
    await close();
    throw error;
  }
}

/** Reads the address of the debugger from a file in the browser's profile. */
async function findAddress(profile: string): Promise<string> {
  for (const start = Date.now(); Date.now() - start < START_TIMEOUT_MS; await sleep(50)) {
    try {
      const [port, path] = readFileSync(join(profile, 'DevToolsActivePort'), 'utf8').split('\n');
      if (path) return `ws://127.0.0.1:${port}${path}`;
    } catch {
      // The browser is still starting.
    }
  }
  throw new Error('The browser did not start.');
}

async function connect(address: string) {
  const socket = new WebSocket(address);
  // biome-ignore lint/suspicious/noExplicitAny: each command has a different result.
  const waiting = new Map<number, PromiseWithResolvers<any>>();
  socket.onmessage = ({ data }) => {
    const { id, result, error } = JSON.parse(data);
    if (error) waiting.get(id)?.reject(new Error(error.message));
    else waiting.get(id)?.resolve(result);
    waiting.delete(id);
  };
  await new Promise((resolve, reject) => {
    socket.onopen = resolve;
    socket.onerror = () => reject(new Error('The browser refuses the connection'));
  });
  let count = 0;
  return (method: string, params: object = {}, sessionId?: string) => {
    count += 1;
    const answer = Promise.withResolvers();
    waiting.set(count, answer);
    socket.send(JSON.stringify({ id: count, method, params, sessionId }));
    // biome-ignore lint/suspicious/noExplicitAny: each command has a different result.
    return answer.promise as Promise<any>;
  };
}
