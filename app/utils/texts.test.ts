import { convertNullToText, isEqual_OBJECT, isNullOrEmpty } from './common';
import { phrase } from './phrase';
import { sectionsBy } from './sectionsBy';
import replaceChiNhanh, { replaceChiBo, replaceChucVu, replaceToMay, replaceVanPhongSo } from './shorteners';
import { foldDiacritics } from './vietnamese';
import { removeVietnameseTones } from './vietnamese';
import { textMatches } from './vietnamese';

test('blanks and empty lists are empty, zero and false are not', () => {
  expect([null, undefined, '', '   ', []].map(isNullOrEmpty)).not.toContain(false);
  expect([0, false, '0', {}].map(isNullOrEmpty)).not.toContain(true);
  expect([convertNullToText('  '), convertNullToText(' a')]).toEqual([' ', ' a']);
});

test.each([
  ['abc', 'abc', true],
  [{ a: [1, { b: null }], c: 2 }, { c: 2, a: [1, { b: null }] }, true],
  [{ a: undefined }, { b: undefined }, false],
  [{ a: 1 }, { a: 1, b: 2 }, false],
  [[1, 2], [2, 1], false],
  [[], {}, false],
  [null, {}, false],
  [new Date(1), new Date(2), false],
])('%j equals %j: %p', (a, b, equal) => expect(isEqual_OBJECT(a, b)).toBe(equal));

test.each([
  [phrase`${'Kho A'} -> ${'Kho B'}\n${'Trả hàng'}`, 'Kho A -> Kho B\nTrả hàng'],
  [phrase`${null} -> ${'Kho B'}\n${'Trả hàng'}`, 'Kho B\nTrả hàng'],
  [phrase`${'Kho A'} -> ${undefined}\n${'Trả hàng'}`, 'Kho A\nTrả hàng'],
  [phrase`${null} -> ${null}\n${'Trả hàng'}`, 'Trả hàng'],
  [phrase`Bộ phận: ${null}, ${3}/${NaN} người`, 'Bộ phận: 3 người'],
  [phrase`${0}, ${false}`, '0, false'],
])('%j is written as %j', (written, text) => expect(written).toBe(text));

test.each([
  [replaceChiNhanh, 'Công ty CP Giải pháp Công nghệ ABC', 'ABC'],
  [replaceChiNhanh, 'CHI NHÁNH MIỀN BẮC - CN', 'MIỀN BẮC'],
  [replaceChiNhanh, 'Xưởng may 2 - Xưởng SX', 'Xưởng 2'],
  [replaceChiNhanh, null, ''],
  [replaceChiBo, 'Chi bộ khối Văn phòng', 'Văn phòng'],
  [replaceToMay, 'TỔ MAY 3A', ' 3a'],
  [replaceToMay, undefined, ''],
  [replaceChucVu, 'Phó giám đốc', 'PGĐ'],
  [replaceChucVu, 'TRƯỞNG PHÒNG Kế hoạch', 'TP Kế hoạch'],
  [replaceChucVu, 'Nhân viên kỹ thuật', 'kỹ thuật'],
  [replaceVanPhongSo, 'Văn bản đến', 'vb đến'],
])('%p shortens %p to %p', (shorten, name, short) => expect(shorten(name)).toBe(short));

test.each([
  ['Đơn vị Sản xuất (1)', 'don vi san xuat 1'],
  ['a--b-c', 'a b-c'],
  ['-Mã-', ' ma '],
  [7, 7],
])('%p without tones is %p', (text, plain) => expect(removeVietnameseTones(text)).toBe(plain));

test.each([
  ['Tải lại thông tin Đỏ luỹ kế', 'tai lai thong tin do luy ke'],
  ['ç-Ö 12', 'ç-ö 12'],
  ['ằ ữ ạ'.normalize('NFD'), 'a u a'],
  ['a\u0302\u0301', 'a\u0302'],
])('%p folds to %p', (text, key) => {
  expect(foldDiacritics(text)).toBe(key);
  expect(foldDiacritics(text, true)).toBe(key.toUpperCase());
});

test.each([
  ['Nguyễn Thị Đào', ' nguyen thi DAO ', true],
  ['NGUYEN THI DAO', 'Đào', true],
  ['Nguyễn'.normalize('NFD'), 'nguyễn', true],
  ['Nguyễn', 'Trần', false],
  [undefined, 'a', false],
  [undefined, ' ', true],
])('%p is found by %p: %p', (text, search, found) => expect(textMatches(text, search)).toBe(found));

test('rows that lie apart share the section where their key first appeared', () => {
  const team = (row: string) => row[0];
  expect(sectionsBy(['b1', 'a1', 'b2'], team, row => `Tổ ${team(row)}`)).toEqual([
    { key: 'b', title: 'Tổ b', data: ['b1', 'b2'] },
    { key: 'a', title: 'Tổ a', data: ['a1'] },
  ]);
});
