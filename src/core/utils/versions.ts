const partsOf = (version: unknown) => {
  const [numbers] = /^\d+(\.\d+)*/.exec(String(version)) ?? [];
  if (!numbers) throw new Error(`Not a version: ${JSON.stringify(version)}`);
  return numbers.split('.').map(Number);
};

/** Below 0 when `a` is the older version, above 0 when it is the newer one. A text that is no version raises. */
export const compareVersions = (a: unknown, b: unknown): number => {
  const [left, right] = [partsOf(a), partsOf(b)];
  for (let i = 0; i < Math.max(left.length, right.length); i++) {
    const difference = (left[i] ?? 0) - (right[i] ?? 0);
    if (difference) return difference;
  }
  return 0;
};
