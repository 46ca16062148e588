export type Range = {low: number; high: number};

export type RangeLimits = {min: number; max: number; step: number};

const clamp = (value: number, low: number, high: number) => Math.min(Math.max(value, low), high);

/** The nearest value that a thumb can stand on. The end of the range counts as one, whatever the step. */
export const snap = (value: number, {min, max, step}: RangeLimits) => {
  if (value >= max) return max;
  const steps = Math.round((value - min) / step);
  // Steps such as 0.1 don't add up exactly.
  return clamp(Number((min + steps * step).toFixed(10)), min, max);
};

/** Both values inside the limits, the lower one first. */
export const intoLimits = ({low, high}: Range, {min, max}: RangeLimits): Range => {
  const top = Math.max(min, max);
  const lower = clamp(low, min, top);
  return {low: lower, high: clamp(high, lower, top)};
};

/** One thumb moved; it stops where the other one stands. */
export const withThumb = (range: Range, thumb: keyof Range, value: number, limits: RangeLimits): Range => {
  const snapped = snap(value, limits);
  return thumb === 'low'
    ? {...range, low: Math.min(snapped, range.high)}
    : {...range, high: Math.max(snapped, range.low)};
};

/** The thumb that a press means: the nearer one, and of two on one spot the one that can still go there. */
export const thumbFor = ({low, high}: Range, value: number): keyof Range => {
  const [toLow, toHigh] = [Math.abs(value - low), Math.abs(value - high)];
  if (toLow === toHigh) return value < low ? 'low' : 'high';
  return toLow < toHigh ? 'low' : 'high';
};
