import type { IncomingMessage, ServerResponse } from 'node:http';
import { buffer } from 'node:stream/consumers';
import { sendText } from '../http/router.ts';
import type { Services } from '../services.ts';
import { detectType } from './file-type.ts';
import { readPictureSize } from './picture-size.ts';
import type { Upload } from './upload.ts';

const MOST_BYTES = 20 * 1024 * 1024;

/** Accepts announced uploads, each once, and serves the uploaded pictures. */
export function createUploadHandler({ files, store }: Services) {
  const beingWritten = new Set<Upload>();

  return async (request: IncomingMessage, response: ServerResponse, path: string) => {
    if (request.method !== 'GET') response.setHeader('access-control-allow-origin', '*');
    if (request.method === 'OPTIONS') {
      response
        .writeHead(204, {
          'access-control-allow-headers': 'content-type',
          'access-control-allow-methods': 'PUT',
        })
        .end();
      return;
    }
    const upload = store.state.uploads.find(({ id }) => path === `/uploads/${id}`);
    if (request.method === 'PUT' && upload) {
      return receive(upload, request, response);
    }
    if (!upload?.type?.startsWith('image/')) {
      return sendText(response, 404, `There is no picture at ${path}.`);
    }
    response
      .writeHead(200, {
        'cache-control': 'private, max-age=31536000, immutable',
        'content-type': upload.type,
        'x-content-type-options': 'nosniff',
      })
      .end(await files.read(upload.id));
  };

  async function receive(upload: Upload, request: IncomingMessage, response: ServerResponse) {
    const size = Number(request.headers['content-length']);
    if (!(size <= MOST_BYTES)) {
      return sendText(
        response,
        413,
        `The header "content-length" is needed, and must be at most ${MOST_BYTES}.`,
      );
    }
    const content = await buffer(request);
    const type = detectType(content);
    if (!type) {
      return sendText(response, 415, 'Only pictures, PDF documents and CSV tables can be sent.');
    }
    if (upload.type || beingWritten.has(upload)) {
      return sendText(response, 409, 'This file has arrived already.');
    }
    beingWritten.add(upload);
    await files.write(upload.id, content).finally(() => beingWritten.delete(upload));
    if (!store.state.uploads.includes(upload)) {
      // The owner was deleted meanwhile.
      await files.remove(upload.id);
      return sendText(response, 404, 'This upload is no longer expected.');
    }
    store.change(() => {
      upload.type = type;
      upload.size = readPictureSize(content);
    });
    response.writeHead(204).end();
  }
}
