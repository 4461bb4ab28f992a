import { chooseWhole } from './cropped-image';
import { redrawImage } from './index.native';

/** The flags of a WebP file: it has a colour profile, and transparent pixels. */
const PROFILE = 0x20;
const TRANSPARENT = 0x10;

let mockFlags = 0;
jest.mock('../device', () => ({ IS_ANDROID: true }));
jest.mock('expo-file-system', () => ({
  File: class {
    delete() {}
    base64 = async () =>
      btoa(`RIFF\x3a\x04\0\0WEBPVP8X\x0a\0\0\0${String.fromCharCode(mockFlags)}\0\0\0`);
  },
}));
jest.mock('expo-image-manipulator', () => {
  const picture = {
    width: 1080,
    height: 2400,
    crop: () => picture,
    resize: () => picture,
    renderAsync: async () => picture,
    saveAsync: async ({ format }: { format: string }) => ({ uri: `file:///new.${format}` }),
  };
  const SaveFormat = { JPEG: 'jpeg', PNG: 'png', WEBP: 'webp' };
  return { ImageManipulator: { manipulate: () => picture }, SaveFormat };
});

test.each([
  ['a photo', 'photo.jpg', PROFILE | TRANSPARENT, 'jpeg'],
  ['a screenshot', 'screenshot.png', PROFILE, 'jpeg'],
  ['a transparent picture', 'logo.png', PROFILE | TRANSPARENT, 'png'],
])('Android stores %s in the right format', async (_, name, flags, format) => {
  mockFlags = flags;
  const { mime, path } = await redrawImage(`file:///${name}`);
  expect([mime, path]).toEqual([`image/${format}`, `file:///new.${format}`]);
});

test.each([
  ['a photo becomes smaller', [4032, 3024], [2048, 1536]],
  ['a long screenshot stays readable', [1170, 8000], [1170, 8000]],
  ['a panorama fits on the canvas of every browser', [40_000, 4000], [12_952, 1295]],
])('%s', (_, [width = 0, height = 0], size) => {
  const options = chooseWhole({ width, height });
  expect([options.width, options.height]).toEqual(size);
});
