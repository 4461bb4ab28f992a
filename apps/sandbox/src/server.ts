import { readFileSync } from 'node:fs';
import { createServer, type IncomingMessage, type ServerResponse } from 'node:http';
import type { Duplex } from 'node:stream';
import { fileURLToPath } from 'node:url';
import { findSignedIn } from './accounts/sessions.ts';
import { sendPicture } from './activities/pictures/pictures.ts';
import { advertiserPages } from './advertising/pages.ts';
import { createAnswerRules } from './answer-rules.ts';
import { createExplorer } from './api/explorer.ts';
import { createApiHandler } from './api/handler.ts';
import { createApiSchema } from './api/schema.ts';
import { createClock } from './clock.ts';
import { createBrokers } from './connections/brokers.ts';
import { BROKER_WAYS_PATH, sendBrokerWays } from './connections/brokers-ways.ts';
import { createConnectionPage } from './connections/connection-page.ts';
import { createExchanges } from './connections/exchanges.ts';
import { createCoinbaseGrants, createCoinbasePages } from './connections/exchanges-consent.ts';
import { sendImportLogo } from './connections/import-logos.ts';
import { PLAID_SCRIPT_PATH, sendPlaidScript } from './connections/plaid-script.ts';
import { VISIT_PATH } from './connections/visited-page.ts';
import { createVisitedProviders } from './connections/visited-providers.ts';
import { createCommunityPage } from './controls/community-page.ts';
import { createControls } from './controls/controls.ts';
import { createControlHandler } from './controls/handler.ts';
import { openData } from './data.ts';
import { createEventLog } from './events/log.ts';
import { createFlagHandler, createFlagPage } from './flags/handler.ts';
import { gifRoutes } from './gifs/handler.ts';
import { mayCall } from './http/callers.ts';
import { listen } from './http/listen.ts';
import { type Route, route, sendHtml, sendJson, sendText } from './http/router.ts';
import { createLogoHandler } from './instruments/logos.ts';
import { createLinkHandler, SHORT_PATH } from './links/short-links.ts';
import { createMailPage } from './mail/page.ts';
import { createMarket } from './market/market.ts';
import { createPages } from './pages/routes.ts';
import { sendFace } from './people/faces.ts';
import { createPictureRoutes } from './pictures/handler.ts';
import { createIncomeBooking } from './portfolios/income-booking.ts';
import { createProviderSubject } from './providers/operations.ts';
import { createProviderPage } from './providers/page.ts';
import { createProviderTokens } from './providers/tokens.ts';
import { createQuoteBoard } from './quotes/board.ts';
import { createQuoteSockets } from './quotes/sockets.ts';
import type { Services } from './services.ts';
import { createStatementPages } from './statements/pages.ts';
import { createSubjects } from './subjects.ts';
import { createMessenger } from './support/messenger.ts';
import { createUploadHandler } from './uploads/handler.ts';
import { createEventRoutes } from './usage/routes.ts';
import { createDevelopment } from './web/development.ts';
import { createWebHandler } from './web/handler.ts';

export const REPOSITORY = fileURLToPath(new URL('../../../', import.meta.url));
const SCHEMA_FILE = `${REPOSITORY}libs/gql/schema/remote.schema.graphql`;
/**
 * On a busy machine, two requests of a connection can be more than Node's default of 5 seconds
 * apart.
 */
const KEEP_ALIVE_MS = 60_000;

interface SandboxOptions {
  /** Without a folder nothing is read from or written to disk. */
  dataFolder?: string;
  /** The origin of the development server, whose application replaces the built one. */
  developmentOrigin?: string;
  /**
   * The address on which other devices can reach the sandbox, or 0.0.0.0 for all; none by default.
   */
  openedHost?: string;
  /** 0 takes any free port. */
  port?: number;
  webFolder?: string;
}

export interface Sandbox {
  /** The addresses for other devices. */
  opened: string[];
  url: string;
  close(): Promise<void>;
}

