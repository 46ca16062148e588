// When the connection breaks within an answer, or the request is given up, Android hands over what had come as if it were all.

const count = (text: string, what: RegExp) => text.match(what)?.length ?? 0;

/** Whether a JSON text ends before the record or list that it began with. */
export const breaksOff = (text: string): boolean => {
  const frame = text.trim().replace(/"[^"\\]*(?:\\.[^"\\]*)*(?:"|\\?$)/gs, '');
  return /^[[{]/.test(frame) && count(frame, /[[{]/g) > count(frame, /[\]}]/g);
};

const holds = (bytes: Uint8Array, word: string) => {
  const codes = Array.from(word, (letter) => letter.charCodeAt(0));
  return bytes.some((_, i) => codes.every((code, j) => bytes[i + j] === code));
};

/** A site that draws a picture when it is asked for names no length. A whole PNG ends with a part of that name. */
const isHalfPng = (bytes: Uint8Array) => holds(bytes.subarray(0, 8), 'PNG') && !holds(bytes, 'IEND');

/** The answer to a request that `signal` may have ended, or a failure. */
export const readBytes = async (response: Response, signal: AbortSignal): Promise<Uint8Array> => {
  const bytes = new Uint8Array(await response.arrayBuffer());
  const {headers} = response;
  // Of a packed answer that is the length before it was unpacked.
  const length = headers.has('Content-Encoding') ? 0 : Number(headers.get('Content-Length'));
  if (signal.aborted || bytes.length < length || isHalfPng(bytes)) throw new Error('The answer broke off');
  return bytes;
};
