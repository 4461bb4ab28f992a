import type { IncomingMessage, ServerResponse } from 'node:http';
import { nameOf } from './listen.ts';

const LOOPBACK_NAMES = new Set(['localhost', '127.0.0.1', '[::1]']);
const APPLICATION_HEADERS = [
  'accept-language',
  'apollographql-client-name',
  'apollographql-client-version',
  'authorization',
  'content-type',
  'device-id',
  'referralcode',
  'timezone',
];

/**
 * Any page in the browser can send requests to this machine. Only our own pages and programs, which
 * send no origin, may do everything; pages of the development server may not steer the sandbox;
 * all others may at most load a file, which the browser then doesn't let them read. Other machines
 * may neither steer it nor read the mail, with its links that sign in.
 */
export function mayCall(request: IncomingMessage, path: string, developmentOrigin?: string) {
  const { host = '', origin } = request.headers;
  const reached = nameOf(request.socket.localAddress ?? '');
  const isLocal = LOOPBACK_NAMES.has(reached);
  const asked = host.replace(/:\d+$/, '').toLowerCase();
  // Somebody else's domain that points to this machine would otherwise pass as our own page.
  if (asked !== reached && !(isLocal && LOOPBACK_NAMES.has(asked))) {
    return false;
  }
  if (!isLocal && path.startsWith('/sandbox/')) {
    return false;
  }
  if (origin === undefined || origin === `http://${host}`) {
    return true;
  }
  if (path.startsWith('/sandbox/')) {
    return false;
  }
  const onlyLoads = request.method === 'GET' && request.headers.upgrade === undefined;
  return onlyLoads || origin === developmentOrigin;
}

/** Lets the browser hand our answers to the pages of the development server, and to no others. */
export function shareWithDevelopment(
  { headers }: IncomingMessage,
  response: ServerResponse,
  developmentOrigin?: string,
) {
  response.setHeader('vary', 'Origin');
  if (developmentOrigin === undefined || headers.origin !== developmentOrigin) {
    return;
  }
  const asked = headers['access-control-request-headers'];
  const allowed = asked ? [...APPLICATION_HEADERS, asked] : APPLICATION_HEADERS;
  response.setHeader('access-control-allow-origin', developmentOrigin);
  response.setHeader('access-control-allow-headers', allowed.join(', '));
  response.setHeader('access-control-allow-methods', 'POST, PUT, GET');
  response.setHeader('access-control-max-age', '600');
}
