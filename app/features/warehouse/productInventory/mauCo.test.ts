import { contentsOf, piecesIn } from './mauCo';

const mauCo =
  '[{"TenMau_SanPham":"Đen","TenCo_SanPham":"M","SoLuong_SanPham":6},{"TenMau_SanPham":"Đen","TenCo_SanPham":"L","SoLuong_SanPham":"4"}]';

test('reads a carton’s contents from its text, and none if the text is invalid', () => {
  expect(contentsOf(mauCo).map(({ TenCo_SanPham }) => TenCo_SanPham)).toEqual(['M', 'L']);
  expect(piecesIn(mauCo)).toBe(10);
  for (const broken of [undefined, '', '[{"TenMau', '{}', 'null', '[null]', '7']) {
    expect(contentsOf(broken)).toEqual([]);
    expect(piecesIn(broken)).toBe(0);
  }
});
