/*
 * Answers requests with files of a built web application. An address is first resolved to a file,
 * which can be the application's page for links within it. Its extension then gives the content
 * type, type and size decide about compression, and the address and file together give the cache
 * rule. The compressor is created once per handler, so its results are shared by all requests.
 */
import { readFile } from 'node:fs/promises';
import type { IncomingMessage, ServerResponse } from 'node:http';
import { basename, extname } from 'node:path';
import { sendHtml, sendText } from '../http/router.ts';
import { chooseEncoding, createCompressor } from './compression.ts';
import { contentTypes } from './content-types.ts';
import { findFile } from './find-file.ts';

const TYPE = '/fonts/';
const HASHED = /^\/(_expo|assets)\//;
const NOT_BUILT = `<!doctype html><html lang="en"><meta charset="utf-8"><title>Korvane</title>
<p>The application isn't built yet. Run <code>npm start</code>, then load this page again.</p>`;

/** Serves the built application. */
export function createWebHandler(folder: string) {
  const compress = createCompressor();

  return async (request: IncomingMessage, response: ServerResponse, path: string) => {
    const file = await findFile(folder, path);
    if (!file) {
      // Tells a wrong address from a missing build: if there is a page, only this address is
      // unknown.
      const built = await findFile(folder, '/index.html');
      return built
        ? sendText(response, 404, `There is no ${path}.`)
        : sendHtml(response, 503, NOT_BUILT);
    }
    // Uses the file found, not the address, so `/portfolio/7` gets the type of index.html.
    const type = contentTypes[extname(file.path)] ?? 'application/octet-stream';
    const content = await readFile(file.path);
    const accepted = String(request.headers['accept-encoding'] ?? '');
    const encoding = chooseEncoding(accepted, type, content.length);
    response.setHeader('content-type', type);
    response.setHeader('cache-control', cacheRule(path, file.path));
    // Is also sent with uncompressed answers, or a cache could reuse one variant for browsers that
    // asked for another.
    response.setHeader('vary', 'Origin, Accept-Encoding');
    response.setHeader('x-content-type-options', 'nosniff');
    if (path.startsWith(TYPE)) {
      // The page of the editor has no origin and needs the same fonts.
      response.setHeader('access-control-allow-origin', '*');
    }
    if (encoding) {
      response.setHeader('content-encoding', encoding);
    }
    response.end(encoding ? await compress(file, content, encoding) : content);
  };
}

/**
 * Files with a hash in their name never change. The page that names them is always requested again.
 * Fonts are cached, and updated in the background.
 */
function cacheRule(path: string, file: string): string {
  // Must look at the file, because many addresses lead to the same page.
  if (basename(file) === 'index.html') {
    return 'no-store';
  }
  if (path.startsWith(TYPE)) {
    // Fresh for 7 days, then usable for another 365 while the browser fetches a new copy.
    return 'public, max-age=604800, stale-while-revalidate=31536000';
  }
  return HASHED.test(path) ? 'public, max-age=31536000, immutable' : 'no-cache';
}
