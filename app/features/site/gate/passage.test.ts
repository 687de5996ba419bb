/*
 * Checks that a chosen reason survives the arrival of the back end's list, and what text is sent
 * for it.
 */
import { chosenOf, passageOf, withOther } from './passage';
import { LIST_REASON_OUT } from './types';

/**
 * The list ends up with two reasons named "Khác": the one with id 9 and the added one, at index 3.
 */
const told = withOther([
  { id: 1, name: 'Đi khám bệnh' },
  { id: 2, name: 'Đi lấy hàng' },
  { id: 9, name: 'Khác' },
]);
const [fetches, , , another] = LIST_REASON_OUT;

test.each([
  ['nothing', undefined, undefined],
  ['a reason that has another number by now', fetches, told[1]],
  ['another reason', another, told[3]],
  ['the back end’s own "Khác"', told[2], told[2]],
  ['a reason it doesn’t have', LIST_REASON_OUT[1], undefined],
])('%s stays chosen when the back end’s reasons come', (_, chosen, stays) =>
  expect(chosenOf(told, chosen)).toBe(stays),
);

test.each([
  ['OUT', { id: 5, name: ' Đi lấy hàng ' }, 'Đi lấy hàng'],
  ['OUT', another, 'Khác:  đón con '],
  ['IN', another, ''],
] as const)('going %s for %p says %p', (status, reason, lyDo) => {
  // The name and the time of the scan must not appear in the result.
  const gate = { qrCode: 'C1', name: 'Cổng chính', scannedAt: '' };
  expect(passageOf({ status, gate, reason, other: ' đón con ' })).toEqual({ qrCode: 'C1', lyDo, status });
});
