import { type AddressInfo, createServer } from 'node:net';
import { Complaint } from './complaint.ts';

/** Tells at once, in place of after a long build, that somebody else has the port. */
export async function requireFreePort(port: number, advice: string): Promise<void> {
  if (await listenBriefly(port).catch(() => undefined)) return;
  throw new Complaint(`Port ${port} is in use; ${advice}`);
}

export async function findFreePort(): Promise<number> {
  return listenBriefly(0);
}

function listenBriefly(port: number): Promise<number> {
  return new Promise((resolve, reject) => {
    const server = createServer();
    server.once('error', reject);
    server.listen(port, '127.0.0.1', () => {
      const { port: taken } = server.address() as AddressInfo;
      server.close(() => resolve(taken));
    });
  });
}
