import type { Connection, ConnectionEvents } from './pricing';

const FIRST_RETRY_DELAY_MS = 500;
const MAX_RETRY_DELAY_MS = 30_000;

/**
 * The delay grows with every failure. It's partly random, so that not all clients reconnect at the
 * same time.
 */
const getRetryDelay = (failures: number) =>
  Math.min(MAX_RETRY_DELAY_MS, FIRST_RETRY_DELAY_MS * 2 ** failures) * (0.5 + Math.random() / 2);

/**
 * A WebSocket that reconnects after it was closed by the server. Without a URL, it never connects.
 */
export const createConnection =
  (url: string) =>
  ({ onOpen, onMessage }: ConnectionEvents): Connection => {
    let socket: WebSocket | undefined;
    let retry: ReturnType<typeof setTimeout> | undefined;
    let failures = 0;

    const open = () => {
      if (!url || socket || retry) return;
      socket = new WebSocket(url);
      socket.onopen = onOpen;
      socket.onmessage = ({ data }) => {
        failures = 0;
        onMessage(data);
      };
      socket.onclose = () => {
        socket = undefined;
        retry = setTimeout(() => {
          retry = undefined;
          open();
        }, getRetryDelay(failures));
        failures += 1;
      };
    };

    return {
      open,
      close() {
        clearTimeout(retry);
        retry = undefined;
        failures = 0;
        if (!socket) return;
        socket.onopen = null;
        socket.onmessage = null;
        socket.onclose = null;
        socket.close();
        socket = undefined;
      },
      send(message) {
        if (socket?.readyState !== WebSocket.OPEN) return false;
        socket.send(JSON.stringify(message));
        return true;
      },
    };
  };
