/*
 * Checks the rules on sample rolls: which ones a batch and a search text leave, which refusal
 * comes first, and how a status without an entry is named.
 */
import type { PackingListItem } from '../types';
import { placingRefusal, shownItems, stateOf } from './rules';

const item = (id_ItemDetail: number, lot_No: string, roll_No: string, inspected = true) =>
  ({ id_ItemDetail, lot_No, roll_No, id_GiamDinhNPL: inspected ? 1 : undefined }) as PackingListItem;

/**
 * Batch 10 and roll R12 tell exact from partial matching: batch 1 gives rolls 1 and 4 but not 2,
 * while searching for 2 finds R12 and A2. Roll 4 is the one without a report.
 */
const items = [item(1, '1', 'R1'), item(2, '10', 'R12'), item(3, '21', ''), item(4, '1', 'A2', false)];

test.each([
  [undefined, '', [1, 2, 3, 4]],
  ['1', '', [1, 4]],
  [undefined, '2', [2, 4]],
  ['1', '2', [4]],
])('of lot %s with "%s" in the number', (lot, search, ids) => {
  expect(shownItems(items, lot, search).map(({ id_ItemDetail }) => id_ItemDetail)).toEqual(ids);
});

test('only inspected rolls go on to a location', () => {
  expect(placingRefusal(items.slice(0, 3), true)).toBeUndefined();
  expect(placingRefusal(items, false)).toBe('Tài khoản chưa được phân quyền');
  expect(placingRefusal([], true)).toBe('Bạn cần chọn cuộn vải');
  expect(placingRefusal(items, true)).toBe('Biên bản giám định chưa được xác nhận');
});

test('states without a name', () => {
  expect([4, 0, 2, undefined].map(trangThai => stateOf({ trangThai }).name)).toEqual([
    'Đã nhập kho',
    'Đang lập',
    'N/A',
    'N/A',
  ]);
});
