/*
 * Encodes PNG files without an image library. `drawPng` asks a callback for the colour of each
 * pixel, compresses the rows and wraps them in the chunks that the format requires, in their fixed
 * order.
 */
import {crc32, deflateSync} from 'node:zlib';

export type Colour = readonly [red: number, green: number, blue: number];

function chunk(type: string, data: Buffer): Buffer {
  const name = Buffer.from(type, 'latin1');
  const length = Buffer.alloc(4);
  length.writeUInt32BE(data.length);
  const check = Buffer.alloc(4);
  // The checksum covers the name and the data, but not the length.
  check.writeUInt32BE(crc32(Buffer.concat([name, data])));
  return Buffer.concat([length, name, data, check]);
}

/** Draws a square PNG file. `colourAt` is called for each pixel, with coordinates from -1 to 1. */
export function drawPng(size: number, colourAt: (x: number, y: number) => Colour): Buffer {
  // Each row starts with a filter byte, which stays 0 for "no filter", followed by three bytes per
  // pixel.
  const lineLength = 1 + size * 3;
  const pixels = Buffer.alloc(size * lineLength);
  for (let y = 0; y < size; y++) {
    for (let x = 0; x < size; x++) {
      // Samples the middle of the pixel: with a size of 2, the coordinates are -0.5 and 0.5. Y
      // grows downwards.
      const colour = colourAt(((x + 0.5) / size) * 2 - 1, ((y + 0.5) / size) * 2 - 1);
      pixels.set(colour, y * lineLength + 1 + x * 3);
    }
  }
  const header = Buffer.alloc(13);
  header.writeUInt32BE(size, 0);
  header.writeUInt32BE(size, 4);
  header.set([8, 2, 0, 0, 0], 8); // 8 bits per colour, RGB, no interlacing
  return Buffer.concat([
    Buffer.from([0x89, 0x50, 0x4e, 0x47, 0x0d, 0x0a, 0x1a, 0x0a]),
    chunk('IHDR', header),
    chunk('IDAT', deflateSync(pixels)),
    chunk('IEND', Buffer.alloc(0)),
  ]);
}
