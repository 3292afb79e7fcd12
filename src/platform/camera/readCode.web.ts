import { BarcodeDetector, prepareZXingModule, purgeZXingModule } from 'barcode-detector/ponyfill';
import decoderUrl from 'zxing-wasm/reader/zxing_reader.wasm';

let detector: BarcodeDetector | undefined;

function newDetector() {
  // Left alone, the package fetches its decoder from a public host.
  prepareZXingModule({ overrides: { locateFile: () => decoderUrl } });
  return new BarcodeDetector();
}

/** The text of a barcode in the film's present frame, if there is one. */
export async function readCode(film: HTMLVideoElement) {
  detector ??= newDetector();
  if (film.readyState < film.HAVE_CURRENT_DATA) return undefined;
  try {
    return (await detector.detect(film))[0]?.rawValue;
  } catch (error) {
    // The package would remember a failed download for good.
    purgeZXingModule();
    detector = undefined;
    throw error;
  }
}
