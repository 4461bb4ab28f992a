/*
 * Runs the sandbox server as a child process and directs the global `fetch` to it through Node's
 * own HTTP client. `startSandbox` resolves once the server has printed its address, and its caller
 * has to call `stop` to end the process.
 */
import { spawn } from 'node:child_process';
import { request } from 'node:http';
import { resolve } from 'node:path';

const REPOSITORY = resolve(__dirname, '../../../..');

/** Starts a server with fresh data for one test file; the test document can reach nothing else. */
export const startSandbox = async () => {
  // Port 0 lets the system choose a free port, so the address is known only from the output, which
  // is why stdout is piped.
  const server = spawn(process.execPath, ['apps/sandbox/src/main.ts'], {
    cwd: REPOSITORY,
    env: { ...process.env, PORT: '0', SANDBOX_MEMORY: '1' },
    stdio: ['ignore', 'pipe', 'inherit'],
  });
  const url = await new Promise<string>((found, fail) => {
    server.stdout.on('data', (text) => {
      const [address] = /http:\S+/.exec(String(text)) ?? [];
      if (address) found(address);
    });
    // This matters only before an address is found; a settled promise ignores a later exit.
    server.on('exit', () => fail(new Error('The sandbox has ended.')));
  });
  globalThis.fetch = fetchOverHttp as never;
  return { url, stop: () => server.kill() };
};

const fetchOverHttp = (url: string, { body, headers, method }: RequestInit = {}) =>
  new Promise((answer, fail) => {
    const sent = request(
      url,
      { method, headers: headers as Record<string, string> },
      (response) => {
        let text = '';
        // Decoding in the stream keeps a character whole if its bytes arrive in two parts.
        response.setEncoding('utf8');
        response.on('data', (part) => {
          text += part;
        });
        // Only these members of a response exist. `ok` is true for 200 alone, and other statuses
        // resolve too; only a failed connection rejects.
        response.on('end', () =>
          answer({
            ok: response.statusCode === 200,
            status: response.statusCode,
            headers: { get: (name: string) => response.headers[name.toLowerCase()] },
            text: async () => text,
          }),
        );
      },
    );
    sent.on('error', fail);
    sent.end(body);
  });
