import { type ChildProcess, spawn } from 'node:child_process';
import { mkdtempSync, rmSync, writeFileSync } from 'node:fs';
import { type AddressInfo, connect, createServer } from 'node:net';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { setTimeout as sleep } from 'node:timers/promises';

/*
 * Browsers with other engines than Chromium's, as Linux distributions have them. Playwright drives
 * only its own copies of them, so they are asked as the WebDriver standard says.
 */

/** As the standard calls them, with their paths. */
const COMMANDS = {
  NewSession: '',
  Navigate: '/url',
  ExecuteScript: '/execute/sync',
  PerformActions: '/actions',
  SwitchToFrame: '/frame',
};

type Ask = (command: keyof typeof COMMANDS, options: object) => Promise<unknown>;

export interface Engine {
  /** What must be installed for it. */
  programs: string[];
  open(folder: string, start: (program: string, args: string[]) => ChildProcess): Promise<Ask>;
}

/** Safari's. Its window gets the focus from a window manager, on a screen that nobody sees. */
const webkit: Engine = {
  programs: ['WebKitWebDriver', 'Xvfb', 'openbox'],
  async open(_, start) {
    const screen = start('Xvfb', ['-displayfd', '1', '-screen', '0', '1000x900x24']);
    const [number] = await new Promise<Buffer[]>((resolve) =>
      screen.stdout?.once('data', (...data) => resolve(data)),
    );
    process.env.DISPLAY = `:${String(number).trim()}`;
    start('openbox', []);
    const port = await findPort();
    start('WebKitWebDriver', [`--port=${port}`]);
    let path = '/session';
    return async (command, options) => {
      const url = `http://127.0.0.1:${port}${path}${COMMANDS[command]}`;
      const request = { method: 'POST', body: JSON.stringify(options) };
      const response = await retry(() => fetch(url, request));
      const { value } = await response.json();
      if (!response.ok) throw new Error(`${command}: ${value.error} ${value.message}`);
      if (command === 'NewSession') path += `/${value.sessionId}`;
      return value;
    };
  },
};

/** Firefox takes the same commands without a program between, each with its length before it. */
const firefox: Engine = {
  programs: ['firefox-esr'],
  async open(folder, start) {
    const port = await findPort();
    writeFileSync(join(folder, 'user.js'), `user_pref("marionette.port", ${port});`);
    start('firefox-esr', ['--headless', '--marionette', '--no-remote', '--profile', folder]);
    const socket = await retry(async () => {
      const attempt = connect(port, '127.0.0.1').setEncoding('utf8');
      await new Promise((resolve, reject) => attempt.once('data', resolve).once('error', reject));
      return attempt;
    });
    let heard = '';
    let hear = (_: unknown[]) => {};
    socket.on('data', (text) => {
      heard += text;
      const begin = heard.indexOf(':') + 1;
      const end = begin + Number.parseInt(heard, 10);
      if (begin === 0 || Buffer.byteLength(heard) < end) return;
      const message = JSON.parse(heard.slice(begin));
      heard = '';
      hear(message);
    });
    return async (command, options) => {
      const message = JSON.stringify([0, 1, `WebDriver:${command}`, options]);
      socket.write(`${Buffer.byteLength(message)}:${message}`);
      const [, , error, answer] = await new Promise<unknown[]>((resolve) => {
        hear = resolve;
      });
      if (error) throw new Error(`${command}: ${JSON.stringify(error)}`);
      return (answer as { value?: unknown }).value;
    };
  },
};

export const ENGINES = { webkit, firefox };

/** A browser with one window, which goes with its test. */
export const openEngine = async (engine: Engine) => {
  const folder = mkdtempSync(join(tmpdir(), 'korvane-'));
  const programs: ChildProcess[] = [];
  const stop = () => {
    for (const { pid } of programs) if (pid) process.kill(-pid);
  };
  // A test that takes too long is left where it stands.
  process.once('exit', stop);
  const ask = await engine.open(folder, (program, args) => {
    // Apart, so that it can be ended with all that it starts itself.
    const child = spawn(program, args, { detached: true, stdio: ['ignore', 'pipe', 'ignore'] });
    programs.unshift(child);
    return child;
  });
  await ask('NewSession', { capabilities: {} });
  const run = <Args extends unknown[], Result>(script: (...args: Args) => Result, ...args: Args) =>
    ask('ExecuteScript', { script: `return (${script})(...arguments)`, args }) as Promise<Result>;
  /**
   * On a wide screen, the application stands in the frame of a phone. Safari's driver loses that
   * whenever the page around it has another entry in its history.
   */
  const inFrame = <Result>(act: () => Promise<Result>) =>
    retry(async () => {
      await ask('SwitchToFrame', { id: null });
      await ask('SwitchToFrame', { id: 0 });
      return act();
    });

  return {
    open: (url: string) => ask('Navigate', { url }),
    sees: (testId: string) => inFrame(async () => Boolean(await run(findVisible, testId))),
    read: () => inFrame(() => run(() => document.body.textContent)),
    press: (testId: string) =>
      inFrame(async () => {
        const origin = await run(findVisible, testId);
        if (!origin) throw new Error(`There is no ${testId}.`);
        const steps = [
          { type: 'pointerMove', x: 0, y: 0, origin },
          { type: 'pointerDown', button: 0 },
          { type: 'pointerUp', button: 0 },
        ];
        await ask('PerformActions', {
          actions: [{ type: 'pointer', id: 'mouse', actions: steps }],
        });
      }),
    type(text: string) {
      const steps = Array.from(text).flatMap((value) => [
        { type: 'keyDown', value },
        { type: 'keyUp', value },
      ]);
      return inFrame(() =>
        ask('PerformActions', { actions: [{ type: 'key', id: 'keys', actions: steps }] }),
      );
    },
    async [Symbol.asyncDispose]() {
      process.off('exit', stop);
      const ends = programs.map(
        (program) => new Promise((resolve) => program.once('close', resolve)),
      );
      stop();
      await Promise.all(ends);
      rmSync(folder, { recursive: true, force: true });
    },
  };
};

/** Runs in the page. What is covered by another screen isn't meant. */
const findVisible = (testId: string) =>
  Array.from(document.querySelectorAll(`[data-testid="${testId}"]`)).find((element) => {
    const { height, left, top, width } = element.getBoundingClientRect();
    const seen = document.elementFromPoint(left + width / 2, top + height / 2);
    return element.contains(seen);
  });

const findPort = () =>
  new Promise<number>((resolve) => {
    const server = createServer().listen(0, '127.0.0.1', () => {
      const { port } = server.address() as AddressInfo;
      server.close(() => resolve(port));
    });
  });

/** A program that has just been started takes a while to listen. */
const retry = async <Result>(attempt: () => Promise<Result>): Promise<Result> => {
  for (let left = 300; ; left--) {
    try {
      return await attempt();
    } catch (error) {
      if (left === 0) throw error;
      await sleep(100);
    }
  }
};
