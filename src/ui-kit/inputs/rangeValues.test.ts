import {clampRange, snap, thumbFor, withThumb} from './rangeValues';

const limits = {min: 0, max: 95, step: 10};

test.each([
  [14, 10],
  [16, 20],
  [-5, 0],
  [94, 90],
  // The maximum can be chosen, even if it isn't at a step.
  [95, 95],
  [300, 95],
])('a thumb at %d snaps to %d', (value, place) => {
  expect(snap(value, limits)).toBe(place);
});

test('a thumb stops at the other one', () => {
  const range = {low: 20, high: 50};
  expect(withThumb(range, 'low', 80, limits)).toEqual({low: 50, high: 50});
  expect(withThumb(range, 'high', 0, limits)).toEqual({low: 20, high: 20});
});

test('two thumbs in the same place can both be moved away', () => {
  const range = {low: 50, high: 50};
  expect(thumbFor(range, 40)).toBe('low');
  expect(thumbFor(range, 60)).toBe('high');
  const atTheEnd = {low: 95, high: 95};
  expect(thumbFor(atTheEnd, 90)).toBe('low');
});

test('values outside the limits are corrected', () => {
  expect(clampRange({low: -3, high: 400}, limits)).toEqual({low: 0, high: 95});
  expect(clampRange({low: 80, high: 20}, limits)).toEqual({low: 80, high: 80});
  expect(clampRange({low: 3, high: 4}, {min: 0, max: 0, step: 1})).toEqual({low: 0, high: 0});
});
