import { formatMoney } from './formatMoney';
import {
  checkAnd_GetNumber,
  formatNumber,
  formatNumberWithDecimal,
  formatNumberWithoutDecimal,
  readNumber,
  sumOf,
  typedNumber,
} from './numbers';

test.each([
  [formatNumber(1234567.891), '1,234,567.891'],
  [formatNumber('1234.50'), '1,234.5'],
  [formatNumber(0.12345), '0.123'],
  [formatNumber(1000), '1,000'],
  [formatNumber(-0.0004), '0'],
  [formatNumber(undefined), 0],
  [formatNumber(0 / 0), 0],

  [formatNumberWithoutDecimal(999.5), '1,000'],
  [formatNumberWithoutDecimal(-1234), '-1,234'],
  [formatNumberWithoutDecimal(-123), '-123'],
  [formatNumberWithoutDecimal('abc', ''), ''],
  [formatNumberWithoutDecimal(null, null), '0'],
  [formatNumberWithoutDecimal('', '-'), '0'],

  [formatNumberWithDecimal(1234567.891, 3), '1234567.891'],
  [formatNumberWithDecimal(1.005, 2), '1.01'],
  [formatNumberWithDecimal(-8.345, 2), '-8.35'],
  [formatNumberWithDecimal(9.999, 2), '10.00'],
  [formatNumberWithDecimal(33.5), '34'],
  [formatNumberWithDecimal(5e-7, 6), '0.000001'],
  [formatNumberWithDecimal(4e-9, 2), '0.00'],
  [formatNumberWithDecimal(1.5e21, 1), '1500000000000000000000.0'],
  [formatNumberWithDecimal(0, 3), '0'],

  [formatMoney(1234567.891), '1,234,568'],
  [formatMoney(-1234.56, 2), '-1,234.56'],
  [formatMoney(1234.5, -1), '1,234.5'],
  [formatMoney(1234, NaN), '1,234.00'],
  [formatMoney(null), '0'],
  [formatMoney(Infinity), ''],

  [checkAnd_GetNumber('12.5'), 12.5],
  [checkAnd_GetNumber(' '), 0],
  [checkAnd_GetNumber('5a'), 0],
  [checkAnd_GetNumber(-Infinity), 0],
])('number text %#: %p', (actual, expected) => expect(actual).toBe(expected));

test.each([
  ['', 0],
  [' 12 ', 12],
  ['-0.5', -0.5],
  ['7.', 7],
  ['12,5', 12.5],
  ['1,520.5', 1520.5],
  ['1.520,5', 1520.5],
  ['1.500.000', 1500000],
  ['1,500,000.25', 1500000.25],
  // As a length: `meansDecimals` asks where it could also be pieces.
  ['1,500', 1.5],
  ['1500,5', 1500.5],
  ['5a', undefined],
  ['-', undefined],
  ['0x10', undefined],
  ['1.2.3', undefined],
  ['1,50,000', undefined],
  ['1500.000,5', undefined],
])('"%s" is the number %s', (text, number) => expect(readNumber(text)).toBe(number));

test.each([
  ['7,', {}, '7'],
  ['.', {}, ''],
  ['12,50', {}, '12.50'],
  ['1,520.5', {}, '1520.5'],
  ['1.2.3', {}, undefined],
  ['2,5', { whole: true }, undefined],
  ['2,', { whole: true }, '2'],
  ['1.500', { whole: true }, '1500'],
  ['05', { whole: true }, '5'],
  ['', { whole: true }, ''],
  ['1234567890123456', { whole: true }, undefined],
  ['1,2345', { amount: true }, '12345'],
  ['05', { amount: true }, '5'],
  ['0', { amount: true }, ''],
  ['1,234.5', { amount: true }, '1234'],
  ['1.500.000 ₫', { amount: true }, '1500000'],
  ['1.500.000,00', { amount: true }, '1500000'],
  ['1,50', { amount: true }, '150'],
  ['9999999999999999', { amount: true }, undefined],
])('"%s" typed into a number field %j is held as %s', (text, kind, held) =>
  expect(typedNumber(text, kind)).toBe(held),
);

test('returns no sum if one of the amounts is unknown', () => {
  expect(sumOf([1, 0, 2], one => one)).toBe(3);
  expect(sumOf([], () => undefined)).toBe(0);
  expect(sumOf([1, undefined], one => one)).toBeUndefined();
});