export async function startSandbox(options: SandboxOptions = {}): Promise<Sandbox> {
  const { dataFolder, developmentOrigin, port = 0 } = options;
  const clock = createClock();
  const market = createMarket(clock);
  const data = openData(dataFolder, clock, market);
  const services: Services = {
    answers: createAnswerRules(),
    clock,
    events: createEventLog(),
    files: data.files,
    market,
    quotes: createQuoteBoard(clock, market),
    store: data.store,
  };
  const sockets = createQuoteSockets(services.quotes);
  const definition = readFileSync(SCHEMA_FILE, 'utf8');
  const tokens = createProviderTokens(clock);
  const grants = createCoinbaseGrants(clock);
  const visited = createVisitedProviders(services);
  const subjects = [
    ...createSubjects(),
    createProviderSubject(tokens),
    createBrokers(clock),
    createExchanges(grants),
    ...visited.subjects,
  ];
  const api = createApiHandler(createApiSchema(definition, subjects, findSignedIn), services);
  const bookIncomes = createIncomeBooking(services);
  const explorer = createExplorer(definition);

  const publicFiles = createWebHandler(`${REPOSITORY}apps/mobile/public`);
  const development = developmentOrigin ? createDevelopment(developmentOrigin) : undefined;

  const routes: Route[] = [
    ['GET', '/proxy', createFlagHandler(services.store)],
    ['GET', '/sandbox/community', createCommunityPage(services.store)],
    ['GET', '/sandbox/connections', createConnectionPage(services.store)],
    ['GET', '/sandbox/flags', createFlagPage(services.store)],
    ['GET', '/sandbox/mail', createMailPage(services.store)],
    ...createEventRoutes(services),
    ...createMessenger(services),
    ...createStatementPages(),
    ['*', '/sandbox/*', createControlHandler(createControls(services, sockets))],
    [
      'POST',
      '/',
      (request, response) => {
        bookIncomes();
        return api(request, response);
      },
    ],
    ['GET', '/graphql', (_, response) => sendHtml(response, 200, explorer)],
    ['GET', `${SHORT_PATH}*`, createLinkHandler(services.store)],
    ['GET', `${BROKER_WAYS_PATH}*`, sendBrokerWays],
    ...advertiserPages,
    ['GET', '/faces/*', sendFace],
    ...gifRoutes,
    ['GET', '/logos/*', createLogoHandler(market)],
    ['GET', '/portfolioImport/*', sendImportLogo],
    // The path of the editor's fonts in the static storage.
    [
      'GET',
      '/mobile-fonts/*',
      (request, response, path) =>
        publicFiles(request, response, path.replace('/mobile-fonts', '')),
    ],
    ...createCoinbasePages(grants),
    ['GET', '/pictures/*', sendPicture],
    ...createPictureRoutes(services),
    ['GET', PLAID_SCRIPT_PATH, sendPlaidScript],
    ['*', '/providers/*', createProviderPage(tokens)],
    ['*', `${VISIT_PATH}*`, visited.page],
    // The translation service, which has no changed texts.
    ['GET', '/translations/*', (_, response) => sendJson(response, 200, {})],
    ['*', '/uploads/*', createUploadHandler(services)],
    ...createPages(),
    development
      ? ['*', '/*', development.answer]
      : ['GET', '/*', createWebHandler(options.webFolder ?? `${REPOSITORY}.cache/web`)],
  ];

  function answer(request: IncomingMessage, response: ServerResponse) {
    const path = pathOf(request);
    // Prevents other sites from showing the page in a frame under their own buttons (clickjacking).
    response.setHeader('content-security-policy', "frame-ancestors 'self'");
    if (!mayCall(request, path)) {
      sendText(response, 403, 'This sandbox answers only its own application.');
    } else {
      route(routes, request, response, path);
    }
  }

  function upgrade(request: IncomingMessage, socket: Duplex, head: Buffer) {
    // Without this listener, an error of the connection would end the process.
    socket.on('error', () => socket.destroy());
    const path = pathOf(request);
    const accept = path === '/quotes/ws' ? sockets.accept : development?.upgrade;
    if (accept && mayCall(request, path)) {
      accept(request, socket, head);
    } else {
      socket.end('HTTP/1.1 403 Forbidden\r\nconnection: close\r\n\r\n');
    }
  }

  const listening = await listen(
    () => createServer({ keepAliveTimeout: KEEP_ALIVE_MS }, answer).on('upgrade', upgrade),
    port,
    options.openedHost,
  ).catch((error) => {
    data.close();
    throw error;
  });
  return {
    opened: listening.opened,
    url: `http://localhost:${listening.port}`,
    async close() {
      await listening.close();
      data.close();
    },
  };
}

/** Doesn't use `URL`, which would read the beginning of a path like `//x` as a host. */
function pathOf({ url = '/' }: IncomingMessage): string {
  return url.replace(/[?#].*$/s, '');
}
