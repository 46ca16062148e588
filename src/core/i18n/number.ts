import {locale} from '#/platform/locale';

let decimalSeparator: string | undefined;

/** Moves the decimal point in the number's text, as multiplying 1.005 by 100 would result in 100.49999999999999. */
const shiftPoint = (value: number, places: number) => {
  const [digits, exponent = '0'] = String(value).split('e');
  return Number(`${digits}e${Number(exponent) + places}`);
};

/** Formats a number. Halves are rounded up, and the phone's decimal separator is used. */
export const number = (value: number, {maxPrecision = 2, minPrecision = 0} = {}) => {
  const rounded = maxPrecision < 0 ? value : shiftPoint(Math.round(shiftPoint(value, maxPrecision)), -maxPrecision);
  const [whole, fraction = ''] = String(rounded).split('.');
  const decimals = fraction.padEnd(minPrecision, '0');
  if (!decimals) return whole;
  decimalSeparator ??= locale.getDecimalSeparator();
  return whole + decimalSeparator + decimals;
};
