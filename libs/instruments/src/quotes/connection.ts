import type { Connection, ConnectionEvents } from './pricing';

const FIRST_WAIT_MS = 500;
const LONGEST_WAIT_MS = 30_000;

/** Grows with every failure, and differs, so that not everybody returns at the same moment. */
const getWait = (failures: number) =>
  Math.min(LONGEST_WAIT_MS, FIRST_WAIT_MS * 2 ** failures) * (0.5 + Math.random() / 2);

/** A socket that is opened again whenever it was lost. Without an address it never is. */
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
        }, getWait(failures));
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
