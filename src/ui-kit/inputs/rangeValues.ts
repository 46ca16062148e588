export type Range = {low: number; high: number};

export type RangeLimits = {min: number; max: number; step: number};

const clamp = (value: number, low: number, high: number) => Math.min(Math.max(value, low), high);

/** Returns the nearest value that can be chosen: at one of the steps, or the maximum. */
export const snap = (value: number, {min, max, step}: RangeLimits) => {
  if (value >= max) return max;
  const steps = Math.round((value - min) / step);
  // Steps such as 0.1 don't add up exactly.
  return clamp(Number((min + steps * step).toFixed(10)), min, max);
};

/** Returns both values within the limits, with `high` not below `low`. */
export const clampRange = ({low, high}: Range, {min, max}: RangeLimits): Range => {
  const top = Math.max(min, max);
  const lower = clamp(low, min, top);
  return {low: lower, high: clamp(high, lower, top)};
};

/** Returns the range after one thumb was moved. It can't be moved past the other one. */
export const withThumb = (range: Range, thumb: keyof Range, value: number, limits: RangeLimits): Range => {
  const snapped = snap(value, limits);
  return thumb === 'low'
    ? {...range, low: Math.min(snapped, range.high)}
    : {...range, high: Math.max(snapped, range.low)};
};

/** Returns the thumb that a press moves: the nearer one or, if both are at one value, the one that can move there. */
export const thumbFor = ({low, high}: Range, value: number): keyof Range => {
  const [toLow, toHigh] = [Math.abs(value - low), Math.abs(value - high)];
  if (toLow === toHigh) return value < low ? 'low' : 'high';
  return toLow < toHigh ? 'low' : 'high';
};
