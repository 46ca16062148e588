const MAX_LENGTH = 200;

/**
 * Describes an error in one line for the debug log, with kind, message and code only: other fields may contain the
 * request's address with the user's keys. Messages are cut, as they may contain whole pages or personal data.
 */
export const describeError = (error: unknown): string => {
  if (typeof error !== 'object' || error === null) return String(error).slice(0, MAX_LENGTH);
  const {kind, name, message, code} = error as {kind?: string; name?: string; message?: string; code?: string};
  return [kind ?? name, message?.slice(0, MAX_LENGTH), code]
    .filter((part) => part !== undefined && part !== '')
    .join(' ');
};
