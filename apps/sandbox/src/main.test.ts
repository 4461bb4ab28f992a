import assert from 'node:assert/strict';
import { execFile, spawn } from 'node:child_process';
import { once } from 'node:events';
import { test } from 'node:test';
import { fileURLToPath } from 'node:url';

const main = fileURLToPath(new URL('main.ts', import.meta.url));
const memory = { ...process.env, SANDBOX_MEMORY: '1' };

test('the first line names the address; a busy port is explained; a signal ends it', async () => {
  const running = spawn(process.execPath, [main], { env: { ...memory, PORT: '0' } });
  const [output] = await Promise.race([once(running.stdout, 'data'), once(running, 'exit')]);
  const port = String(output).match(/^Korvane is ready at http:\/\/localhost:(\d+)\n/)?.[1];
  assert.ok(port);

  const second = await new Promise((resolve) => {
    const env = { ...memory, PORT: port };
    execFile(process.execPath, [main], { env }, (error, stdout, stderr) =>
      resolve({ code: error?.code, stdout, stderr }),
    );
  });
  const sentence = `Port ${port} is busy. Choose another one, for example PORT=${Number(port) + 1} npm start.\n`;
  assert.deepEqual(second, { code: 1, stdout: '', stderr: sentence });

  running.kill('SIGTERM');
  assert.deepEqual(await once(running, 'exit'), [0, null]);
});
