import { LOCAL_ORIGIN } from '../local-origin';

interface AnsweredRequest {
  method: string;
  /** Without the rest of the address, which may contain credentials. */
  origin: string;
  /** 0 without an answer. */
  status: number;
  start: number;
  end: number;
}

const ORIGIN = /^https?:\/\/[^/?#]+/;

/**
 * Calls the listener for every request of the application, after it was answered or has failed.
 * `prepare` can change the options of a request, and its result is passed to the listener.
 */
export const watchRequests = <Context>(
  listener: (request: AnsweredRequest, context?: Context) => void,
  prepare?: (origin: string, init: RequestInit) => Context,
) => {
  const { fetch } = globalThis;
  globalThis.fetch = async (input, init) => {
    const { method = 'GET', url = String(input) } = Object(input) as Partial<Request>;
    const [origin = LOCAL_ORIGIN] = ORIGIN.exec(url) ?? [];
    const options = { ...init };
    const context = prepare?.(origin, options);
    const start = Date.now();
    let status = 0;
    try {
      const response = await fetch(input, options);
      status = response.status;
      return response;
    } finally {
      const end = Date.now();
      listener({ method: init?.method ?? method, origin, status, start, end }, context);
    }
  };
};
