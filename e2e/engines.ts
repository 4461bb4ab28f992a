import { type ChildProcess, spawn } from 'node:child_process';
import { mkdtempSync, rmSync, writeFileSync } from 'node:fs';
import { type AddressInfo, connect, createServer } from 'node:net';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { setTimeout as sleep } from 'node:timers/promises';

/*
 * Controls Firefox and WebKit from Linux distributions with the WebDriver standard, because
 * Playwright supports only its own builds of them.
 */

/** The commands of the standard with their paths. */
const COMMANDS = {
  NewSession: '',
  Navigate: '/url',
  ExecuteScript: '/execute/sync',
  PerformActions: '/actions',
  SwitchToFrame: '/frame',
};

type SendCommand = (command: keyof typeof COMMANDS, options: object) => Promise<unknown>;

export interface Engine {
  /** The programs that must be installed. */
  programs: string[];
  open(
    folder: string,
    start: (program: string, args: string[]) => ChildProcess,
  ): Promise<SendCommand>;
}

/**
 * Safari's engine. Needs a virtual screen, and a window manager that gives its window the focus.
 */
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

/** Firefox receives the same commands directly through a socket, each after its length. */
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
    let received = '';
    let handleMessage = (_: unknown[]) => {};
    socket.on('data', (text) => {
      received += text;
      const begin = received.indexOf(':') + 1;
      const end = begin + Number.parseInt(received, 10);
      if (begin === 0 || Buffer.byteLength(received) < end) return;
      const message = JSON.parse(received.slice(begin));
      received = '';
      handleMessage(message);
    });
    return async (command, options) => {
      const message = JSON.stringify([0, 1, `WebDriver:${command}`, options]);
      socket.write(`${Buffer.byteLength(message)}:${message}`);
      const [, , error, answer] = await new Promise<unknown[]>((resolve) => {
        handleMessage = resolve;
      });
      if (error) throw new Error(`${command}: ${JSON.stringify(error)}`);
      return (answer as { value?: unknown }).value;
    };
  },
};

export const ENGINES = { webkit, firefox };

/** Opens a browser with one window, which is closed after the test. */
export const openEngine = async (engine: Engine) => {
  const folder = mkdtempSync(join(tmpdir(), 'korvane-'));
  const programs: ChildProcess[] = [];
  const stop = () => {
    for (const { pid } of programs) if (pid) process.kill(-pid);
  };
  // After a timeout, the test runner doesn't dispose of the browser.
  process.once('exit', stop);
  const send = await engine.open(folder, (program, args) => {
    // In a process group of its own, so that its child processes can be ended with it.
    const child = spawn(program, args, { detached: true, stdio: ['ignore', 'pipe', 'ignore'] });
    programs.unshift(child);
    return child;
  });
  await send('NewSession', { capabilities: {} });
  const run = <Args extends unknown[], Result>(script: (...args: Args) => Result, ...args: Args) =>
    send('ExecuteScript', { script: `return (${script})(...arguments)`, args }) as Promise<Result>;
  /**
   * On a wide screen, the application runs in an iframe. It is selected again before each action,
   * because Safari's driver loses it when the history of the page around it changes.
   */
  const inFrame = <Result>(action: () => Promise<Result>) =>
    retry(async () => {
      await send('SwitchToFrame', { id: null });
      await send('SwitchToFrame', { id: 0 });
      return action();
    });

  return {
    open: (url: string) => send('Navigate', { url }),
    run,
    /** Runs a function in the page of the text editor. */
    runInEditor: <Result>(script: () => Result) =>
      inFrame(async () => {
        await send('SwitchToFrame', { id: 0 });
        return run(script);
      }),
    sees: (testId: string) => inFrame(async () => Boolean(await run(findVisible, testId))),
    read: () => inFrame(() => run(() => document.body.textContent)),
    press: (testId: string) =>
      inFrame(async () => {
        const origin = await run(findVisible, testId);
        if (!origin) throw new Error(`There is no visible ${testId}`);
        const steps = [
          { type: 'pointerMove', x: 0, y: 0, origin },
          { type: 'pointerDown', button: 0 },
          { type: 'pointerUp', button: 0 },
        ];
        await send('PerformActions', {
          actions: [{ type: 'pointer', id: 'mouse', actions: steps }],
        });
      }),
    type(text: string) {
      const steps = Array.from(text).flatMap((value) => [
        { type: 'keyDown', value },
        { type: 'keyUp', value },
      ]);
      return inFrame(() =>
        send('PerformActions', { actions: [{ type: 'key', id: 'keys', actions: steps }] }),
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

/** Runs in the page. Finds an element that isn't covered by another screen. */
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

/** Repeats an attempt for a minute, because programs and pages need a while to start. */
const retry = async <Result>(attempt: () => Promise<Result>): Promise<Result> => {
  for (let left = 600; ; left--) {
    try {
      return await attempt();
    } catch (error) {
      if (left === 0) throw error;
      await sleep(100);
    }
  }
};
