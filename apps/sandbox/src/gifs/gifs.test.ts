import assert from 'node:assert/strict';
import { after, test } from 'node:test';
import { startSandbox } from '../server.ts';
import { encodeGif } from './encode-gif.ts';

const sandbox = await startSandbox();
after(() => sandbox.close());

interface Answer {
  data: { id: string; images: { original: { url: string } } }[];
  pagination: { total_count: number };
}

const search = async (query: string) =>
  (await fetch(`${sandbox.url}/gifs/search?${query}`)).json() as Promise<Answer>;

test('the pages of a search contain each picture once, and pictures can be loaded', async () => {
  const first = await search('api_key=a&q=economy&limit=12');
  const total = first.pagination.total_count;
  const rest = await search(`api_key=a&q=economy&limit=50&offset=12`);
  const ids = [...first.data, ...rest.data].map(({ id }) => id);
  assert.equal(first.data.length, 12);
  assert.equal(new Set(ids).size, total);
  const picture = await fetch(first.data[0]?.images.original.url ?? '');
  assert.equal(picture.headers.get('content-type'), 'image/gif');
  assert.equal((await fetch(`${sandbox.url}/gifs/search?q=economy`)).status, 401);
});

/** Decodes a picture with one frame, as browsers do. */
function decode(gif: Buffer): number[] {
  let place = gif.indexOf(0x2c, 13 + 12 + 19 + 8) + 11;
  const data: number[] = [];
  for (let size = gif[place] ?? 0; size > 0; size = gif[place] ?? 0) {
    data.push(...gif.subarray(place + 1, place + 1 + size));
    place += 1 + size;
  }
  const points: number[] = [];
  let [sequences, length, bit, last]: [number[][], number, number, number[]] = [[], 3, 0, []];
  for (;;) {
    let code = 0;
    for (let index = 0; index < length; index++, bit++) {
      code |= (((data[bit >> 3] ?? 0) >> (bit & 7)) & 1) << index;
    }
    if (code === 5) return points;
    if (code === 4) {
      sequences = [[0], [1], [2], [3], [], []];
      [length, last] = [3, []];
      continue;
    }
    const sequence: number[] = sequences[code] ?? [...last, last[0] ?? -1];
    if (last.length > 0 && sequences.length < 4096) sequences.push([...last, sequence[0] ?? -1]);
    if (sequences.length === 1 << length && length < 12) length += 1;
    points.push(...sequence);
    last = sequence;
  }
}

test('a decoded picture is the same as the drawn one, also a very detailed one', () => {
  let seed = 1;
  const frame = Uint8Array.from({ length: 200 * 200 }, () => {
    seed = (seed * 48271) % 0x7fffffff;
    return seed & 3;
  });
  const film = { colours: [0, 1, 2, 3], frames: [frame], height: 200, pause: 1, width: 200 };
  assert.deepEqual(decode(encodeGif(film)), [...frame]);
});
