import type { Host } from '../device/host.ts';

/** Where the application looks for the sandbox unless a setting says otherwise. */
const LOCAL_HOST = '//localhost:4000';

/** Leads to the sandbox of this walk, and nowhere else. */
export const createNetwork = (sandboxUrl: string, fail: (error: unknown) => void) => {
  const sockets = new Map<number, WebSocket>();
  const observers: ((isOnline: boolean) => void)[] = [];
  let isOnline = true;
  const end = new AbortController();
  const sandboxHost = sandboxUrl.replace(/^\w+:/, '');
  const lead = (url: string) => {
    const address = url.replace(LOCAL_HOST, sandboxHost);
    if (!address.includes(sandboxHost))
      fail(new Error(`The application asks ${url}, outside of this machine.`));
    return address;
  };

  const network: Host['network'] = {
    async ask(url, { method = 'GET', headers }, body, onAnswer, onFailure) {
      try {
        if (!isOnline) throw new Error('The phone has no network.');
        const answer = await fetch(lead(url), {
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
    openSocket(id, url, protocols, tell) {
      const socket = new WebSocket(lead(url), [...protocols]);
      sockets.set(id, socket);
      socket.onopen = () => tell('websocketOpen', { id, protocol: socket.protocol });
      socket.onmessage = ({ data }) => tell('websocketMessage', { id, type: 'text', data });
      socket.onclose = ({ code, reason }) => tell('websocketClosed', { id, code, reason });
      socket.onerror = () => tell('websocketFailed', { id, message: 'The connection failed.' });
    },
    send: (id, data) => sockets.get(id)?.send(data),
    closeSocket: (id) => sockets.get(id)?.close(),
    observe: (tell) => void observers.push(tell),
  };

  return {
    network,
    setOnline(isOnlineNow: boolean) {
      isOnline = isOnlineNow;
      if (!isOnline) for (const socket of sockets.values()) socket.close();
      for (const tell of observers) tell(isOnline);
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
