import { spawn } from 'node:child_process';
import { request } from 'node:http';
import { join } from 'node:path';

const PROGRAM = join(__dirname, '../../../apps/sandbox/src/main.ts');

interface Answer {
  ok: boolean;
  status: number;
  headers: { get(name: string): unknown };
  text(): Promise<string>;
}

let origin = '';

/** Replaces `fetch` while a sandbox runs. */
export const askSandbox = (address: string, { method = 'GET', headers, body }: RequestInit = {}) =>
  new Promise<Answer>((resolve, reject) => {
    const url = new URL(address.replace(location.origin, ''), origin);
    const options = { method, headers: headers as Record<string, string> };
    const sent = request(url, options, (response) => {
      let text = '';
      response.setEncoding('utf8');
      response.on('data', (chunk) => {
        text += chunk;
      });
      response.on('error', reject);
      response.on('end', () => {
        const { headers, statusCode: status = 0 } = response;
        resolve({
          ok: status >= 200 && status < 300,
          status,
          headers: { get: (name) => headers[name.toLowerCase()] ?? null },
          text: async () => text,
        });
      });
    });
    sent.on('error', reject);
    sent.end(body);
  });

/**
 * Starts a real sandbox with new data, and sends the requests to the page's own origin there,
 * because jsdom can't send requests. Returns a function that stops the sandbox.
 */
export const startSandbox = async () => {
  const sandbox = spawn(process.execPath, [PROGRAM], {
    env: {
      ...process.env,
      NODE_OPTIONS: '',
      PORT: '0',
      SANDBOX_MEMORY: '1',
    },
  });
  origin = await new Promise<string>((resolve, reject) => {
    let output = '';
    const read = (chunk: Buffer) => {
      output += chunk;
      const [address] = /http:\/\/localhost:\d+/.exec(output) ?? [];
      if (address) resolve(address);
    };
    sandbox.stdout.on('data', read);
    sandbox.stderr.on('data', read);
    sandbox.on('exit', () => reject(new Error(output)));
  });
  globalThis.fetch = askSandbox as never;
  return () => sandbox.kill();
};

/** Calls one of the sandbox's controls for tests, such as "reset". */
export const control = (name: string, input: object = {}) =>
  askSandbox(`/sandbox/${name}`, { method: 'POST', body: JSON.stringify(input) });
