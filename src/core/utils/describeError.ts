/**
 * An error as one line for the debug log: kind, message and code only. A raw failure of the HTTP layer carries the
 * request's address, and that holds the user's keys.
 */
export const describeError = (error: unknown): string => {
  if (typeof error !== 'object' || error === null) return String(error);
  const {kind, name, message, code} = error as {kind?: string; name?: string; message?: string; code?: string};
  return [kind ?? name, message, code].filter((part) => part !== undefined && part !== '').join(' ');
};
