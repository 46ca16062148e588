const partsOf = (version: unknown) => {
  const [numbers] = /^\d+(\.\d+)*/.exec(String(version)) ?? [];
  if (!numbers) throw new Error(`Not a version: ${JSON.stringify(version)}`);
  return numbers.split('.').map(Number);
};

/** Returns a number below 0 if `a` is older than `b`, above 0 if it is newer. Throws if one is no version. */
export const compareVersions = (a: unknown, b: unknown): number => {
  const [left, right] = [partsOf(a), partsOf(b)];
  for (let i = 0; i < Math.max(left.length, right.length); i++) {
    const difference = (left[i] ?? 0) - (right[i] ?? 0);
    if (difference) return difference;
  }
  return 0;
};
