import type { IncomingMessage } from 'node:http';
import { nameOf } from './listen.ts';

const LOOPBACK_NAMES = new Set(['localhost', '127.0.0.1', '[::1]']);

/**
 * Any page in a browser can send requests to this machine. Only the sandbox's own pages, and
 * programs, which send no origin, can use everything. Other pages can only load files, which the
 * browser doesn't let them read. Other machines can use neither the controls nor the mailbox, whose
 * links sign in, nor the support chat, which only knows the number of a member.
 */
export function mayCall(request: IncomingMessage, path: string) {
  const { host = '', origin } = request.headers;
  const reached = nameOf(request.socket.localAddress ?? '');
  const isLocal = LOOPBACK_NAMES.has(reached);
  const asked = host.replace(/:\d+$/, '').toLowerCase();
  // Refuses pages of another domain that points to this machine.
  if (asked !== reached && !(isLocal && LOOPBACK_NAMES.has(asked))) {
    return false;
  }
  if (!isLocal && /^\/(sandbox|support)\//.test(path)) {
    return false;
  }
  if (origin === undefined || origin === `http://${host}`) {
    return true;
  }
  // Files in the storage can be uploaded and loaded from everywhere by their address.
  if (path.startsWith('/uploads/')) {
    return true;
  }
  const isLoading = request.method === 'GET' && request.headers.upgrade === undefined;
  return isLoading && !path.startsWith('/sandbox/');
}
