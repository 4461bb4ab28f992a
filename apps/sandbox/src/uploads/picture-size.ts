import type { Size } from './upload.ts';

/** Reads the size of a picture from its file; undefined for unknown formats. */
export function readPictureSize(content: Buffer): Size | undefined {
  try {
    const begin = content.toString('latin1', 0, 16);
    if (begin.startsWith('\x89PNG')) {
      return { height: content.readUInt32BE(20), width: content.readUInt32BE(16) };
    }
    if (begin.startsWith('GIF8')) {
      return { height: content.readUInt16LE(8), width: content.readUInt16LE(6) };
    }
    if (begin.startsWith('\xff\xd8')) {
      return readJpegSize(content);
    }
    return begin.startsWith('RIFF') ? readWebpSize(content, begin.slice(12)) : undefined;
  } catch {
    // The file is incomplete.
    return undefined;
  }
}

/** Searches the segments of the file for the one with the size. */
function readJpegSize(content: Buffer): Size | undefined {
  let orientation = 1;
  for (let place = 2; place < content.length; place += 2 + content.readUInt16BE(place + 2)) {
    const kind = content.readUInt16BE(place);
    if (kind === 0xffe1) {
      orientation = readOrientation(content.subarray(place + 4));
    }
    if (kind >= 0xffc0 && kind <= 0xffcf && ![0xffc4, 0xffc8, 0xffcc].includes(kind)) {
      const [height, width] = [content.readUInt16BE(place + 5), content.readUInt16BE(place + 7)];
      // Phones store pictures unrotated, with their orientation.
      return orientation >= 5 ? { height: width, width: height } : { height, width };
    }
  }
  return undefined;
}

function readOrientation(segment: Buffer): number {
  if (segment.toString('latin1', 0, 4) !== 'Exif') {
    return 1;
  }
  const data = segment.subarray(6);
  const isLittle = data.toString('latin1', 0, 2) === 'II';
  const short = (at: number) => (isLittle ? data.readUInt16LE(at) : data.readUInt16BE(at));
  const first = isLittle ? data.readUInt32LE(4) : data.readUInt32BE(4);
  const entries = Array.from({ length: short(first) }, (_, index) => first + 2 + 12 * index);
  const entry = entries.find((at) => short(at) === 0x0112);
  return entry === undefined ? 1 : short(entry + 8);
}

function readWebpSize(content: Buffer, format: string): Size | undefined {
  switch (format) {
    case 'VP8 ':
      return {
        height: content.readUInt16LE(28) & 0x3fff,
        width: content.readUInt16LE(26) & 0x3fff,
      };
    case 'VP8L': {
      const bits = content.readUInt32LE(21);
      return { height: 1 + ((bits >>> 14) & 0x3fff), width: 1 + (bits & 0x3fff) };
    }
    case 'VP8X':
      return { height: 1 + content.readUIntLE(27, 3), width: 1 + content.readUIntLE(24, 3) };
    default:
      return undefined;
  }
}
