/*
 * Checks the rules behind the meal screens with small hand-made records: which kitchen serves a
 * user, what the user has chosen, and how reports and employee lists become table rows. The
 * builders `cook`, `day`, `saved`, `row` and `person` fill in the fields a rule needs, and `read`
 * turns rows into plain lists by calling `valueOf` for each menu ID asked for.
 */
import {
  choosingOf,
  employeeFilters,
  employeeRows,
  heldChoice,
  isOver,
  isSameChoice,
  kitchensOf,
  type MenuRow,
  ownKitchen,
  portionsOf,
  statRows,
  withChoice,
} from './rules';
import { employee, mealDay, type MealDayDetail, menu } from './types';

const cook = (donViID: number, maDonVi_May: string) => ({ donViID, maDonVi_May, tenDonVi: `Bếp ${donViID}` });
/**
 * Kitchen 7 has two rows because it cooks for units 01 and 03.
 */
const cooks = [cook(7, '01'), cook(8, '02'), cook(7, '03')];

test('finds the kitchen that cooks for the user’s unit, or a cook’s own kitchen if there is none', () => {
  expect(kitchensOf(cooks)).toEqual(cooks.slice(0, 2));
  // The unit's kitchen comes first: 03 leads to kitchen 7, although this cook works in kitchen 8.
  // Unit 09 has no kitchen, so only the cook flag makes `donviID` count.
  expect(ownKitchen(cooks, { maDonVi: '03', donviID: 8, isNhaBep: true })).toBe(7);
  expect(ownKitchen(cooks, { maDonVi: '09', donviID: 8, isNhaBep: true })).toBe(8);
  expect(ownKitchen(cooks, { maDonVi: '09', donviID: 8 })).toBeUndefined();
  expect(ownKitchen([cook(7, '')], {})).toBeUndefined();
});

/**
 * `choice` is spread last, so it can override or add to the meal's fields. The deadline states its
 * offset, which keeps the result independent of the machine's time zone.
 */
const day = (choice: object): MealDayDetail => ({
  ...mealDay,
  meal: {
    donViID: 7,
    ngay: '',
    thoiGianChot: '2026-12-24T09:00:00+07:00',
    ghiChu: '',
    menus: [],
    ...choice,
  } as never,
});
/**
 * Without a menu ID this is an explicit "no meal". The name and price stay undefined to exercise
 * the fallbacks in `withChoice`.
 */
const saved = (ngay: string, thucDonID?: number) => ({
  ngay,
  dangKy: thucDonID !== undefined,
  thucDonID,
  tenThucDon: undefined,
  donGiaThucDon: undefined,
});

test('treats a missing answer as no choice, and replaces the day’s previous answer with a new one', () => {
  const none = { dangKy: false, thucDonID: undefined };
  // An entry for the 25th says nothing about the 24th, and `dangKy: false` in the meal alone
  // doesn't count as an answer.
  expect(heldChoice(day(none), [saved('25/12/2026')], '24/12/2026')).toBeUndefined();
  expect(heldChoice(day(none), [saved('24/12/2026')], '24/12/2026')).toMatchObject(none);
  expect(heldChoice(day({ dangKy: true, thucDonID: 3 }), [], '24/12/2026')).toMatchObject({ thucDonID: 3 });
  // The menu ID is ignored when both sides decline.
  expect(isSameChoice(none, { dangKy: false, thucDonID: 0 })).toBe(true);

  const rice = { ...menu, thucDonID: 3, tenThucDon: 'Cơm gà' };
  // The response has neither name nor price: the name comes from the menu, the price from the
  // usual 20,000.
  const [first, ...others] = withChoice([], '24/12/2026', rice, saved('24/12/2026', 3));
  expect(first).toMatchObject({ dangKy: true, thucDonID: 3, tenThucDon: 'Cơm gà', donGiaThucDon: 20_000 });
  expect(others).toEqual([]);
  const told = { ...saved('24/12/2026'), donGiaThucDon: 25_000 };
  // The entry for the same day is replaced, not appended. With no menu it becomes a refusal, while
  // the price in the response wins over the usual one.
  expect(withChoice([first], '24/12/2026', undefined, told)).toEqual([
    { ngay: '24/12/2026', ...none, tenThucDon: undefined, donGiaThucDon: 25_000 },
  ]);

  // The deadline itself is still in time; a minute later is over.
  expect(isOver(day({}), '2026-12-24T09:00:00+07:00')).toBe(false);
  expect(isOver(day({}), '2026-12-24T09:01:00+07:00')).toBe(true);
});

