import { BarcodeDetector, prepareZXingModule } from 'barcode-detector/ponyfill';
import reader from 'zxing-wasm/reader/zxing_reader.wasm';

// The package would fetch it from somebody else's server.
prepareZXingModule({ overrides: { locateFile: () => reader } });

const detector = new BarcodeDetector({ formats: ['qr_code'] });

/** The text of the first code in the picture. */
export const readCode = async (picture: HTMLVideoElement) =>
  (await detector.detect(picture))[0]?.rawValue;
