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

/** What `fetch` is while a sandbox runs. */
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
 * Starts the real sandbox with fresh data; what the tested code asks its own origin goes there, since
 * the test document can't ask by itself. The answer ends it.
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

/** Uses one of the controls with which tests steer it. */
export const control = (name: string, input: object = {}) =>
  askSandbox(`/sandbox/${name}`, { method: 'POST', body: JSON.stringify(input) });
