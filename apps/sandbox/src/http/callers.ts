import type { IncomingMessage } from 'node:http';
import { nameOf } from './listen.ts';

const LOOPBACK_NAMES = new Set(['localhost', '127.0.0.1', '[::1]']);

/**
 * Any page in the browser can send requests to this machine. Only our own pages and programs, which
 * send no origin, may do everything; all others may at most load a file, which the browser then
 * doesn't let them read. Other machines may neither steer it nor read the mail, with its links that
 * sign in.
 */
export function mayCall(request: IncomingMessage, path: string) {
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
  // As with any storage service, who knows the address of a file may send it, from wherever.
  if (path.startsWith('/uploads/')) {
    return true;
  }
  const isLoading = request.method === 'GET' && request.headers.upgrade === undefined;
  return isLoading && !path.startsWith('/sandbox/');
}
