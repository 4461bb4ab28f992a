/*
 * Picks the handler for a request from a list of routes and writes answers in a few content types.
 * The first route that fits by method and path wins, so a narrow route must stand before a wide
 * one that covers it. A missing route becomes a 404, and a handler that throws or rejects becomes
 * a 500, both as plain text.
 */
import type { IncomingMessage, ServerResponse } from 'node:http';

type Handler = (request: IncomingMessage, response: ServerResponse, path: string) => unknown;

/** Method, path and handler. A path that ends in `/*` includes everything below it. */
export type Route = [method: string, path: string, handler: Handler];

export async function route(
  routes: Route[],
  request: IncomingMessage,
  response: ServerResponse,
  path: string,
) {
  // The server removes the body of the answer to HEAD.
  const asked = request.method === 'HEAD' ? 'GET' : request.method;
  const found = routes.find(
    ([method, pattern]) =>
      (method === asked || method === '*') &&
      (pattern.endsWith('/*') ? path.startsWith(pattern.slice(0, -1)) : path === pattern),
  );
  if (!found) {
    return sendText(response, 404, `There is nothing at ${request.method} ${path}.`);
  }
  try {
    await found[2](request, response, path);
  } catch (error) {
    console.error(error);
    // The status can't change once the headers are sent, so the connection is cut, and the client
    // doesn't mistake half an answer for a whole one.
    if (response.headersSent) {
      response.destroy();
    } else {
      sendText(response, 500, 'Something went wrong in the sandbox; its console says what.');
    }
  }
}

export function sendText(response: ServerResponse, status: number, text: string) {
  response.writeHead(status, { 'content-type': 'text/plain; charset=utf-8' }).end(text);
}

export function sendHtml(response: ServerResponse, status: number, page: string) {
  response.writeHead(status, { 'content-type': 'text/html; charset=utf-8' }).end(page);
}

export function sendJson(response: ServerResponse, status: number, value: unknown) {
  response.writeHead(status, { 'content-type': 'application/json' }).end(JSON.stringify(value));
}

/** Sends the drawing of this path, or 404. Browsers cache it for a day. */
export function sendDrawing(response: ServerResponse, path: string, drawing: string | undefined) {
  if (drawing === undefined) {
    return sendText(response, 404, `There is no picture at ${path}.`);
  }
  response
    .writeHead(200, { 'cache-control': 'max-age=86400', 'content-type': 'image/svg+xml' })
    .end(drawing);
}
