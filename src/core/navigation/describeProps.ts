/**
 * What a screen was opened with, for the crash log: ids only. The other properties may be people's names, numbers and
 * addresses, or a key, and reports go out without asking anybody.
 */
export const describeProps = (props: Record<string, unknown>): string => {
  const isId = ([name, value]: [string, unknown]) =>
    /^id$|Ids?$|_ids?$/.test(name) && ['number', 'string'].includes(typeof value);
  return JSON.stringify(Object.fromEntries(Object.entries(props).filter(isId)));
};
