import { resolveConflicts } from '@/conflicts/resolveConflicts';
import { Strings } from '@/i18n';
import { readNumber } from '@/utils/numbers';
import { collectErrors } from '@/utils/validation';

import { restOf, writtenLength } from '../rolls/lengths';
import type { CuttingProgressPlanItem, RollScanResult, TienDoCatItem } from './types';

/** Form for a cut roll, and how its lengths depend on each other. */

/** Rounded factor of the cutting room's paper forms, used for both directions. */
const METRES_A_YARD_ON_PAPER = 0.914;

/** Values of the form. Numbers that the user enters are texts. */
export interface CutEntry {
  soM: string;
  soYds: string;
  soLaThucTe: string;
  chieuDai_SoDoMau: string;
  tenNguoiThucHien: string;
  cayVai: string;
  soLot: string;
  anhMau: string;
  khoVai: string;
  thuTuBanCat: string;
  chieuDai_DauBan: string;
  /** Rest of the roll in metres: `dauTam` if it is too short for another ply, otherwise `cayCon`. */
  dauTam: number;
  cayCon: number;
  thieuTrongCay_KhoBao: string;
  dinhMucKT: string;
  thanDoi: string;
  thieuKhac: string;
  vaiLoi: string;
  loiKhac: string;
  ghiChu: string;
  /** Last scanned roll. Its order and material aren't sent if the user enters another roll over it. */
  scanned: Pick<RollScanResult, 'soCayVai' | 'lot_No' | 'qty_SoM' | 'po_No' | 'id_VatTu' | 'tenNhaCungCap'>;
}

/** Fields that the user can edit. */
export type CutField = Exclude<keyof CutEntry, 'dauTam' | 'cayCon' | 'scanned'>;

const numberOrZero = (text: string) => readNumber(text) ?? 0;
const textOf = (number: number | undefined) => (number ? String(number) : '');

/** Calculates the rest of the roll; empty fields count as 0. */
export function restsOf({
  soM,
  soLaThucTe,
  chieuDai_SoDoMau,
}: Pick<CutEntry, 'soM' | 'soLaThucTe' | 'chieuDai_SoDoMau'>) {
  const marker = numberOrZero(chieuDai_SoDoMau);
  const rest = restOf(numberOrZero(soM), numberOrZero(soLaThucTe), marker);
  const left = Math.max(rest, 0);
  return rest >= marker ? { cayCon: left, dauTam: 0 } : { cayCon: 0, dauTam: left };
}

/** Length in metres by which the roll was too short for its plies. */
export function shortageOf({ soM, soLaThucTe, chieuDai_SoDoMau }: CutEntry) {
  const rest = restOf(numberOrZero(soM), numberOrZero(soLaThucTe), numberOrZero(chieuDai_SoDoMau));
  return soM.trim() ? Math.max(-rest, 0) : 0;
}

/** Whether nothing is left on the scanned roll. */
export const isUsedUp = ({ cayVai, scanned }: CutEntry) =>
  scanned.soCayVai !== '' && cayVai === scanned.soCayVai && scanned.qty_SoM <= 0;

/** Returns the edited field, with the other fields that it changes. */
export function typed(entry: CutEntry, field: CutField, text: string): Partial<CutEntry> {
  const change: Partial<CutEntry> = { [field]: text };
  if (!['soM', 'soYds', 'soLaThucTe', 'chieuDai_SoDoMau'].includes(field)) return change;
  if (field === 'soYds') change.soM = text && writtenLength(numberOrZero(text) * METRES_A_YARD_ON_PAPER);
  if (field === 'soM') change.soYds = text && writtenLength(numberOrZero(text) / METRES_A_YARD_ON_PAPER);
  return { ...change, ...restsOf({ ...entry, ...change }) };
}

