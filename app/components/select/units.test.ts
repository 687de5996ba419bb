/*
 * Checks how presses change a choice of units, and how stored codes get their names back, on a
 * small tree of two units. The presses run through `withUnit` and `withDepartment`; the results
 * are read through `markOf`, `named`, `unitLines` and `unitNames`, as the field and its sheet do.
 */
import {
  allUnits,
  type Department,
  markOf,
  named,
  storedUnits,
  type Unit,
  unitLines,
  unitNames,
  unitTree,
  withDepartment,
  withUnit,
} from './units';

const row = (maDonVi: string, tenDonViCha: string, phongBanID: number, tenPhongBan: string) => ({
  maDonVi,
  tenDonViCha,
  phongBanID,
  tenPhongBan,
});
// The rows of a unit can lie apart.
const tree = unitTree([
  row('01', 'Xưởng may Bình Minh', 1, 'Chuyền 1'),
  row('02', 'Văn phòng', 3, 'Kế toán'),
  row('01', 'Xưởng may Bình Minh', 2, 'Chuyền 2'),
]);
const [sewing, office] = tree;
const [first, second] = sewing.donViCon;
/**
 * A choice marks a whole unit by an empty department list.
 */
const whole = (unit: Unit) => ({ ...unit, donViCon: [] });
const part = (department: Department) => [{ ...sewing, donViCon: [department] }];

/**
 * These turn a press into a function of the choice held before, so that each case below can name
 * both.
 */
const unit = (pressed: Unit) => (chosen: Unit[]) => withUnit(chosen, pressed);
const department = (pressed: Department) => (chosen: Unit[]) => withDepartment(chosen, sewing, pressed);

// The marks stand for all units, the sewing unit and the office, in this order. When a whole unit
// loses one department, its empty list first counts as both; the second is left, and 1 of 2 gives
// "part".
test.each([
  ['a unit is chosen whole', unit(sewing), [], 'none all none', '- Xưởng Bình Minh'],
  ['one chosen in part is cleared', unit(sewing), part(first), 'none none none', ''],
  ['all units exclude the others', unit(allUnits), [whole(office)], 'all none none', '- Tất cả'],
  [
    'a department excludes them',
    department(second),
    [allUnits],
    'none part none',
    '- Xưởng Bình Minh [Chuyền 2]',
  ],
  [
    'with its last department a unit is whole',
    department(first),
    part(second),
    'none all none',
    '- Xưởng Bình Minh',
  ],
  [
    'a whole one loses one',
    department(first),
    [whole(sewing)],
    'none part none',
    '- Xưởng Bình Minh [Chuyền 2]',
  ],
  ['without its last one it is none', department(first), part(first), 'none none none', ''],
])('%s', (_name, press, held, marks, lines) => {
  const chosen = press(held);
  expect([allUnits, ...tree].map(entry => markOf(chosen, entry)).join(' ')).toBe(marks);
  expect(unitLines(chosen, tree)).toBe(lines);
});

test('the unit that was chosen first stays the first', () => {
  const both = withUnit([whole(office)], sewing);
  // The order is that of the choice; the tree's own would be '01', '02'.
  expect(named(withDepartment(both, sewing, first), tree).map(({ maDonVi }) => maDonVi)).toEqual([
    '02',
    '01',
  ]);
  // The changed unit is replaced in its place, not removed and added at the end.
  expect(withDepartment([whole(sewing), whole(office)], sewing, first)[0]).toEqual(part(second)[0]);
});

test('a stored choice finds its names, codes being numbers or texts', () => {
  const stored = storedUnits([
    { maDonViCha: '02', maBoPhan: '3' },
    { maDonViCha: '01', maBoPhan: '2' },
    { maDonViCha: '09', maBoPhan: null },
  ]);
  // The office has only department 3, so the stored '3' makes it whole. Unit '09' isn't in the
  // tree and drops out.
  expect(named(stored, tree)).toEqual([whole(office), { ...sewing, donViCon: [second] }]);
  expect(unitNames(stored, tree)).toBe('Văn phòng, Xưởng Bình Minh');
  // Without a tree the units are kept, but their names are empty and are filtered out.
  expect(unitNames(stored, undefined)).toBe('');
  // A department that is gone doesn't turn into the whole unit.
  expect(named(storedUnits([{ maDonViCha: '01', maBoPhan: 7 }]), tree)).toEqual([]);
});
