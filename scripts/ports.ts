import { createServer } from 'node:net';
import { Complaint } from './complaint.ts';

/** The data are in use where Korvane runs already, so another port is no way in while it does. */
export function requireKorvanePort(port: number, command: string): Promise<void> {
  const advice = `if Korvane is open there already, go on at http://localhost:${port}.
If not, choose another one: PORT=${port + 1} ${command}`;
  return requireFreePort(port, advice);
}

/** Tells at once, in place of after a long build, that somebody else has the port. */
export async function requireFreePort(port: number, advice: string): Promise<void> {
  if (!(await isFree(port))) throw new Complaint(`Port ${port} is in use; ${advice}`);
}

function isFree(port: number): Promise<boolean> {
  return new Promise((resolve) => {
    const server = createServer();
    server.once('error', () => resolve(false));
    server.listen(port, '127.0.0.1', () => server.close(() => resolve(true)));
  });
}
