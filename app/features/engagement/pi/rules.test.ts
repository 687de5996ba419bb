import { amountsAfter, byUnit, isTooShort, nameOf, sentAmounts, violationsOf } from './rules';
import { category, contribution } from './types';

test('a contribution without a person is named by what else is known', () => {
  const payer = { hoTen: ' ', tenPhongBan: '', tenDonVi: 'Xưởng may Sông Hậu', ghiChu: 'Bán phế liệu' };
  expect(nameOf(payer)).toBe('Xưởng may Sông Hậu');
  expect(nameOf({ ...payer, tenDonVi: '' })).toBe('Bán phế liệu');
});

test('ignores spaces after a unit’s name, and also counts rows without a unit', () => {
  const rows = [
    ['Xưởng A', 20_000],
    ['', 5_000],
    ['Xưởng A  ', 30_000],
  ] as const;
  const sections = byUnit(rows.map(([tenDonVi, soTien_Thu]) => ({ ...contribution, tenDonVi, soTien_Thu })));
  expect(sections.map(({ title }) => title)).toEqual(['Xưởng A: 50,000₫', 'Chưa rõ đơn vị: 5,000₫']);
});

test.each([
  ['[{"Ten_Loai":"Đi trễ","id":7}]', [{ Ten_Loai: 'Đi trễ', id: 7 }]],
  ['', []],
  ['null', []],
  ['{"Ten_Loai":"Đi trễ"}', []],
  ['[null, 3]', []],
])('violations told as %s', (told, read) => expect(violationsOf(told)).toEqual(read));

test('another violation replaces the amounts of the former one, never those that were typed', () => {
  const late = { ...category, soTien_Thu: 20_000 };
  const visit = { ...category, soTien_Chi: 100_000 };
  const none = { soTien_Thu: '', soTien_Chi: '' };
  const ofLate = { soTien_Thu: '20000', soTien_Chi: '' };
  expect(amountsAfter(none, undefined, late)).toEqual(ofLate);
  expect(amountsAfter(ofLate, late, visit)).toEqual({ soTien_Thu: '', soTien_Chi: '100000' });
  // Returns only the amounts, even if it gets a whole form: the rest would bring back the previous violation.
  const typed = { ...ofLate, soTien_Thu: '75000' };
  expect(amountsAfter({ ...typed, loi: late } as typeof typed, late, visit)).toEqual(typed);
  expect(sentAmounts(ofLate)).toEqual({ soTien_Thu: '20000', soTien_Chi: 0 });
});

test('treats a name of spaces as missing', () => {
  expect(['     ', ' Quỹ  ', 'Quỹ 12'].map(isTooShort)).toEqual([true, true, false]);
});
