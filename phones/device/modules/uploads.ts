import type { Host } from '../host.ts';
import type { Emit, Modules } from './index.ts';

type Headers = [name: string, value: string][];

/**
 * The native part of `XMLHttpRequest`, which also owns the cookies. The application uses requests of
 * this kind only to upload files, and reads no answer.
 */
export const uploads = (
  { fromBase64, network, platform, surroundings }: Host,
  emit: Emit,
): Modules => {
  const send = (id: number, method: string, url: string, headers: Headers, { base64 }: Data) => {
    const body = Uint8Array.from(fromBase64(base64), (letter) => letter.charCodeAt(0));
    const end = (error: string | null) => emit('didCompleteNetworkResponse', [id, error, false]);
    network.request(
      url,
      { method, headers },
      body,
      ({ status }) => {
        emit('didReceiveNetworkResponse', [id, status, {}, url]);
        end(null);
      },
      end,
    );
  };

  let latestId = 0;
  const sendRequest = {
    android: (method: string, url: string, id: number, headers: Headers, data: Data) =>
      send(id, method, url, headers, data),
    ios({ method, url, headers, data }: Request, onId: (id: number) => void) {
      latestId += 1;
      onId(latestId);
      send(latestId, method, url, Object.entries(headers), data);
    },
  }[platform];
  return {
    reactNative: {
      Networking: {
        sendRequest,
        abortRequest() {},
        clearCookies(done: (wereThere: boolean) => void) {
          done(surroundings.pagesWithCookies.size > 0);
          surroundings.pagesWithCookies.clear();
        },
        addListener() {},
        removeListeners() {},
      },
    },
  };
};

interface Data {
  base64: string;
}

interface Request {
  method: string;
  url: string;
  headers: Record<string, string>;
  data: Data;
}
