import { createSocket } from 'node:dgram';
import { once } from 'node:events';
import { isIPv6 } from 'node:net';
import { Complaint } from './complaint.ts';
import { port } from './settings.ts';

const EVERY_ADDRESS = ['0.0.0.0', '::'];
/** Kept free for examples, so nobody has it. Nothing is sent there. */
const SOMEWHERE_ELSE = '192.0.2.1';

/** The address of this computer at which phones may ask for it; none unless SANDBOX_HOST opens one. */
export async function findOpenedHost(): Promise<string | undefined> {
  const host = process.env.SANDBOX_HOST;
  if (!host) return undefined;
  return EVERY_ADDRESS.includes(host) ? await findOwnAddress() : host;
}

/** Where the application finds the sandbox: here, or from a phone beside this computer. */
export function sandboxOrigin(openedHost = 'localhost'): string {
  return `http://${isIPv6(openedHost) ? `[${openedHost}]` : openedHost}:${port()}`;
}

/** The address of this computer that leads out into the network. */
async function findOwnAddress(): Promise<string> {
  const socket = createSocket('udp4');
  try {
    socket.connect(9, SOMEWHERE_ELSE);
    await once(socket, 'connect');
    return socket.address().address;
  } catch {
    throw new Complaint(
      'This computer is in no network. Join one, or name an address of yours in SANDBOX_HOST.',
    );
  } finally {
    socket.close();
  }
}
