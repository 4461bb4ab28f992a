import { type ChildProcess, type StdioOptions, spawn } from 'node:child_process';
import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import { root } from './settings.ts';
import { explain } from './user-error.ts';

export type Settings = Record<string, string | undefined>;

interface Place {
  env?: Settings;
  folder?: string;
}

const KILL_DELAY_MS = 2000;
const running = new Set<ChildProcess>();
/** Programs whose process group contains only them and what they have started. */
const leaders = new WeakSet<ChildProcess>();

/** Starts a program, which ends at the latest when this process ends. */
export function start(
  program: string,
  args: string[],
  { env, folder = root }: Place = {},
  stdio: StdioOptions = 'inherit',
): ChildProcess {
  // A program in a process group of its own can't read from the terminal, so only those that don't
  // use the terminal get one.
  const detached = stdio !== 'inherit' && process.platform !== 'win32';
  const settings = { cwd: folder, env: { ...process.env, ...env }, stdio, detached };
  const child = spawn(program, args, settings);
  if (detached) leaders.add(child);
  running.add(child);
  child.once('close', () => running.delete(child));
  return child;
}

/** Waits for the end of a program: its exit code, or 1 when a signal ended it. */
export function ended(child: ChildProcess): Promise<number> {
  return new Promise((resolve, reject) => {
    child.once('error', reject);
    child.once('close', (code) => resolve(code ?? 1));
  });
}

export interface Run {
  exitCode: number;
  output: string;
}

interface Limited extends Place {
  /** The program is stopped, and so fails, when it has printed nothing for this long. */
  silenceMs?: number;
}

/** Runs a program and collects its output. */
export async function run(
  program: string,
  args: string[],
  { silenceMs, ...place }: Limited = {},
): Promise<Run> {
  const child = start(program, args, place, ['ignore', 'pipe', 'pipe']);
  let output = '';
  let isStuck = false;
  const stopStuck = () => {
    isStuck = true;
    stop(child);
  };
  const limit = silenceMs ? setTimeout(stopStuck, silenceMs) : undefined;
  for (const stream of [child.stdout, child.stderr]) {
    stream?.setEncoding('utf8').on('data', (text: string) => {
      output += text;
      limit?.refresh();
    });
  }
  const exitCode = await ended(child);
  clearTimeout(limit);
  if (!isStuck) return { exitCode, output };
  return {
    exitCode: 1,
    output: `Stopped, because it didn’t print anything for too long.\n${output}`,
  };
}

export function startNode(args: string[], place?: Place): ChildProcess {
  return start(process.execPath, args, place);
}

export function runNode(args: string[], place?: Limited): Promise<Run> {
  return run(process.execPath, args, place);
}

/** The file behind a package's command. */
export function tool(packageName: string, command: string): string {
  const folder = join(root, 'node_modules', packageName);
  const { bin } = JSON.parse(readFileSync(join(folder, 'package.json'), 'utf8'));
  return join(folder, typeof bin === 'string' ? bin : bin[command]);
}

async function stop(child: ChildProcess): Promise<void> {
  if (!running.has(child)) return;
  const closed = new Promise((resolve) => child.once('close', resolve));
  const lastResort = setTimeout(() => send('SIGKILL', child), KILL_DELAY_MS);
  send('SIGTERM', child);
  await closed;
  clearTimeout(lastResort);
  // What the program has started can outlive it.
  send('SIGKILL', child);
}

function send(signal: NodeJS.Signals, child: ChildProcess): void {
  if (!leaders.has(child) || child.pid === undefined) {
    child.kill(signal);
    return;
  }
  try {
    process.kill(-child.pid, signal);
  } catch {
    // The whole group has ended.
  }
}

/** Stops all started programs and then this process, without further output. */
export async function quit(exitCode: number): Promise<never> {
  process.stdout.write = process.stderr.write = () => true;
  await Promise.all([...running].map(stop));
  process.exit(exitCode);
}

// A signal may arrive twice, from the terminal and from the parent process.
process.on('SIGINT', () => quit(130));
process.on('SIGTERM', () => quit(143));
process.on('SIGHUP', () => quit(129));
process.on('uncaughtException', (error) => {
  console.error(explain(error));
  quit(1);
});
