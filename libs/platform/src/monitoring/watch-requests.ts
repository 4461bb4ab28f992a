import { LOCAL_ORIGIN } from '../local-origin';

interface AnsweredRequest {
  method: string;
  /** Without the rest of the address, which may contain credentials. */
  origin: string;
  /** 0 without an answer. */
  status: number;
  milliseconds: number;
}

const ORIGIN = /^https?:\/\/[^/?#]+/;

/** Calls the listener for every request of the application, after it was answered or has failed. */
export const watchRequests = (listener: (request: AnsweredRequest) => void) => {
  const { fetch } = globalThis;
  globalThis.fetch = async (input, init) => {
    const start = Date.now();
    let status = 0;
    try {
      const response = await fetch(input, init);
      status = response.status;
      return response;
    } finally {
      const { method = 'GET', url = String(input) } = Object(input) as Partial<Request>;
      const [origin = LOCAL_ORIGIN] = ORIGIN.exec(url) ?? [];
      const milliseconds = Date.now() - start;
      listener({ method: init?.method ?? method, origin, status, milliseconds });
    }
  };
};
