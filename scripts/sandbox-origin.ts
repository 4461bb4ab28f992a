import { createSocket } from 'node:dgram';
import { once } from 'node:events';
import { isIPv6 } from 'node:net';
import { port } from './settings.ts';
import { UserError } from './user-error.ts';

const EVERY_ADDRESS = ['0.0.0.0', '::'];
/** An address reserved for documentation. Nothing is sent there. */
const EXAMPLE_ADDRESS = '192.0.2.1';

/** The address at which phones in the network reach this computer, if SANDBOX_HOST allows it. */
export async function findOpenedHost(): Promise<string | undefined> {
  const host = process.env.SANDBOX_HOST;
  if (!host) return undefined;
  return EVERY_ADDRESS.includes(host) ? await findOwnAddress() : host;
}

/** The address of the sandbox, for this computer or for a phone in its network. */
export function sandboxOrigin(openedHost = 'localhost'): string {
  return `http://${isIPv6(openedHost) ? `[${openedHost}]` : openedHost}:${port()}`;
}

/** The address of this computer in its network. */
async function findOwnAddress(): Promise<string> {
  const socket = createSocket('udp4');
  try {
    socket.connect(9, EXAMPLE_ADDRESS);
    await once(socket, 'connect');
    return socket.address().address;
  } catch {
    throw new UserError(
      'This computer is in no network. Join one, or name an address of yours in SANDBOX_HOST.',
    );
  } finally {
    socket.close();
  }
}
