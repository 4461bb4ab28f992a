export interface Film {
  /** Four colours, as 0xRRGGBB. */
  colours: readonly number[];
  /** Each holds the number of a colour for every point, line by line. */
  frames: readonly Uint8Array[];
  height: number;
  /** In hundredths of a second, for each frame. */
  pause: number;
  width: number;
}

const COLOUR_BITS = 2;
const LARGEST_BLOCK = 255;
/** Decoders store at most this many sequences. */
const SEQUENCE_LIMIT = 4096;
const LONGEST_CODE = 12;

/** Encodes an endless animation. */
export function encodeGif({ colours, frames, height, pause, width }: Film): Buffer {
  const size = [...short(width), ...short(height)];
  return Buffer.from([
    ...Buffer.from('GIF89a'),
    ...size,
    // A global colour table of this length follows.
    0x80 | (COLOUR_BITS - 1),
    0,
    0,
    ...colours.flatMap((colour) => [colour >> 16, (colour >> 8) & 0xff, colour & 0xff]),
    ...[0x21, 0xff, 11, ...Buffer.from('NETSCAPE2.0'), 3, 1, 0, 0, 0],
    ...frames.flatMap((frame) => [
      ...[0x21, 0xf9, 4, 0, ...short(pause), 0, 0],
      ...[0x2c, 0, 0, 0, 0, ...size, 0],
      COLOUR_BITS,
      ...inBlocks(compress(frame)),
    ]),
    0x3b,
  ]);
}

function short(value: number): [number, number] {
  return [value & 0xff, value >> 8];
}

function inBlocks(bytes: number[]): number[] {
  const blocks: number[] = [];
  for (let start = 0; start < bytes.length; start += LARGEST_BLOCK) {
    const block = bytes.slice(start, start + LARGEST_BLOCK);
    blocks.push(block.length, ...block);
  }
  return [...blocks, 0];
}

/** Each code stands for a sequence of points that has occurred before, and grows by one point. */
function compress(points: Uint8Array): number[] {
  const restart = 1 << COLOUR_BITS;
  const end = restart + 1;
  const bytes: number[] = [];
  let [bits, bitCount] = [0, 0];
  let codeLength = COLOUR_BITS + 1;
  let next = end + 1;
  let known = new Map<number, number>();

  function write(code: number) {
    bits |= code << bitCount;
    bitCount += codeLength;
    while (bitCount >= 8) {
      bytes.push(bits & 0xff);
      bits >>>= 8;
      bitCount -= 8;
    }
  }

  function writeSequence(code: number) {
    write(code);
    if (next === 1 << codeLength && codeLength < LONGEST_CODE) {
      codeLength += 1;
    }
  }

  write(restart);
  let sequence = points[0] ?? 0;
  for (const point of points.subarray(1)) {
    const longer = (sequence << 8) | point;
    const code = known.get(longer);
    if (code !== undefined) {
      sequence = code;
      continue;
    }
    writeSequence(sequence);
    if (next < SEQUENCE_LIMIT) {
      known.set(longer, next++);
    } else {
      write(restart);
      known = new Map();
      next = end + 1;
      codeLength = COLOUR_BITS + 1;
    }
    sequence = point;
  }
  writeSequence(sequence);
  write(end);
  return bitCount > 0 ? [...bytes, bits & 0xff] : bytes;
}
