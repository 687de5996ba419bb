import { formatDate } from '@/utils/dates';
import { formatNumber, readNumber, sumOf } from '@/utils/numbers';
import { phrase } from '@/utils/phrase';
import { rounded } from '@/utils/rounding';
import { firstError } from '@/utils/validation';
import { textMatches } from '@/utils/vietnamese';

import type {
  CottonCompartment,
  CottonExportDetail,
  CottonRoll,
  ListedReceipt,
  OrderedType,
  RollOnCard,
  ScannedRoll,
  StockRoll,
  TypedRoll,
} from './types';

/** State from which a receipt or bill accepts no more rolls. */
const CLOSED = 4;

export const takesRolls = ({ detail }: { detail: { trangThai?: number } }) =>
  detail.trangThai !== undefined && detail.trangThai < CLOSED;

export const idOfRoll = ({ id }: RollOnCard) => id;

export const codeOf = ({ qrcode, qr_Code = '' }: { qrcode: string; qr_Code?: string }) => qrcode || qr_Code;

/** Whether the roll is on an export bill, and therefore no longer in a bin. */
export const isIssued = ({ id_XuatKho_ThanhPham }: ScannedRoll) => Boolean(id_XuatKho_ThanhPham);
export const ISSUED = 'Đã xuất kho, vui lòng bỏ khỏi danh sách';

export const nameOf = ({ tenMau_VatTu, donViTinh }: Pick<RollOnCard, 'tenMau_VatTu' | 'donViTinh'>) =>
  tenMau_VatTu + (donViTinh && ` (${donViTinh})`);

/** Roll that was entered last, which has the highest ID. */
export const lastOf = (rolls: readonly CottonRoll[]) =>
  rolls.reduce<CottonRoll | undefined>((last, roll) => (last && last.id > roll.id ? last : roll), undefined);

/** Form values of a roll; empty for a new one. */
export const typedOf = (roll?: CottonRoll): TypedRoll => ({
  id_LoaiVatTu: roll?.id_LoaiVatTu,
  qrcode: roll ? codeOf(roll) : '',
  tenMau_VatTu: roll?.tenMau_VatTu ?? '',
  soLuong: roll?.soLuong ?? '',
  kichThuoc: roll?.kichThuoc ?? '',
});

export const timeOf = (time: string) => formatDate(time, 'DD/MM/YYYY HH:mm:ss');

/** Whether a receipt matches the search, which covers all texts of its row. */
export const receiptMatches = (search: string) => (receipt: ListedReceipt) =>
  textMatches(
    phrase`${receipt.soPhieuNhapTP} ${receipt.tenTrangThai} ${receipt.ten_LoaiVatTu} ${receipt.tenLoaiNhapKho} ${receipt.nguoiLap}`,
    search,
  );

export const rollMatches = (search: string) => (roll: StockRoll) =>
  textMatches(
    phrase`${nameOf(roll)} ${roll.tenTrangThai} ${roll.tenBoPhan} ${roll.soLuong} ${roll.kichThuoc}`,
    search,
  );

export const linesOf = ({ tenLoaiVatTu, tenMau_VatTu, soCuon, soLuong }: CottonCompartment) => [
  tenLoaiVatTu || 'LVT: Trống',
  tenMau_VatTu || 'MVT: Trống',
  `SC: ${formatNumber(soCuon)}`,
  `SL: ${formatNumber(soLuong)}`,
];

/** Total of quantities, which are texts as the users entered them. */
export const totalOf = (lines: { soLuong: string }[]) =>
  rounded(sumOf(lines, ({ soLuong }) => readNumber(soLuong) ?? 0));

const ofType =
  (id_LoaiVatTu: number) =>
  <T extends CottonRoll | OrderedType>(line: T) =>
    line.id_LoaiVatTu === id_LoaiVatTu;

/**
 * Returns why a roll can't be issued for this type of the bill. The last roll may exceed the ordered quantity,
 * as rolls aren't cut.
 */
export function issueRefusal(
  roll: ScannedRoll,
  id_LoaiVatTu: number,
  bill: Pick<CottonExportDetail, 'items' | 'rolls'>,
  gathered: CottonRoll[],
): string | undefined {
  const isAsked = ofType(id_LoaiVatTu);
  const issued = totalOf([...bill.rolls.filter(isAsked), ...gathered]);
  return firstError([
    [!isAsked(roll), 'Loại vật tư không thuộc phiếu này, Vui lòng kiểm tra lại.'],
    [roll.id_ViTri === undefined, 'Cây bông chưa được nhập kho, Vui lòng kiểm tra lại.'],
    [roll.id_XuatKho_ThanhPham !== null, 'Cây bông này đã được xuất, Vui lòng kiểm tra lại.'],
    [
      issued > totalOf(bill.items.filter(isAsked)),
      'Số lượng cấy bông xuất lớn hơn nhập vào, Vui lòng kiểm tra lại.',
    ],
  ]);
}
