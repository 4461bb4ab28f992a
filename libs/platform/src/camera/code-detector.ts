import { BarcodeDetector, prepareZXingModule } from 'barcode-detector/ponyfill';
import reader from 'zxing-wasm/reader/zxing_reader.wasm';

// By default, the package would load the file from a third-party server.
prepareZXingModule({ overrides: { locateFile: () => reader } });

const detector = new BarcodeDetector({ formats: ['qr_code'] });

/** Returns the text of the first QR code in the picture. */
export const readCode = async (picture: HTMLVideoElement) =>
  (await detector.detect(picture))[0]?.rawValue;
