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

/**
 * Whether all of a picture or file has come. A whole PNG ends with a part of that name: that tells more than the length,
 * which a site that draws the picture when it is asked for doesn't know, and which a packed answer has before it is unpacked.
 */
const isWhole = (bytes: Uint8Array, headers: Headers) => {
  if (holds(bytes.subarray(0, 8), 'PNG')) return holds(bytes, 'IEND');
  return headers.has('Content-Encoding') || bytes.length >= Number(headers.get('Content-Length'));
};

/** The answer to a request that `signal` may have ended, or a failure. */
export const readBytes = async (response: Response, signal: AbortSignal): Promise<Uint8Array> => {
  const bytes = new Uint8Array(await response.arrayBuffer());
  if (signal.aborted || !isWhole(bytes, response.headers)) throw new Error('The answer broke off');
  return bytes;
};
