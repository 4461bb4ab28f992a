import { IS_WEB } from '@korvane/platform';

/**
 * Browsers allow 64 KB for the bodies of all `keepalive` requests under way together. The rest is
 * left to the usage events.
 */
const MAX_KEEPALIVE_BYTES = 48_000;
let keepaliveBytes = 0;

interface Options extends RequestInit {
  /** Called when the headers arrive, and for each part of the body. */
  onPiece?: () => void;
}

/** A `fetch` that reports progress, and uses `keepalive` only as far as the browser allows it. */
export const fetchInPieces = async (
  address: RequestInfo | URL,
  { onPiece = () => {}, ...options }: Options = {},
) => {
  const size = IS_WEB && options.keepalive ? new Blob([String(options.body)]).size : 0;
  const keepalive = size > 0 && keepaliveBytes + size < MAX_KEEPALIVE_BYTES;
  const counted = keepalive ? size : 0;
  keepaliveBytes += counted;
  const response = await fetch(address, { ...options, keepalive }).finally(() => {
    keepaliveBytes -= counted;
  });
  onPiece();
  const { body } = response;
  if (body) response.text = () => readText(body, onPiece);
  return response;
};

const readText = async (body: ReadableStream<Uint8Array>, onPiece: () => void) => {
  const reader = body.getReader();
  const decoder = new TextDecoder();
  let text = '';
  while (true) {
    const { done, value } = await reader.read();
    if (done) return text + decoder.decode();
    onPiece();
    text += decoder.decode(value, { stream: true });
  }
};
