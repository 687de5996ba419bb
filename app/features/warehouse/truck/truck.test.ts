/*
 * Checks the truck feature's plain functions: composing and validating a new truck, writing
 * plates, merging photos, rounding quantities and naming reports. No screen is drawn. The picker
 * entries are looked up by id in the real lists, so changing an id or name there can break
 * expectations here.
 */
import dayjs from '@/utils/dates';

import { wholeNumber } from './billKinds';
import { emptyTruck, type TruckForm, truckToSend, validateTruck } from './newTruck';
import { leftoverOf, TRUCK_CARRIERS, TRUCK_GOODS_TYPES } from './pickLists';
import { plateOf } from './plate';
import { reportFile, shortBranch, shortPeriod } from './report';
import { keepPhoto, photosOf } from './sentPhotos';

const goods = (id: number) => TRUCK_GOODS_TYPES.find(entry => entry.id === id);
const carrier = TRUCK_CARRIERS.find(({ id }) => id === 4);

// Parts that are empty disappear together with their separator, and free text is trimmed. A
// leftover tick without goods adds nothing, hence the empty text in the last case.
test.each<[Partial<TruckForm>, string]>([
  [{ noiDung: ' Gạo ' }, 'Gạo'],
  [
    { carrier, goods: goods(9), noiDung: 'Giao trong ngày' },
    'Viettel-Post - Xuất hàng giặt - Giao trong ngày',
  ],
  [{ goods: goods(8), hasLeftover: true }, 'Nhập hàng giặt - Nhập hàng nhưng còn hàng khi ra'],
  [{ hasLeftover: true }, ''],
])('what a truck carries goes out as one text', (entered, noiDung) =>
  expect(truckToSend({ ...emptyTruck, ...entered })).toMatchObject({ noiDung }),
);

test('goods taken out can have been there before, also where ids tell otherwise', () =>
  expect([18, 19].map(id => leftoverOf(goods(id))?.id)).toEqual([1, 0]));

// A plate of blanks counts as missing. Goods with id 0 are a valid choice, so validation can't
// rely on the id being truthy.
test('requires a truck’s plate and its load', () => {
  expect(Object.keys(validateTruck({ ...emptyTruck, bienSo: ' ' }))).toEqual(['bienSo', 'noiDung']);
  expect(validateTruck({ ...emptyTruck, bienSo: '51C', goods: goods(0) })).toEqual({});
});

test('removes only the first dot of a licence plate', () =>
  expect(['29c.123.45', ''].map(plateOf)).toEqual(['29C123.45', '']));

test('shows the first photo of a truck once, even if its row already contains it', () => {
  keepPhoto({ id: 7, linkHinhAnh: '' }, { uri: 'file:1' });
  const listed = { id: 7, linkHinhAnh: 'trucks/1' };
  // A photo is already kept for id 7, so the row's own address isn't put in front of it. Otherwise
  // "trucks/1" would appear beside "file:1".
  keepPhoto(listed, { uri: 'file:2' });
  // An empty address counts as no answer, so the uploaded photos are shown.
  expect(photosOf(listed, [{ linkHinhAnh: '' }])).toEqual(['file:1', 'file:2']);
  // With real addresses the uploaded ones are ignored, and "trucks/1", which is also in the row,
  // appears once.
  const told = ['trucks/1', 'trucks/2'];
  expect(
    photosOf(
      listed,
      told.map(linkHinhAnh => ({ linkHinhAnh })),
    ),
  ).toEqual(told);
});

test('quantities lose their fraction', () =>
  expect([12.7, '3.9', null].map(wholeNumber)).toEqual([12, 3, 0]));

test('a report is named after its branch and period', () => {
  const period = { from: dayjs('2024-02-25'), to: dayjs('2024-03-08') };
  expect(shortPeriod(period)).toBe('25 ==> 08/03/2024');
  // The name joins the branch "02", the first day "25022024" and the last day "08032024" without
  // separators.
  expect(reportFile('02', period)).toBe('truck_022502202408032024');
  expect(['Chi nhánh may sông Hậu may', 'Chi nhánh sản xuất 2'].map(shortBranch)).toEqual([
    'Sông Hậu May',
    'Xưởng 2',
  ]);
});
