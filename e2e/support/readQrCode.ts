import { readFileSync } from 'node:fs';
import { prepareZXingModule, readBarcodes } from 'zxing-wasm/reader';
import type { Page } from './guest';

let decoder: Promise<unknown> | undefined;

/** What a scanner reads from the screen as it is now; nothing when it finds no code. Use it with `expect.poll`. */
export async function readQrCode(page: Page) {
  // Left to itself, the decoder would fetch its program from the internet.
  await (decoder ??= prepareZXingModule({
    overrides: {
      wasmBinary: new Uint8Array(readFileSync(require.resolve('zxing-wasm/reader/zxing_reader.wasm'))).buffer,
    },
    fireImmediately: true,
  }));
  const [code] = await readBarcodes(await page.screenshot(), { formats: ['QRCode'] });
  return code?.text;
}
