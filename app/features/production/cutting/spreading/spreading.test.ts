import { type CayVaiItem, cayVaiTraiItem } from '../types';
import { fieldsOfLay, layForm, newestLay, originOn } from './lay';
import {
  bodyOf,
  lotRefusal,
  newestRoll,
  picked,
  pickedLot,
  restsOf,
  type Roll,
  rollForm,
  typed,
  validateRoll,
} from './roll';
import type { VatTuGocItem } from './types';

const begun = (change: Partial<Roll>): Roll => ({ ...rollForm({ marker: 0 }), ...change });

test.each([
  // metres, plies, marker: child roll, end piece, shortage
  ['10.5', '3', '3', 0, 1.5, 0],
  ['30', '2', '9', 12, 0, 0],
  ['30', '4', '9', 0, 0, -6],
  ['40', '4', '9', 0, 4, 0],
  ['40', '10', '4', 0, 0, 0],
  // With binary floats, the first would leave a whole ply, the second 9e-16.
  ['29.4', '6', '4.9', 0, 0, 0],
  ['6.9', '3', '2.3', 0, 0, 0],
  ['30', '', '9', 0, 0, 0],
  ['30', '2', '', 0, 0, 0],
])('%s m less %s plies of %s m', (soMet, soLaThucTe, chieuDai_SoDoMau, cayCon, dauTam, thieuTrongCay) => {
  expect(restsOf({ soMet, soLaThucTe, chieuDai_SoDoMau })).toEqual({ cayCon, dauTam, thieuTrongCay });
});

test('yards and metres follow each other, and what is left follows both', () => {
  const roll = begun({ soLaThucTe: '10', chieuDai_SoDoMau: '9' });
  expect(typed(roll, { soYds: '100' })).toMatchObject({ soMet: '91.440', dauTam: 1.44, cayCon: 0 });
  expect(typed(roll, { soMet: '91.44' })).toMatchObject({ soYds: '100.044', dauTam: 1.44 });
  expect(typed(roll, { soYds: '' })).toMatchObject({ soYds: '', soMet: '' });
  const short = begun({
    soMet: '30',
    chieuDai_SoDoMau: '9',
    ...typed(begun({ soMet: '30', chieuDai_SoDoMau: '9' }), { soLaThucTe: '4' }),
  });
  expect(short.thieuTrongCay).toBe(-6);
  expect(typed(short, { soMet: '40' })).toMatchObject({ thieuTrongCay: 0, dauTam: 4 });
});

const label = {
  soCayVai: 'C1',
  lot_No: '7',
  anhMau: 'A',
  khoVai: '150',
  id_VatTu: 5,
  id_ItemDetail: 8,
  soLuong_Xuat_Met: 50.3,
  soLuong_DaCat_Met: 20.9,
  soLuong_Xuat_Yds: 55,
  soLuong_DaCat_Yds: 22.8,
} as CayVaiItem;

test('a scanned roll gives as many plies as fit the length in the form', () => {
  const roll = rollForm({ marker: 4.9, roll: label });
  expect(roll).toMatchObject({ cayVai: 'C1', soMet: '29.400', soYds: '32.200', soLaThucTe: '6', dauTam: 0 });
  expect(picked({ ...roll, chieuDai_SoDoMau: '9' }, label)).toMatchObject({ soLaThucTe: '3', dauTam: 2.4 });
  expect(bodyOf(roll, 3, undefined)).toMatchObject({
    idThuTuTrai: 3,
    id_ItemDetail: 8,
    soMet: 29.4,
    vaiLoi: 0,
  });
  expect(bodyOf(roll, 3, undefined)).not.toHaveProperty('idTienDoCat');
});

test.each([
  // metres, plies, what is left or was missing: how long a ply was
  [50, 10, 5, 0, 0, '4.5'],
  [50, 10, 0, 2, 0, '4.8'],
  [30, 4, 0, 0, -6, '9'],
  // The plan's own length isn't rounded. It also applies if there is no ply to calculate another one from.
  [36.444, 4, 0, 2, 0, '8.61111'],
  [50, 0, 50, 0, 0, '8.61111'],
])('of a laid roll of %s m and %s plies', (metres, plies, child, end, missing, marker) => {
  const entry = {
    ...cayVaiTraiItem,
    cayVai_SoMet: metres,
    soLaThucTe: plies,
    vatTu_CayCon: child,
    vatTu_DauTam: end,
    vatTu_ThieuTrongCay: missing,
  };
  expect(rollForm({ marker: 8.61111, entry }).chieuDai_SoDoMau).toBe(marker);
});

