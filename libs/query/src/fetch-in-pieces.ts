/** Browsers refuse more than 64 KB in all requests that outlive their page. */
const MOST_AFTER_THE_PAGE = 8000;

interface Options extends RequestInit {
  /** Called when the headers arrive, and for each part of the body. */
  onPiece?: () => void;
}

/** `fetch` for the link that sends the requests. */
export const fetchInPieces = async (
  address: RequestInfo | URL,
  { onPiece = () => {}, ...options }: Options = {},
) => {
  const keepalive = options.keepalive && String(options.body).length < MOST_AFTER_THE_PAGE;
  const response = await fetch(address, { ...options, keepalive });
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