/** Table rows as lists of their cells' texts. */
const read = (rows: MenuRow[], ...menus: number[]) =>
  rows.map(({ name, valueOf }) => [name, ...menus.map(valueOf)]);

test('a unit counts once, whatever its departments, and unfolds to people', () => {
  const row = (
    thucDonID: number,
    maDonVi: string,
    phongBanID: number,
    soLuong_DV: number,
    soLuong_PB: number,
  ) => ({
    thucDonID,
    maDonVi,
    tenDonVi: `Xưởng ${maDonVi}`,
    phongBanID,
    tenPhongBan: `Tổ ${phongBanID}`,
    soLuong_DV,
    soLuong_PB,
  });
  // `soLuong_DV` repeats the unit's total in each department row: the 5 of unit B for menu 3 is
  // made up of 2 and 3.
  const report = [row(3, 'B', 22, 5, 2), row(3, 'B', 21, 5, 3), row(3, 'A', 11, 4, 4), row(4, 'B', 21, 1, 1)];
  // Menu 3 gives 5 + 4 = 9; adding up all three rows would give 14. A menu without rows gives 0.
  expect([portionsOf(report, 3), portionsOf(report, 4), portionsOf(report, 5)]).toEqual([9, 1, 0]);
  const employees = [{ ...employee, hoTen: 'Mai', thucDonID: 4 }];
  // Units keep the report's order, but departments are sorted by name, so 21 precedes 22. The
  // employee appears only under the expanded department 21, with a mark in the column of menu 4.
  expect(read(statRows(report, { phongBanID: 21, employees }), 3, 4)).toEqual([
    ['Xưởng B', 5, 1],
    ['Tổ 21', 3, 1],
    ['Mai', undefined, 'x'],
    ['Tổ 22', 2, undefined],
    ['Xưởng A', 4, undefined],
    ['Tổ 11', 4, undefined],
  ]);
});

test('people are found by what they have chosen, and stand under their department', () => {
  const person = (hoTen: string, tenPhongBan: string, thoiGian_DangKy?: string, thucDonID?: number) => ({
    ...employee,
    hoTen,
    tenPhongBan,
    thoiGian_DangKy,
    thucDonID,
  });
  // One person for each state: a menu chosen, a refusal (time set, menu 0) and no answer (no
  // time). `choosingOf` leaves the refusal alone, as 0 belongs to no particular day's menus.
  const all = [person('Mai', 'May 5', '8:00', 3), person('Sơn', 'Kho', '8:00', 0), person('Lộc', 'May 5')];
  const named = (filter: keyof typeof employeeFilters) =>
    all.filter(employeeFilters[filter]).map(({ hoTen }) => hoTen);
  expect([named('all').length, named('notRegisted'), named('doNotEat'), named('eat')]).toEqual([
    3,
    ['Lộc'],
    ['Sơn'],
    ['Mai'],
  ]);
  // Her choice is for another day's menus, so it doesn't count for this day.
  expect(choosingOf([{ ...menu, thucDonID: 9 }], all).map(employeeFilters.notRegisted)).toEqual([
    true,
    false,
    true,
  ]);
  // Departments come in order of first appearance, so the third person moves up under the first. A
  // count of 0 is shown as an empty cell.
  expect(read(employeeRows(all), 3)).toEqual([
    ['May 5', 1],
    ['Mai', 'x'],
    ['Lộc', undefined],
    ['Kho', undefined],
    ['Sơn', undefined],
  ]);
});
