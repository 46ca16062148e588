import {generate} from 'lean-qr';
import {mkdtempSync, writeFileSync} from 'node:fs';
import {tmpdir} from 'node:os';
import {join} from 'node:path';

const WIDTH = 640;
const HEIGHT = 480;
const MODULE = 6;
const [BLACK, WHITE, NO_COLOUR] = [16, 235, 128];

/** Returns a frame of uncompressed video: the brightness of each pixel and two colour planes of a quarter the size. */
const drawFrame = (text: string): Buffer => {
  const code = text ? generate(text) : {size: 0, get: () => false};
  const [left, top] = [WIDTH, HEIGHT].map((side) => Math.floor((side - code.size * MODULE) / 2));
  const brightness = Buffer.alloc(WIDTH * HEIGHT, WHITE);
  for (let y = 0; y < code.size * MODULE; y++) {
    for (let x = 0; x < code.size * MODULE; x++) {
      const isDark = code.get(Math.floor(x / MODULE), Math.floor(y / MODULE));
      if (isDark) brightness[(top + y) * WIDTH + left + x] = BLACK;
    }
  }
  return Buffer.concat([Buffer.from('FRAME\n'), brightness, Buffer.alloc((WIDTH * HEIGHT) / 2, NO_COLOUR)]);
};

/** Returns browser arguments for a camera that shows these QR codes in turn; an empty text is a frame without one. */
export const showToCamera = (texts: string[], perSecond = 10): string[] => {
  const file = join(mkdtempSync(join(tmpdir(), 'fernhop-camera-')), 'code.y4m');
  const header = Buffer.from(`YUV4MPEG2 W${WIDTH} H${HEIGHT} F${perSecond}:1 Ip A1:1 C420jpeg\n`);
  writeFileSync(file, Buffer.concat([header, ...texts.map((text) => drawFrame(text))]));
  return [
    '--use-fake-ui-for-media-stream',
    '--use-fake-device-for-media-stream',
    `--use-file-for-fake-video-capture=${file}`,
  ];
};
