import { promisify } from 'node:util';
import { gzip } from 'node:zlib';
import type { Plugin } from 'graphql-yoga';

const WORTHWHILE_BYTES = 1024;

/** Compresses long answers, as servers usually do. */
export const compressedAnswers: Plugin = {
  async onResponse({ request, response, setResponse, fetchAPI }) {
    if (!request.headers.get('accept-encoding')?.includes('gzip')) return;
    const content = Buffer.from(await response.arrayBuffer());
    const isLong = content.length >= WORTHWHILE_BYTES;
    const headers = new Headers(response.headers);
    headers.delete('content-length');
    if (isLong) headers.set('content-encoding', 'gzip');
    const body = isLong ? await promisify<Buffer, Buffer>(gzip)(content) : content;
    setResponse(new fetchAPI.Response(body as BodyInit, { headers, status: response.status }));
  },
};
