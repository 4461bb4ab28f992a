/*
 * Runs the real program as separate processes and checks what only shows from outside: its output,
 * exit codes, signals and the data that outlives it. One helper waits for a start that works, the
 * other for one that fails. Tests with saved data use their own temporary folder and remove it
 * afterwards.
 */
import assert from 'node:assert/strict';
import { execFile, spawn } from 'node:child_process';
import { once } from 'node:events';
import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { type TestContext, test } from 'node:test';
import { fileURLToPath } from 'node:url';
import { ask, signIn } from './testing/ask.ts';

const main = fileURLToPath(new URL('main.ts', import.meta.url));

/** Starts the program as a separate process until the end of the test, and gives its address. */
async function start(context: TestContext, env: Record<string, string>) {
  // Port 0 lets the system choose a free port, so tests don't collide. The env of the caller comes
  // last and can replace it.
  const running = spawn(process.execPath, [main], { env: { ...process.env, PORT: '0', ...env } });
  running.stderr.pipe(process.stderr);
  context.after(() => running.kill('SIGKILL'));
  // If the program ends before it prints anything, the exit wins the race. Its code doesn't match
  // the pattern below, so the test fails at once instead of waiting.
  const [output] = await Promise.race([once(running.stdout, 'data'), once(running, 'exit')]);
  const url = String(output).match(/^Korvane is ready at (http:\/\/localhost:\d+)\n/)?.[1];
  assert.ok(url);
  return { output: String(output), running, url };
}

/** The error message of a start that fails. */
function refuse(env: Record<string, string>): Promise<string> {
  return new Promise((resolve) => {
    // The timeout ends a program that starts against expectation and would otherwise keep running.
    const options = { env: { ...process.env, PORT: '0', ...env }, timeout: 20_000 };
    // The exit code is put before the output, so the expected texts that begin with "1 " check
    // both.
    execFile(process.execPath, [main], options, (error, stdout, stderr) =>
      resolve(`${error?.code} ${stdout}${stderr}`),
    );
  });
}

test('a busy port and a folder in use are explained; a signal ends the sandbox', async (context) => {
  const folder = mkdtempSync(join(tmpdir(), 'sandbox-'));
  const env = { SANDBOX_DATA: folder, SANDBOX_MEMORY: '' };
  const { running, url } = await start(context, env);
  context.after(() => rmSync(folder, { recursive: true }));
  const { port } = new URL(url);
  const busy = await refuse({ PORT: port, SANDBOX_MEMORY: '1' });
  assert.match(busy, /^1 Port \d+ is busy. If Korvane is open there already, go on at http:/);
  // This start gets a free port again, so that only the folder is in conflict.
  assert.ok((await refuse(env)).startsWith(`1 The saved data in ${folder} is in use by another`));

  running.kill('SIGTERM');
  // An exit code of 0 and no signal mean that the program handled SIGTERM and ended by itself.
  assert.deepEqual(await once(running, 'exit'), [0, null]);
});

test('a sandbox that is open to the network warns about it', async (context) => {
  for (const host of ['', '0.0.0.0']) {
    const { output, running } = await start(context, { SANDBOX_HOST: host, SANDBOX_MEMORY: '1' });
    running.kill();
    assert.equal(output.includes('Careful: so can all others in that network'), host !== '');
  }
});

test('confirmed changes are kept when the process is killed', async (context) => {
  const folder = mkdtempSync(join(tmpdir(), 'sandbox-'));
  context.after(() => rmSync(folder, { recursive: true }));
  const env = { SANDBOX_DATA: folder, SANDBOX_MEMORY: '' };
  const first = await start(context, env);
  const token = await signIn(first.url);
  const create = 'mutation { createDashboard(payload: { name: "Kept" }) { name } }';
  for (const _ of [1, 2, 3]) {
    assert.ok((await ask(first.url, create, token)).data);
  }
  // SIGKILL can't be caught, so nothing can be saved at this point. What was confirmed must
  // already be stored.
  first.running.kill('SIGKILL');
  // The folder can only be used by one sandbox at a time, so the second start waits for the end of
  // the first.
  await once(first.running, 'exit');

  const second = await start(context, env);
  // The token comes from the first process, so the sign-in must have been kept as well.
  const { data } = await ask(second.url, '{ getDashboards { name } }', token);
  assert.ok(data);
  const names = (data.getDashboards as { name: string }[]).map(({ name }) => name);
  assert.equal(names.filter((name) => name === 'Kept').length, 3);
});
