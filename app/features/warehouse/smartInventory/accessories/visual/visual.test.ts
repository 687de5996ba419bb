/*
 * Checks `fillBar` for partly filled, overfull and empty locations, and for a capacity of zero or
 * none at all.
 */
import { fillBar } from './visual';

test.each([
  [4, 10, '40'],
  [1, 3, '33.3'],
  [12, 10, '100'],
  [3, 0, '100'],
  [0, 0, '0'],
  // The capacity is unknown.
  [1, undefined, '100'],
])('%s cartons where %s fit', (soLuong_Thung, max_CBM, text) => {
  expect(fillBar({ soLuong_Thung, max_CBM })).toEqual({
    percent: expect.closeTo(Number(text), 1),
    text,
    half: 50,
  });
});
