import {schedule} from '../schedule';

/**
 * AES-CBC for several megabytes. The browser encrypts in the background, but copies input and output on the main
 * thread, so it gets half a megabyte at a time. Each piece continues from the last block of the previous one; only the
 * padding, which the browser adds and expects at the end of each piece, has to be removed and added in between.
 */
const PIECE = 0x80000;
const BLOCK = 16;

type Bytes = Uint8Array<ArrayBuffer>;

export const importKey = (key: Bytes) => crypto.subtle.importKey('raw', key, 'AES-CBC', false, ['encrypt', 'decrypt']);

const encryptPiece = async (key: CryptoKey, iv: Bytes, plain: Bytes): Promise<Bytes> =>
  new Uint8Array(await crypto.subtle.encrypt({name: 'AES-CBC', iv}, key, plain));

/** Writes the encrypted bytes into `target`, which has room for the padding, from `offset` on. */
export const encryptInPieces = async (key: CryptoKey, iv: Bytes, plain: Bytes, target: Bytes, offset: number) => {
  let start = 0;
  for (; plain.length - start > PIECE; start += PIECE) {
    const encrypted = await encryptPiece(key, iv, plain.subarray(start, start + PIECE));
    target.set(encrypted.subarray(0, PIECE), offset + start);
    iv = encrypted.slice(PIECE - BLOCK, PIECE);
    await schedule.pause();
  }
  target.set(await encryptPiece(key, iv, plain.subarray(start)), offset + start);
};

/** Passes each decrypted piece to `take`. Rejects if the end shows that the key was wrong. */
export const decryptInPieces = async (key: CryptoKey, iv: Bytes, data: Bytes, take: (piece: Bytes) => void) => {
  let start = 0;
  for (; data.length - start > PIECE; start += PIECE) {
    const lastBlock = data.slice(start + PIECE - BLOCK, start + PIECE);
    const piece = new Uint8Array(PIECE + BLOCK);
    piece.set(data.subarray(start, start + PIECE));
    piece.set(await encryptPiece(key, lastBlock, new Uint8Array()), PIECE);
    take(new Uint8Array(await crypto.subtle.decrypt({name: 'AES-CBC', iv}, key, piece)));
    iv = lastBlock;
    await schedule.pause();
  }
  take(new Uint8Array(await crypto.subtle.decrypt({name: 'AES-CBC', iv}, key, data.subarray(start))));
};
