import {schedule} from '../schedule';

// Both are multiples of what Base64 groups (3 bytes, 4 characters) and take about a millisecond.
const BYTES_AT_ONCE = 0x6000;
const CHARACTERS_AT_ONCE = 0x8000;
const PIECES_BETWEEN_PAUSES = 16;

export const toBase64 = async (bytes: Uint8Array): Promise<string> => {
  const pieces: string[] = [];
  for (let start = 0; start < bytes.length; start += BYTES_AT_ONCE) {
    const piece = bytes.subarray(start, start + BYTES_AT_ONCE);
    pieces.push(btoa(String.fromCharCode.apply(null, piece as unknown as number[])));
    if (pieces.length % PIECES_BETWEEN_PAUSES === 0) await schedule.pause();
  }
  return pieces.join('');
};

/** Fails for a text that isn't Base64. */
export const fromBase64 = async (text: string): Promise<Uint8Array<ArrayBuffer>> => {
  const bytes = new Uint8Array(Math.ceil(text.length / 4) * 3);
  let length = 0;
  for (let start = 0, count = 1; start < text.length; start += CHARACTERS_AT_ONCE, count++) {
    const piece = atob(text.slice(start, start + CHARACTERS_AT_ONCE));
    for (let i = 0; i < piece.length; i++) bytes[length++] = piece.charCodeAt(i);
    if (count % PIECES_BETWEEN_PAUSES === 0) await schedule.pause();
  }
  return bytes.subarray(0, length);
};
