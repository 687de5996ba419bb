import { codeOn } from './codes';
import { sheetOf } from './regulated';
import { regulated } from './types';

test.each([
  ['PCCC-003', 'PCCC-003'],
  ['https://qel.example/t?code=PCCC-003', 'PCCC-003'],
  // Everything after `code=` belongs to the code, including what looks like further parameters.
  ['https://qel.example/t?code=A&code=B&x=1', 'A&code=B&x=1'],
  ['https://qel.example/t?id=3', undefined],
  ['https://qel.example/t?code=', undefined],
])('the label %s bears the code %s', (label, code) => {
  expect(codeOn(label)).toBe(code);
});

test('the sheet of inspected equipment shows days as they are, and leaves open what nobody knows', () => {
  const valueOf = (item: object) => {
    const rows = sheetOf({ ...regulated, TenChiNhanh: 'Bình Minh', TenViTri: '2', ...item });
    return (label: string) => rows.find(row => row.label === label)?.value;
  };
  const known = valueOf({ NgayDangKiem: '2026-08-16T01:00:00.000Z', NgayHetHan: '14/08/2027' });
  expect(known('Vị trí')).toBe('BìnhMinh/Bình Minh/Số 2');
  expect(known('Kiểm tra gần nhất')).toBe('16/08/2026');
  expect(known('Ngày hết hạn')).toBe('14/08/2027');
  expect(valueOf({ NgayDangKiem: undefined })('Kiểm tra gần nhất')).toBeUndefined();
});