export function scannedInto(entry: CutEntry, roll: RollScanResult): Partial<CutEntry> {
  const change = {
    cayVai: roll.soCayVai,
    soLot: roll.lot_No,
    soM: textOf(roll.qty_SoM),
    soYds: textOf(roll.qty_Yds),
    anhMau: roll.anhMau,
    khoVai: roll.khoVai,
    scanned: roll,
  };
  return { ...change, ...restsOf({ ...entry, ...change }) };
}

export const newEntry = (tenNguoiThucHien: string, chieuDai_SoDoMau = ''): CutEntry => ({
  tenNguoiThucHien,
  cayVai: '',
  soLot: '',
  soM: '',
  soYds: '',
  anhMau: '',
  khoVai: '',
  soLaThucTe: '',
  thuTuBanCat: '',
  chieuDai_SoDoMau,
  chieuDai_DauBan: '',
  dauTam: 0,
  cayCon: 0,
  thieuTrongCay_KhoBao: '',
  dinhMucKT: '',
  thanDoi: '',
  thieuKhac: '',
  vaiLoi: '',
  loiKhac: '',
  ghiChu: '',
  scanned: { soCayVai: '', lot_No: '', qty_SoM: 0, po_No: '', id_VatTu: 0, tenNhaCungCap: '' },
});

export const storedEntry = (cut: TienDoCatItem): CutEntry => ({
  tenNguoiThucHien: cut.ten_NguoiThucHien,
  cayVai: cut.cayVai,
  soLot: cut.cayVai_SoLot,
  soM: writtenLength(cut.cayVai_SoMet),
  soYds: writtenLength(cut.cayVai_SoYds),
  soLaThucTe: String(cut.soLa_ThucTe),
  thuTuBanCat: textOf(cut.thuTuBanCat),
  chieuDai_SoDoMau: String(cut.chieuDai_SoDoMau),
  chieuDai_DauBan: textOf(cut.chieuDai_DauBan),
  anhMau: cut.cayVai_AnhVai,
  khoVai: cut.cayVai_KhoVai,
  dauTam: cut.vatTu_DauTam,
  cayCon: cut.vatTu_CayCon,
  thieuTrongCay_KhoBao: textOf(cut.vatTu_ThieuTrongCay_KhoBao),
  dinhMucKT: textOf(cut.dinhMuc_KT),
  thanDoi: textOf(cut.vatTu_ThanDoi),
  thieuKhac: textOf(cut.vatTu_ThieuKhac),
  vaiLoi: textOf(cut.vatTu_Loi),
  loiKhac: textOf(cut.vatTu_LoiKhac),
  ghiChu: cut.ghiChu,
  scanned: {
    soCayVai: cut.cayVai,
    lot_No: cut.cayVai_SoLot,
    qty_SoM: cut.cayVai_SoMet,
    po_No: cut.cayVai_PO_VatTu,
    id_VatTu: cut.cayVai_ID_VatTu,
    tenNhaCungCap: cut.tenNhaCungCap,
  },
});

export function validateCut(entry: CutEntry) {
  const { thisIsRequired } = Strings.common.errors;
  const isAbove0 = (text: string) => numberOrZero(text) > 0;
  const isNumber = (text: string) => text.trim() !== '' && (readNumber(text) ?? -1) >= 0;
  return collectErrors({
    cayVai: [!entry.cayVai.trim(), thisIsRequired],
    soLot: [!entry.soLot.trim(), thisIsRequired],
    soM: [!isAbove0(entry.soM), thisIsRequired],
    soYds: [!isAbove0(entry.soYds), thisIsRequired],
    soLaThucTe: [!isNumber(entry.soLaThucTe), thisIsRequired],
    chieuDai_SoDoMau: [!isNumber(entry.chieuDai_SoDoMau), thisIsRequired],
    thuTuBanCat: [!entry.thuTuBanCat.trim(), thisIsRequired],
  });
}

