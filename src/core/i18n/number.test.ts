import {number} from './number';

jest.mock('#/platform/locale', () => ({locale: {getDecimalSeparator: () => ','}}));

test.each([
  [5, {}, '5'],
  [1.005, {}, '1,01'],
  [-2.5, {maxPrecision: 0}, '-2'],
  [1.25, {maxPrecision: 1}, '1,3'],
  [0.0000001, {}, '0'],
  [5, {minPrecision: 2}, '5,00'],
  [5.1, {minPrecision: 2}, '5,10'],
  [1.23456, {maxPrecision: -1, minPrecision: 2}, '1,23456'],
])('%p with %p reads %s', (value, options, text) => {
  expect(number(value, options)).toBe(text);
});
