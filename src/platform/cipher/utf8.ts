import {concatBytes} from '../bytes';
import {createPacer} from '../schedule/createPacer';

const CHARACTERS_AT_ONCE = 0x10000;

const isFirstOfPair = (code: number) => code >= 0xd800 && code < 0xdc00;

/** `TextEncoder.encode` for several megabytes, in pieces that don't block the app. */
export const encodeText = async (text: string): Promise<Uint8Array<ArrayBuffer>> => {
  const pace = createPacer();
  const encoder = new TextEncoder();
  const pieces: Uint8Array[] = [];
  for (let start = 0, end = 0; start < text.length; start = end) {
    end = Math.min(start + CHARACTERS_AT_ONCE, text.length);
    if (end < text.length && isFirstOfPair(text.charCodeAt(end - 1))) end--;
    pieces.push(encoder.encode(text.slice(start, end)));
    await pace();
  }
  return concatBytes(...pieces);
};
