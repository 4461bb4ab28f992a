import { once } from 'node:events';
import { readFileSync } from 'node:fs';
import { createServer, type IncomingMessage } from 'node:http';
import type { AddressInfo } from 'node:net';
import { fileURLToPath } from 'node:url';
import { accounts } from './accounts/operations.ts';
import { createExplorer } from './api/explorer.ts';
import { createApiHandler } from './api/handler.ts';
import { createApiSchema } from './api/schema.ts';
import { createClock } from './clock.ts';
import { createAnswerRules } from './controls/answer-rules.ts';
import { createControls } from './controls/controls.ts';
import { createControlHandler } from './controls/handler.ts';
import { mayCall, shareWithDevelopment } from './http/callers.ts';
import { type Route, route, sendHtml, sendText } from './http/router.ts';
import { portfolios } from './portfolios/operations.ts';
import { createQuoteBoard } from './quotes/board.ts';
import { createQuoteSockets } from './quotes/sockets.ts';
import { createSeed } from './seed/seed.ts';
import type { Services } from './services.ts';
import { openStore } from './state/store.ts';
import { createWebHandler } from './web/handler.ts';

export const REPOSITORY = fileURLToPath(new URL('../../../', import.meta.url));
const SCHEMA_FILE = `${REPOSITORY}libs/gql/schema/remote.schema.graphql`;

export interface SandboxOptions {
  /** Without a folder nothing is read from or written to disk. */
  dataFolder?: string;
  developmentOrigin?: string;
  /** 0 takes any free port. */
  port?: number;
  webFolder?: string;
}

export interface Sandbox {
  url: string;
  close(): Promise<void>;
}

export async function startSandbox(options: SandboxOptions = {}): Promise<Sandbox> {
  const { dataFolder, developmentOrigin, port = 0 } = options;
  const clock = createClock();
  const services: Services = {
    answers: createAnswerRules(),
    clock,
    quotes: createQuoteBoard(clock),
    store: openStore({ clock, folder: dataFolder, seed: () => createSeed(clock.now()) }),
  };
  const sockets = createQuoteSockets(services.quotes);
  const definition = readFileSync(SCHEMA_FILE, 'utf8');
  const api = createApiHandler(createApiSchema(definition, [accounts, portfolios]), services);
  const explorer = createExplorer(definition);

  const routes: Route[] = [
    ['*', '/sandbox/*', createControlHandler(createControls(services, sockets))],
    ['POST', '/', (request, response) => api(request, response)],
    ['GET', '/graphql', (_, response) => sendHtml(response, 200, explorer)],
    ['GET', '/*', createWebHandler(options.webFolder ?? `${REPOSITORY}.cache/web`)],
  ];

  const server = createServer((request, response) => {
    const path = pathOf(request);
    shareWithDevelopment(request, response, developmentOrigin);
    if (!mayCall(request, path, developmentOrigin)) {
      sendText(response, 403, 'This sandbox answers only its own application.');
    } else if (request.method === 'OPTIONS') {
      response.writeHead(204).end();
    } else {
      route(routes, request, response, path);
    }
  });
  server.on('upgrade', (request, socket, head) => {
    // From here on nobody else listens: a visitor who hangs up would end the process.
    socket.on('error', () => socket.destroy());
    if (pathOf(request) === '/quotes/ws' && mayCall(request, '/quotes/ws', developmentOrigin)) {
      sockets.accept(request, socket, head);
    } else {
      socket.end('HTTP/1.1 403 Forbidden\r\nconnection: close\r\n\r\n');
    }
  });
  server.listen(port, '127.0.0.1');
  await once(server, 'listening');

  return {
    url: `http://localhost:${(server.address() as AddressInfo).port}`,
    async close() {
      services.store.close();
      sockets.drop();
      server.close();
      server.closeAllConnections();
      await once(server, 'close');
    },
  };
}

/** Not through URL, which would read an address like `//x` as a host. */
function pathOf({ url = '/' }: IncomingMessage): string {
  return url.replace(/[?#].*$/s, '');
}
