import { createServer } from 'node:net';
import { UserError } from './user-error.ts';

/** Two processes must not use the same data, so another port only helps if the first one isn't Korvane. */
export function requireKorvanePort(port: number, command: string): Promise<void> {
  const advice = `if Korvane is open there already, go on at http://localhost:${port}.
If not, choose another one: PORT=${port + 1} ${command}`;
  return requireFreePort(port, advice);
}

/** Reports an occupied port before a long build starts, not after it. */
export async function requireFreePort(port: number, advice: string): Promise<void> {
  if (!(await isFree(port))) throw new UserError(`Port ${port} is in use; ${advice}`);
}

function isFree(port: number): Promise<boolean> {
  return new Promise((resolve) => {
    const server = createServer();
    server.once('error', () => resolve(false));
    server.listen(port, '127.0.0.1', () => server.close(() => resolve(true)));
  });
}
