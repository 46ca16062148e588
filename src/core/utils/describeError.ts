const LONGEST = 200;

/**
 * An error as one line for the debug log: kind, message and code only. A raw failure of the HTTP layer carries the
 * request's address, and that holds the user's keys; a message may hold a whole page or people's records.
 */
export const describeError = (error: unknown): string => {
  if (typeof error !== 'object' || error === null) return String(error).slice(0, LONGEST);
  const {kind, name, message, code} = error as {kind?: string; name?: string; message?: string; code?: string};
  return [kind ?? name, message?.slice(0, LONGEST), code].filter((part) => part !== undefined && part !== '').join(' ');
};
