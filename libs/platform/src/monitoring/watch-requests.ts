import { LOCAL_ORIGIN } from '../local-origin';

interface AnsweredRequest {
  method: string;
  /** Only where it went: the rest of an address may hold what lets people in. */
  origin: string;
  /** 0 where no answer came. */
  status: number;
  milliseconds: number;
}

const ORIGIN = /^https?:\/\/[^/?#]+/;

/** Hears of every request that the application makes, once it is answered or has failed. */
export const watchRequests = (tell: (request: AnsweredRequest) => void) => {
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
      tell({ method: init?.method ?? method, origin, status, milliseconds });
    }
  };
};
