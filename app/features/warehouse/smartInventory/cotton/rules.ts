import { formatDate } from '@/utils/dates';
import { firstRefusal } from '@/utils/firstRefusal';
import { formatNumber, readNumber } from '@/utils/numbers';
import { phrase } from '@/utils/phrase';
import { rounded } from '@/utils/rounding';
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

/** From this state on a receipt or bill takes no more rolls. */
const CLOSED = 4;

export const takesRolls = ({ detail }: { detail: { trangThai?: number } }) =>
  detail.trangThai !== undefined && detail.trangThai < CLOSED;

export const idOfRoll = ({ id }: RollOnCard) => id;

export const codeOf = ({ qrcode, qr_Code = '' }: { qrcode: string; qr_Code?: string }) => qrcode || qr_Code;

/** It is on an export bill, so it lies in no bin any more. */
export const isIssued = ({ id_XuatKho_ThanhPham }: ScannedRoll) => Boolean(id_XuatKho_ThanhPham);
export const ISSUED = 'Đã xuất kho: lấy ra khỏi danh sách';

export const nameOf = ({ tenMau_VatTu, donViTinh }: Pick<RollOnCard, 'tenMau_VatTu' | 'donViTinh'>) =>
  tenMau_VatTu + (donViTinh && ` (${donViTinh})`);

/** The one that was entered last. */
export const lastOf = (rolls: readonly CottonRoll[]) =>
  rolls.reduce<CottonRoll | undefined>((last, roll) => (last && last.id > roll.id ? last : roll), undefined);

/** What is typed of a roll; empty for a new one. */
export const typedOf = (roll?: CottonRoll): TypedRoll => ({
  id_LoaiVatTu: roll?.id_LoaiVatTu,
  qrcode: roll ? codeOf(roll) : '',
  tenMau_VatTu: roll?.tenMau_VatTu ?? '',
  soLuong: roll?.soLuong ?? '',
  kichThuoc: roll?.kichThuoc ?? '',
});

export const timeOf = (time: string) => formatDate(time, 'DD/MM/YYYY HH:mm:ss');

/** A search looks at what the rows show. */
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

/** What these come to; quantities are texts as they were typed. */
export const totalOf = (lines: { soLuong: string }[]) =>
  rounded(lines.reduce((sum, { soLuong }) => sum + (readNumber(soLuong) ?? 0), 0));

const ofType =
  (id_LoaiVatTu: number) =>
  <T extends CottonRoll | OrderedType>(line: T) =>
    line.id_LoaiVatTu === id_LoaiVatTu;

/**
 * Why a roll can't be issued for this type of the bill. The last roll may go over what is ordered: rolls aren't cut.
 */
export function issueRefusal(
  roll: ScannedRoll,
  id_LoaiVatTu: number,
  bill: Pick<CottonExportDetail, 'items' | 'rolls'>,
  gathered: CottonRoll[],
): string | undefined {
  const isAsked = ofType(id_LoaiVatTu);
  const issued = totalOf([...bill.rolls.filter(isAsked), ...gathered]);
  return firstRefusal([
    [!isAsked(roll), 'Loại vật tư không thuộc phiếu này, Vui lòng kiểm tra lại.'],
    [roll.id_ViTri === undefined, 'Cây bông chưa được nhập kho, Vui lòng kiểm tra lại.'],
    [roll.id_XuatKho_ThanhPham !== null, 'Cây bông này đã được xuất, Vui lòng kiểm tra lại.'],
    [
      issued > totalOf(bill.items.filter(isAsked)),
      'Số lượng cấy bông xuất lớn hơn nhập vào, Vui lòng kiểm tra lại.',
    ],
  ]);
}
