/** Records by one of their fields; what lacks it is left out. */
export const keyedBy = <T extends object>(records: readonly T[], field: keyof T): Record<string, T> => {
  const byField: Record<string, T> = {};
  for (const record of records) {
    const key = record[field];
    if (key !== undefined && key !== null && key !== '') byField[String(key)] = record;
  }
  return byField;
};
