import type { Answer, Host, RequestOptions } from '../host.ts';
import { SharedObject } from './expo-classes.ts';
import type { Emit, Modules } from './index.ts';
import { isGif } from './storage.ts';

/** The content of every file on the phone: a picture of one pixel. */
const PICTURE =
  'iVBORw0KGgoAAAANSUhEUgAAAAEAAAABCAYAAAAfFcSJAAAADUlEQVR42mNk+M9QDwADhgGAWjR9awAAAABJRU5ErkJggg==';

const readFile = (url: string, { fromBase64, platform }: Host): Answer => {
  // On Android, `fetch` doesn't decode file addresses, so it finds none with escaped characters.
  const isFound = platform === 'ios' || !url.includes('%');
  const content = isGif(url) ? 'GIF89a' : fromBase64(PICTURE);
  return {
    ...{ status: isFound ? 200 : 404, statusText: '', url, headers: [] },
    body: Uint8Array.from(isFound ? content : 'File not found', (letter) => letter.charCodeAt(0)),
  };
};

export const network = (host: Host, emit: Emit): Modules => {
  const { decode, network } = host;
  class NativeResponse extends SharedObject {
    answer: Answer | undefined;
    bodyUsed = false;
    redirected = false;

    get _rawHeaders() {
      // Created here, because some code doesn't recognise the arrays of another realm.
      return Array.from(this.answer?.headers ?? [], ([name, value]) => [name, value]);
    }
    get status() {
      return this.answer?.status;
    }
    get statusText() {
      return this.answer?.statusText;
    }
    get url() {
      return this.answer?.url;
    }
    get #bytes() {
      return new Uint8Array(this.answer?.body ?? []);
    }
    async startStreaming() {
      return this.#bytes;
    }
    cancelStreaming() {}
    async arrayBuffer() {
      return this.#bytes.buffer;
    }
    async text() {
      return decode(this.#bytes);
    }
  }

  class NativeRequest extends SharedObject {
    #response: NativeResponse;

    constructor(response: NativeResponse) {
      super();
      this.#response = response;
    }
    start(url: string, options: RequestOptions, body?: Uint8Array) {
      return new Promise((resolve, reject) => {
        const take = (answer: Answer) => {
          this.#response.answer = answer;
          resolve(this.#response);
        };
        if (url.startsWith('file:')) return take(readFile(url, host));
        network.request(url, options, body, take, (message) => reject(new Error(message)));
      });
    }
    cancel() {}
  }

  return {
    reactNative: {
      WebSocketModule: {
        connect: (url: string, protocols: string[] | null, _options: object, id: number) =>
          network.openSocket(id, url, protocols ?? [], emit),
        send: (data: string, id: number) => network.send(id, data),
        close: (_code: number, _reason: string, id: number) => network.closeSocket(id),
        ping() {},
        addListener() {},
        removeListeners() {},
      },
      BlobModule: {
        getConstants: () => ({ BLOB_URI_SCHEME: 'blob', BLOB_URI_HOST: null }),
        addNetworkingHandler() {},
        addWebSocketHandler() {},
        removeWebSocketHandler() {},
        createFromParts() {},
        release() {},
      },
    },
    expo: {
      ExpoFetchModule: { NativeRequest, NativeResponse },
      ExpoNetwork: {
        getNetworkStateAsync: async () => ({ type: 'WIFI' }),
        addListener(_event: string, callback: (state: { type: string }) => void) {
          network.observe((isOnline) => callback({ type: isOnline ? 'WIFI' : 'NONE' }));
          return { remove() {} };
        },
      },
    },
  };
};
