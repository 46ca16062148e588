import {createPacer} from '../schedule/createPacer';

/** Methods of newer browsers, many times faster than converting one character after another. */
type WithBase64 = {toBase64?: () => string};
const native = Uint8Array as unknown as {fromBase64?: (text: string) => Uint8Array<ArrayBuffer>};

const encodePiece = (piece: Uint8Array): string =>
  (piece as WithBase64).toBase64?.() ?? btoa(String.fromCharCode.apply(null, piece as unknown as number[]));

const decodePiece = (text: string): ArrayLike<number> => {
  if (native.fromBase64) return native.fromBase64(text);
  const characters = atob(text);
  const piece = new Uint8Array(characters.length);
  for (let i = 0; i < piece.length; i++) piece[i] = characters.charCodeAt(i);
  return piece;
};

// Multiples of Base64's groups of 3 bytes and 4 characters.
const BYTES_AT_ONCE = 0x6000;
const CHARACTERS_AT_ONCE = 0x8000;

export const toBase64 = async (bytes: Uint8Array): Promise<string> => {
  const pace = createPacer();
  const pieces: string[] = [];
  for (let start = 0; start < bytes.length; start += BYTES_AT_ONCE) {
    const piece = bytes.subarray(start, start + BYTES_AT_ONCE);
    pieces.push(encodePiece(piece));
    await pace();
  }
  return pieces.join('');
};

/** Rejects if the text isn't Base64. */
export const fromBase64 = async (text: string): Promise<Uint8Array<ArrayBuffer>> => {
  const pace = createPacer();
  const bytes = new Uint8Array(Math.ceil(text.length / 4) * 3);
  let length = 0;
  for (let start = 0; start < text.length; start += CHARACTERS_AT_ONCE) {
    const piece = decodePiece(text.slice(start, start + CHARACTERS_AT_ONCE));
    bytes.set(piece, length);
    length += piece.length;
    await pace();
  }
  return bytes.subarray(0, length);
};
