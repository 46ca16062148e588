import type {GestureResponderEvent} from 'react-native';

import {expectMoreTaps, expectSecondTap, isSecondTap} from '../src/platform/secondTap';

let now = 0;
jest.spyOn(performance, 'now').mockImplementation(() => now);
const tap = (after: number, pressed: string, x?: number) => {
  now += after;
  const nativeEvent = x === undefined ? {} : {pageX: x, pageY: 300};
  return isSecondTap({nativeEvent, currentTarget: pressed} as never as GestureResponderEvent);
};
beforeEach(() => void (now += 10_000));

test.each<[string, Parameters<typeof tap>, boolean]>([
  ['on another element at the same place is ignored', [300, 'row below', 104], true],
  ['on an element beside the first one counts', [100, 'other row', 150], false],
  ['on the same element counts', [100, 'row', 100], false],
  ['on another element half a second later counts', [500, 'row below', 100], false],
  ['on another element counts if it comes from a screen reader', [100, 'row below'], false],
])('a second tap %s', (_, second, isSecond) => {
  expect(tap(0, 'row', 100)).toBe(false);
  expect(tap(...second)).toBe(isSecond);
});

test('further quick taps are ignored, too', () => {
  tap(0, 'Save', 100);
  now += 3000; // A slow response.
  expectMoreTaps();
  expect([1, 2, 3].map(() => tap(200, 'Add', 100))).toEqual([true, true, false]);
});

test('right after an alert, whose place is unknown, taps anywhere are ignored', () => {
  expectSecondTap();
  expect([tap(200, 'row', 20), tap(200, 'row', 20), tap(50, 'button', 200)]).toEqual([true, true, false]);
  expectSecondTap();
  expect(tap(350, 'row', 20)).toBe(false);
});
