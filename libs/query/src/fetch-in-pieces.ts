import { IS_WEB, reserveKeepalive } from '@korvane/platform';

interface Options extends RequestInit {
  /** Called when the headers arrive, and for each part of the body. */
  onPiece?: () => void;
}

/** A `fetch` that reports progress, and uses `keepalive` only as far as the browser allows it. */
export const fetchInPieces = async (
  address: RequestInfo | URL,
  { onPiece = () => {}, ...options }: Options = {},
) => {
  const release =
    IS_WEB && options.keepalive ? reserveKeepalive('changes', String(options.body)) : undefined;
  const response = await fetch(address, { ...options, keepalive: Boolean(release) }).finally(() =>
    release?.(),
  );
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
