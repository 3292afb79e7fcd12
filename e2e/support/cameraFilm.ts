import { readFileSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import path from 'node:path';
import { prepareZXingModule, writeBarcode } from 'zxing-wasm/writer';
import { findChromium } from '../../scripts/chromium';

const [WIDTH, HEIGHT, DOT] = [640, 480, 8];
const film = path.join(tmpdir(), `camera-${process.pid}.y4m`);
process.once('exit', () => rmSync(film, { force: true }));

/** For `test.use`: a browser whose camera shows a film. It is refused until the test grants `camera`. */
export const withCamera = {
  launchOptions: {
    executablePath: findChromium(),
    args: [
      '--use-fake-device-for-media-stream',
      `--use-file-for-fake-video-capture=${film}`,
      '--deny-permission-prompts',
    ],
  },
};

const encoder = readFileSync(require.resolve('zxing-wasm/writer/zxing_writer.wasm'));
prepareZXingModule({ overrides: { wasmBinary: new Uint8Array(encoder).buffer } });

/** What the camera sees when it is opened next: this text as a QR code, or a blank wall. */
export async function holdBeforeCamera(text?: string) {
  const light = Buffer.alloc(WIDTH * HEIGHT, text ? 235 : 100);
  if (text) {
    const { data, width, height } = (await writeBarcode(text, { format: 'QRCode' })).symbol;
    const [left, top] = [(WIDTH - width * DOT) / 2, (HEIGHT - height * DOT) / 2];
    for (let y = 0; y < height * DOT; y++) {
      for (let x = 0; x < width * DOT; x++) {
        const isDark = !data[Math.floor(y / DOT) * width + Math.floor(x / DOT)];
        if (isDark) light[(top + y) * WIDTH + left + x] = 16;
      }
    }
  }
  const head = Buffer.from(`YUV4MPEG2 W${WIDTH} H${HEIGHT} F10:1 Ip A1:1 C420jpeg\nFRAME\n`);
  writeFileSync(film, Buffer.concat([head, light, Buffer.alloc((WIDTH * HEIGHT) / 2, 128)]));
}
