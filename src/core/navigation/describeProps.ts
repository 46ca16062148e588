/**
 * Describes a screen's properties for the crash log. Only ids are included: other properties may be personal data or a
 * key, and reports are sent without asking the user.
 */
export const describeProps = (props: Record<string, unknown>): string => {
  const isId = ([name, value]: [string, unknown]) =>
    /^id$|Ids?$|_ids?$/.test(name) && ['number', 'string'].includes(typeof value);
  return JSON.stringify(Object.fromEntries(Object.entries(props).filter(isId)));
};
