import { coerceTo, maybe } from '@/services/response/responseAs';
import { asList } from '@/utils/common';
import { toComparable } from '@/utils/toComparable';

import { branch } from '../types';

export const department = {
  maBoPhan: '',
  tenBoPhan: '',
  /** Code of the department's production step. */
  maNghiepVu: '',
};
export type BoPhanItem = typeof department;

/** Pieces handed over to the warehouse on a day. Unknown fields of the response are sent back unchanged. */
export const handOver = {
  maHang: '',
  tenMau_SanPham: '',
  tenCo_SanPham: '',
  soLuong_SanPham: 0,
  ngayNhap: '',
};
export type GiaoNhanItem = typeof handOver;
/** Field that can be corrected. */
export type Correction = Pick<GiaoNhanItem, 'soLuong_SanPham'>;

/** Key of a handover: its day, item, colour and size, and any fields whose names start with "id". */
export const idOfHandOver = (item: GiaoNhanItem) => [
  ...Object.entries(item).flatMap(([name, value]) => (/^id/i.test(name) ? String(value) : [])),
  item.ngayNhap,
  item.maHang,
  item.tenMau_SanPham,
  item.tenCo_SanPham,
];

/**
 * Finds a handover in the newest list of its day. If none has the same quantity, a colleague has corrected it:
 * then it is the only one with the same key. If there are several, it can't be told which one it was.
 */
export function sameHandOver(
  pressed: GiaoNhanItem,
  listed: readonly GiaoNhanItem[],
): GiaoNhanItem | undefined {
  const key = toComparable(idOfHandOver(pressed));
  const alike = listed.filter(other => toComparable(idOfHandOver(other)) === key);
  const isSame = (other: GiaoNhanItem) => other.soLuong_SanPham === pressed.soLuong_SanPham;
  return alike.find(isSame) ?? (alike.length === 1 ? alike[0] : undefined);
}

/** Colour and size of an item that can be handed over. */
const openPieces = {
  tenMau_SanPham: '',
  tenCo_SanPham: '',
  soLuong_KeHoach: 0,
  soLuong_DaNhap: 0,
  soLuong_TrongNgay: 0,
  /** Number of pieces that have passed the check at the end of the line. */
  luyKeEndLine: maybe(0),
  /** If true, the total handed over can't exceed `luyKeEndLine`. */
  isBatTheoLuyKe: false,
  /** Quantity to hand over now; 0 until it is entered. */
  soLuong_Nhap: 0,
};
export type GiaoNhanMauCoItem = typeof openPieces;

/** Branch and department that a list of handovers is filtered by. */
export interface DeliverList {
  maCN: string;
  maBoPhan: string;
}

export interface DeliverFilter extends DeliverList {
  search: string;
  /** First day, "YYYY-MM-DD"; the last one has the same format. */
  batDau: string;
  ketThuc: string;
}

/** Choices for a new handover. Those that aren't made yet are left out. */
export interface CreateDeliverFilter {
  maCN: string;
  maBoPhan?: string;
  maHang?: string;
}

const toHandOver = {
  listChiNhanh: [branch],
  listBoPhan: [department],
  listMaHang: [{ maHang: '' }],
  listMauCo: [openPieces],
};

/** Parses the response, in which item codes can be records or plain texts. */
export const readToHandOver = (reply: any) =>
  coerceTo(toHandOver, {
    ...reply,
    listMaHang: asList<unknown>(reply?.listMaHang).map(item =>
      typeof item === 'string' ? { maHang: item } : item,
    ),
  });

export interface DeliverRequest extends Required<CreateDeliverFilter> {
  listMauCo: readonly GiaoNhanMauCoItem[];
}
