// Android returns a partial response as if it were complete when the connection breaks or the request is aborted.

const count = (text: string, what: RegExp) => text.match(what)?.length ?? 0;

/** Whether a JSON text is cut off, so that not all of its brackets are closed. */
export const isTruncated = (text: string): boolean => {
  const frame = text.trim().replace(/"[^"\\]*(?:\\.[^"\\]*)*(?:"|\\?$)/gs, '');
  return /^[[{]/.test(frame) && count(frame, /[[{]/g) > count(frame, /[\]}]/g);
};

const holds = (bytes: Uint8Array, word: string) => {
  const codes = Array.from(word, (letter) => letter.charCodeAt(0));
  return bytes.some((_, i) => codes.every((code, j) => bytes[i + j] === code));
};

/**
 * Whether a picture or file is complete. A complete PNG ends with an `IEND` chunk. The length is less reliable: it is
 * missing for generated pictures, and is that of the compressed data if the response is compressed.
 */
const isComplete = (bytes: Uint8Array, headers: Headers) => {
  if (holds(bytes.subarray(0, 8), 'PNG')) return holds(bytes, 'IEND');
  return headers.has('Content-Encoding') || bytes.length >= Number(headers.get('Content-Length'));
};

/** Returns the body of a response. Throws if it is incomplete or if `signal` has aborted the request. */
export const readBytes = async (response: Response, signal: AbortSignal): Promise<Uint8Array> => {
  const bytes = new Uint8Array(await response.arrayBuffer());
  if (signal.aborted || !isComplete(bytes, response.headers)) throw new Error('The response is incomplete');
  return bytes;
};
