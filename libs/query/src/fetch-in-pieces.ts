import { IS_WEB } from '@korvane/platform';

/** Browsers refuse more than 64 KB in all requests that outlive their page, with the usage events. */
const MOST_AFTER_THE_PAGE = 48_000;
let sizeAfterThePage = 0;

interface Options extends RequestInit {
  /** Called when the headers arrive, and for each part of the body. */
  onPiece?: () => void;
}

/** `fetch` for the link that sends the requests. */
export const fetchInPieces = async (
  address: RequestInfo | URL,
  { onPiece = () => {}, ...options }: Options = {},
) => {
  const size = IS_WEB && options.keepalive ? new Blob([String(options.body)]).size : 0;
  const keepalive = size > 0 && sizeAfterThePage + size < MOST_AFTER_THE_PAGE;
  const counted = keepalive ? size : 0;
  sizeAfterThePage += counted;
  const response = await fetch(address, { ...options, keepalive }).finally(() => {
    sizeAfterThePage -= counted;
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