export function recordOf(entry: CutEntry, plan: CuttingProgressPlanItem, idTienDoCat: number | undefined) {
  const { scanned } = entry;
  const isOther = entry.cayVai !== scanned.soCayVai && entry.soLot !== scanned.lot_No;
  return {
    ...(idTienDoCat !== undefined && { idTienDoCat }),
    id_KeHoachCat: plan.idKeHoachCat,
    id_GhepCo: plan.idGhepCo,
    soDo: plan.soDo,
    tenSoDo: plan.tenSoDo,
    banCat: plan.banCat,
    maChiNhanh: plan.maChiNhanh,
    maHang: plan.maHang,
    maKhachHang: plan.maKhachHang,
    ngayCat: plan.ngayCat,
    tenMau_SanPham: plan.tenMau_SanPham,
    tenNguoiThucHien: entry.tenNguoiThucHien,
    cayVai: entry.cayVai,
    soLot: entry.soLot,
    soM: numberOrZero(entry.soM),
    soLa_ThucTe: numberOrZero(entry.soLaThucTe),
    thuTuBanCat: numberOrZero(entry.thuTuBanCat),
    chieuDai_SoDoMau: numberOrZero(entry.chieuDai_SoDoMau),
    chieuDai_DauBan: numberOrZero(entry.chieuDai_DauBan),
    anhVai: entry.anhMau,
    khoVai: entry.khoVai,
    dauTam: entry.dauTam,
    cayCon: entry.cayCon,
    thieuTrongCay_KhoBao: numberOrZero(entry.thieuTrongCay_KhoBao),
    dinhMucKT: numberOrZero(entry.dinhMucKT),
    thanDoi: numberOrZero(entry.thanDoi),
    thieuKhac: numberOrZero(entry.thieuKhac),
    loi: numberOrZero(entry.vaiLoi),
    loiKhac: numberOrZero(entry.loiKhac),
    ghiChu: entry.ghiChu,
    PO_No: isOther ? '' : scanned.po_No,
    id_VatTu: isOther ? 0 : scanned.id_VatTu,
    tenNhaCungCap: isOther ? '' : scanned.tenNhaCungCap,
  };
}
export type CutRecord = ReturnType<typeof recordOf>;

/** Fields of the plan: they are the same in all versions, so there is nothing to ask the user. */
const ofPlan = {
  idTienDoCat: null,
  id_KeHoachCat: null,
  id_GhepCo: null,
  soDo: null,
  tenSoDo: null,
  banCat: null,
  maChiNhanh: null,
  maHang: null,
  maKhachHang: null,
  ngayCat: null,
  tenMau_SanPham: null,
};

/** Returns the roll to send, with colleagues' changes merged in. */
export const newestCut = (own: CutRecord, known: readonly CutRecord[], stored: CutRecord) =>
  resolveConflicts(
    own,
    known,
    stored,
    {
      ...ofPlan,
      cayVai: 'Cây vải',
      soLot: 'Số lot',
      soM: 'Số mét',
      soLa_ThucTe: 'Số lá thực tế',
      chieuDai_SoDoMau: 'Dài sơ đồ (m)',
      chieuDai_DauBan: 'Dài đầu bàn (m)',
      thuTuBanCat: 'Thứ tự bàn cắt',
      anhVai: 'Ánh màu',
      khoVai: 'Khổ vải',
      thieuTrongCay_KhoBao: 'Thiếu (kho báo)',
      thieuKhac: 'Thiếu khác',
      loi: 'Vải lỗi',
      loiKhac: 'Lỗi khác',
      dinhMucKT: 'Định mức KT',
      thanDoi: 'Thân đổi',
      tenNguoiThucHien: 'Người cắt',
      ghiChu: 'Ghi chú',
      // Not named in the question about a conflict, as these fields follow from the roll and its lengths.
      PO_No: null,
      id_VatTu: null,
      tenNhaCungCap: null,
      dauTam: null,
      cayCon: null,
    },
    // Merged as one field, as another roll has other lengths.
    [
      [
        ...(['cayVai', 'soLot', 'PO_No', 'id_VatTu', 'tenNhaCungCap'] as const),
        ...(['soM', 'soLa_ThucTe', 'chieuDai_SoDoMau', 'dauTam', 'cayCon'] as const),
      ],
    ],
  );