test('end pieces are laid only where they are long enough', () => {
  const roll = rollForm({ marker: 3, isEndPiece: true });
  const lot = (dauTam_Met: number) => ({ soLot: '21', dauTam_Met, dauTam_Yds: 1 });
  expect(lotRefusal(roll, lot(0))).toBe('Không còn số lượng dư');
  expect(lotRefusal(roll, lot(2))).toBe('Không đủ chiều dài để trải');
  expect(lotRefusal(roll, lot(3))).toBeUndefined();
  expect(pickedLot(roll, lot(7.5))).toMatchObject({ soLot: '21', soLaThucTe: '2', dauTam: 1.5 });
});

test('sees no colleague’s change in an end piece that is corrected before it has reloaded', async () => {
  const roll = rollForm({ marker: 3, isEndPiece: true });
  const laid = { ...roll, ...pickedLot(roll, { soLot: '21', dauTam_Met: 7.5, dauTam_Yds: 8.20211 }) };
  const sent = bodyOf(laid, 3, 9);
  const entry = {
    ...cayVaiTraiItem,
    idTienDoCat: 9,
    cayVai: laid.cayVai,
    cayVai_ID_VatTu: 5,
    cayVai_SoLot: '21',
    cayVai_SoMet: 7.5,
    cayVai_SoYds: 8.20211,
    soLaThucTe: 2,
    vatTu_DauTam: 1.5,
  };
  const own = bodyOf({ ...laid, ...typed(laid, { soLaThucTe: '1' }) }, 3, 9);
  expect(await newestRoll(own, [sent], [entry])).toEqual({ ...own, id_VatTu: 5, soYds: 8.202 });
});

test('marks all missing fields and zeros at once', () => {
  expect(Object.keys(validateRoll(begun({ soMet: '0.000', soYds: '.' })))).toEqual([
    ...['cayVai', 'soMet', 'soYds', 'soLaThucTe', 'chieuDai_SoDoMau'],
  ]);
  expect(validateRoll({ ...rollForm({ marker: 4.9, roll: label }), soLaThucTe: '0' })).toEqual({});
});

test('the chosen material stays as long as the lay date has it', () => {
  const [a, b, c] = [1, 2, 3].map(id_NPL => ({ id_NPL }) as VatTuGocItem);
  expect(originOn([a, b], b, 1)).toBe(b);
  expect(originOn([a, b], c, 1)).toBe(a);
  expect(originOn([a, b], c, 3)).toBe(c);
  expect(originOn([a, b], null)).toBe(a);
  expect(originOn([], b, 1)).toBeNull();
});

test('all cutters are stored, the first one as the main one; so are those whom a colleague has added', async () => {
  const people = [11, 12, 13].map(maNS_ID => ({
    maNS_ID,
    maNS: '',
    hoTen: '',
    tenChucVu: '',
  }));
  const plan = { ngayKeHoach: Date.UTC(2026, 0, 5) } as never;
  const lay = { ...layForm(undefined, people), thuTu: '2' };
  const fields = Object.fromEntries(fieldsOfLay(lay, plan, 9));
  const from = { ...lay, nguoiCat: people.slice(0, 1), thuTu: '1' };
  const own = { ...from, thuTu: '2' };
  expect(Object.fromEntries(await newestLay(own, [from], { ...lay, thuTu: '1' }, plan, 9))).toEqual(fields);
  expect(fields).toMatchObject({
    userCats: '11,12,13',
    id_NhanSu_Cat: 11,
    thuTu: 2,
    idThuTuTrai: 9,
    ngayKeHoach: '05/01/2026',
  });
});

test('corrects the day of a lay without asking about a material that is saved under another colour', async () => {
  const plan = { ngayKeHoach: Date.UTC(2026, 0, 5) } as never;
  const inColour = (tenMau_SanPham: string) => ({ id_NPL: 1, tenMau_SanPham }) as VatTuGocItem;
  const from = { ...layForm(undefined, []), vatTuGoc: inColour('Trắng') };
  const own = { ...from, ngayTrai: from.ngayTrai.add(1, 'day') };
  const stored = { ...from, vatTuGoc: inColour('Be') };
  const sent = Object.fromEntries(await newestLay(own, [from], stored, plan, 9));
  expect(sent).toMatchObject({
    ngayTrai: own.ngayTrai.format('DD/MM/YYYY'),
    vatTuGoc: 1,
    tenMau_SanPham: 'Be',
  });
});
