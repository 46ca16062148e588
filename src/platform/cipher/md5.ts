const BLOCK = 64;
const ROTATIONS = [
  [7, 12, 17, 22],
  [5, 9, 14, 20],
  [4, 11, 16, 23],
  [6, 10, 15, 21],
];
const SINES = Uint32Array.from({length: BLOCK}, (_, step) => Math.floor(Math.abs(Math.sin(step + 1)) * 2 ** 32));

/** For each round: its mix of the other three words, and the index of the block's word to add. */
const ROUNDS: ((b: number, c: number, d: number, step: number) => [mixed: number, word: number])[] = [
  (b, c, d, step) => [(b & c) | (~b & d), step],
  (b, c, d, step) => [(d & b) | (~d & c), (5 * step + 1) % 16],
  (b, c, d, step) => [b ^ c ^ d, (3 * step + 5) % 16],
  (b, c, d, step) => [c ^ (b | ~d), (7 * step) % 16],
];

/**
 * Returns the MD5 hash of a text as short as a passphrase. Browsers have no MD5, since it isn't secure; here it is only
 * used to derive keys in an old format. Every start needs it, and `@noble/hashes` has five times as much code for it.
 */
export const md5 = (bytes: Uint8Array): Uint8Array<ArrayBuffer> => {
  const padded = new DataView(new ArrayBuffer(Math.ceil((bytes.length + 9) / BLOCK) * BLOCK));
  new Uint8Array(padded.buffer).set(bytes);
  padded.setUint8(bytes.length, 0x80);
  padded.setUint32(padded.byteLength - 8, bytes.length * 8, true);

  const sum = Uint32Array.of(0x67452301, 0xefcdab89, 0x98badcfe, 0x10325476);
  for (let start = 0; start < padded.byteLength; start += BLOCK) {
    let [a, b, c, d] = sum;
    for (let step = 0; step < BLOCK; step++) {
      const round = step >> 4;
      const [mixed, word] = ROUNDS[round](b, c, d, step);
      const value = (a + mixed + SINES[step] + padded.getUint32(start + 4 * word, true)) | 0;
      const rotation = ROTATIONS[round][step % 4];
      [a, d, c, b] = [d, c, b, (b + ((value << rotation) | (value >>> (32 - rotation)))) | 0];
    }
    [a, b, c, d].forEach((value, word) => (sum[word] += value));
  }

  const result = new DataView(new ArrayBuffer(16));
  sum.forEach((value, word) => result.setUint32(4 * word, value, true));
  return new Uint8Array(result.buffer);
};
