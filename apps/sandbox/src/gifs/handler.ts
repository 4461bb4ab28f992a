import type { IncomingMessage, ServerResponse } from 'node:http';
import { type Route, sendJson, sendText } from '../http/router.ts';
import { encodeGif } from './encode-gif.ts';
import { PALETTES, SCENES } from './scenes.ts';

const FRAMES = 12;
const WIDTHS = { original: 320, preview: 200 } as const;
type Size = keyof typeof WIDTHS;

const MOST_RESULTS = 50;
const LONGEST_SEARCH = 50;

/** Simulates the service for searching GIFs. */
export const gifRoutes: Route[] = [
  ['GET', '/gifs/search', search],
  ['GET', '/gifs/*', sendGif],
];

/** Adjacent GIFs show different scenes. */
const GIFS = PALETTES.flatMap((_, palette) =>
  Object.entries(SCENES).map(([scene, { height, words }]) => ({
    height,
    id: `${scene}-${palette}`,
    words: words.split(' '),
  })),
);

function search({ headers, url = '' }: IncomingMessage, response: ServerResponse) {
  const origin = `http://${headers.host}`;
  const asked = new URL(url, origin).searchParams;
  if (!asked.get('api_key')) {
    return sendJson(response, 401, { meta: { msg: 'A key is needed.', status: 401 } });
  }
  const text = asked.get('q') ?? '';
  if (text.length > LONGEST_SEARCH) {
    return sendJson(response, 414, { meta: { msg: 'The search is too long.', status: 414 } });
  }
  const wanted = text.toLowerCase().split(/\s+/).filter(Boolean);
  const found = GIFS.filter(({ words }) =>
    wanted.some((part) => words.some((word) => word.startsWith(part))),
  );
  const offset = toCount(asked.get('offset'), 0);
  const limit = Math.min(toCount(asked.get('limit'), 25), MOST_RESULTS);
  const data = found.slice(offset, offset + limit).map(({ height, id }) => {
    const describe = (size: Size) => ({
      height: String(Math.round(WIDTHS[size] * height)),
      url: `${origin}/gifs/${id}-${size}.gif`,
      width: String(WIDTHS[size]),
    });
    const images = { fixed_width_downsampled: describe('preview'), original: describe('original') };
    return { id, images, type: 'gif' };
  });
  sendJson(response, 200, {
    data,
    meta: { msg: 'OK', status: 200 },
    pagination: { count: data.length, offset, total_count: found.length },
  });
}

function toCount(text: string | null, usual: number): number {
  return text && /^\d+$/.test(text) ? Number(text) : usual;
}

const drawn = new Map<string, Buffer>();

function sendGif(_: IncomingMessage, response: ServerResponse, path: string) {
  const picture = drawn.get(path) ?? draw(path);
  if (!picture) {
    return sendText(response, 404, `There is no picture at ${path}.`);
  }
  drawn.set(path, picture);
  response
    .writeHead(200, { 'cache-control': 'max-age=86400', 'content-type': 'image/gif' })
    .end(picture);
}

function draw(path: string): Buffer | undefined {
  const [, name = '', palette = '', size = ''] =
    path.match(/^\/gifs\/([a-z]+)-(\d)-(original|preview)\.gif$/) ?? [];
  const scene = Object.hasOwn(SCENES, name) ? SCENES[name] : undefined;
  const colours = PALETTES[Number(palette)];
  if (!scene || !colours) {
    return undefined;
  }
  const width = WIDTHS[size as Size];
  const height = Math.round(width * scene.height);
  const frames = Array.from({ length: FRAMES }, (_, frame) =>
    Uint8Array.from({ length: width * height }, (_, point) =>
      scene.paint(
        (point % width) / width,
        (height - Math.floor(point / width)) / width,
        frame / FRAMES,
      ),
    ),
  );
  return encodeGif({ colours, frames, height, pause: 10, width });
}
