import { spawn } from 'node:child_process';
import { request } from 'node:http';
import { join } from 'node:path';

const PROGRAM = join(__dirname, '../../../sandbox/src/main.ts');

let origin = '';

interface Answer {
  status: number;
  headers: { get(name: string): unknown };
  text(): Promise<string>;
}

const ask = (path: string, { method = 'GET', headers, body }: RequestInit = {}) =>
  new Promise<Answer>((resolve, reject) => {
    const options = { method, headers: headers as Record<string, string> };
    const sent = request(origin + path, options, (response) => {
      let text = '';
      response.setEncoding('utf8');
      response.on('data', (chunk) => {
        text += chunk;
      });
      response.on('error', reject);
      response.on('end', () =>
        resolve({
          status: response.statusCode ?? 0,
          headers: { get: (name) => response.headers[name] ?? null },
          text: async () => text,
        }),
      );
    });
    sent.on('error', reject);
    sent.end(body);
  });

// The test document can't ask by itself.
globalThis.fetch = ((address: string, options?: RequestInit) =>
  ask(address.replace(location.origin, ''), options)) as never;

/**
 * Starts the real sandbox with fresh data; what the application asks its own origin goes there. The
 * answer ends it.
 */
export const startSandbox = async () => {
  const sandbox = spawn(process.execPath, [PROGRAM], {
    env: {
      ...process.env,
      NODE_OPTIONS: '',
      PORT: '0',
      SANDBOX_DEV_ORIGIN: location.origin,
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
  return () => sandbox.kill();
};

/** Uses one of the controls with which tests steer it. */
export const control = (name: string, input: object = {}) =>
  ask(`/sandbox/${name}`, { method: 'POST', body: JSON.stringify(input) });
