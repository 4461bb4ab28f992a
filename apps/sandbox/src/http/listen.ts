import { once } from 'node:events';
import type { Server } from 'node:http';
import { type AddressInfo, isIP, type Socket } from 'node:net';
import { networkInterfaces } from 'node:os';

const LOOPBACK = '127.0.0.1';
const EVERY_ADDRESS = new Set(['0.0.0.0', '::']);

/** An invalid setting. The message says why. */
export class BadSetting extends Error {}

/**
 * Listens on this computer, and for other devices only on the address that the settings open. Each
 * address has its own server; all use the same port.
 */
export async function listen(createServer: () => Server, port: number, openedHost?: string) {
  if (openedHost && !isIP(openedHost)) {
    throw new BadSetting(
      `"${openedHost}" is no IP address. Use one like 192.168.0.10, or 0.0.0.0 for all.`,
    );
  }
  const isAll = openedHost !== undefined && EVERY_ADDRESS.has(openedHost);
  const hosts = isAll ? [openedHost] : [LOOPBACK, ...(openedHost ? [openedHost] : [])];
  const servers: Server[] = [];
  /** `closeAllConnections` of the server doesn't close web sockets. */
  const connections = new Set<Socket>();

  async function close() {
    for (const server of servers) {
      server.close();
    }
    for (const connection of connections) {
      connection.destroy();
    }
    await Promise.all(servers.map((server) => once(server, 'close')));
  }

  let found = port;
  for (const host of new Set(hosts)) {
    const server = createServer().on('connection', (connection) => {
      connections.add(connection);
      connection.once('close', () => connections.delete(connection));
    });
    try {
      await once(server.listen(found, host), 'listening');
    } catch (error) {
      await close();
      const { code } = error as NodeJS.ErrnoException;
      throw code === 'EADDRNOTAVAIL'
        ? new BadSetting(`${host} is no address of this computer.`)
        : error;
    }
    servers.push(server);
    found = (server.address() as AddressInfo).port;
  }
  const opened = isAll ? listAddresses() : hosts.filter((host) => host !== LOOPBACK);
  return { close, opened: opened.map((host) => `http://${nameOf(host)}:${found}`), port: found };
}

/** The address as it is written in a URL. */
export function nameOf(address: string): string {
  const plain = address.replace(/^::ffff:/, '');
  return isIP(plain) === 6 ? `[${plain}]` : plain;
}

function listAddresses(): string[] {
  return Object.values(networkInterfaces())
    .flatMap((addresses = []) => addresses)
    .filter(({ family, internal }) => family === 'IPv4' && !internal)
    .map(({ address }) => address);
}
