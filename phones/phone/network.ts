import type { Host } from '../device/host.ts';
import type { Failures } from './failures.ts';

/** The application's default address of the sandbox. */
const LOCAL_HOST = '//localhost:4000';

/** The errors in a report for the monitoring, each with its time. */
const readErrors = (report: Uint8Array | undefined): [error: object, time: number][] =>
  Buffer.from(report ?? [])
    .toString()
    .split('\n')
    .map((line) => JSON.parse(line))
    .flatMap(({ error, date }) => (error?.message ? [[error, date]] : []));

/**
 * Sends all requests to the sandbox of this test. Fails for any other address, and for errors that
 * the application reports.
 */
export const createNetwork = (sandboxUrl: string, fail: Failures['fail']) => {
  const sockets = new Map<number, WebSocket>();
  const observers: ((isOnline: boolean) => void)[] = [];
  let isOnline = true;
  const end = new AbortController();
  const sandboxHost = sandboxUrl.replace(/^\w+:/, '');
  const redirect = (url: string) => {
    const address = url.replace(LOCAL_HOST, sandboxHost);
    if (!address.includes(sandboxHost))
      fail(new Error(`The application sends a request to ${url}, not to the sandbox.`));
    return address;
  };

  const network: Host['network'] = {
    async request(url, { method = 'GET', headers }, body, onAnswer, onFailure) {
      if (url.includes('/monitoring/')) for (const failure of readErrors(body)) fail(...failure);
      try {
        if (!isOnline) throw new Error('The phone is offline.');
        const answer = await fetch(redirect(url), {
          method,
          headers: headers && Array.from(headers, ([name, value]) => [name, value]),
          body: method === 'GET' ? undefined : body && Buffer.from(body),
          signal: end.signal,
        });
        const { status, statusText } = answer;
        const bytes = new Uint8Array(await answer.arrayBuffer());
        onAnswer({ status, statusText, url, headers: [...answer.headers], body: bytes });
      } catch (error) {
        if (!end.signal.aborted) onFailure((error as Error).message);
      }
    },
    openSocket(id, url, protocols, callback) {
      const socket = new WebSocket(redirect(url), [...protocols]);
      sockets.set(id, socket);
      socket.onopen = () => callback('websocketOpen', { id, protocol: socket.protocol });
      socket.onmessage = ({ data }) => callback('websocketMessage', { id, type: 'text', data });
      socket.onclose = ({ code, reason }) => callback('websocketClosed', { id, code, reason });
      socket.onerror = () => callback('websocketFailed', { id, message: 'The connection failed.' });
    },
    send: (id, data) => sockets.get(id)?.send(data),
    closeSocket: (id) => sockets.get(id)?.close(),
    observe: (callback) => void observers.push(callback),
  };

  return {
    network,
    setOnline(isOnlineNow: boolean) {
      isOnline = isOnlineNow;
      if (!isOnline) for (const socket of sockets.values()) socket.close();
      for (const callback of observers) callback(isOnline);
    },
    stop() {
      end.abort();
      for (const socket of sockets.values()) {
        socket.onopen = socket.onmessage = socket.onclose = socket.onerror = null;
        socket.close();
      }
    },
  };
};
