import { likeSample, maybe } from '@/store/told';
import { asList } from '@/utils/common';
import { wordsOf } from '@/utils/words';

import { branch } from '../types';

export const department = {
  maBoPhan: '',
  tenBoPhan: '',
  /** Its step in the business. */
  maNghiepVu: '',
};
export type BoPhanItem = typeof department;

/** Pieces that a department handed over to the warehouse on a day. Fields this app doesn't know go back as they came. */
export const handOver = {
  maHang: '',
  tenMau_SanPham: '',
  tenCo_SanPham: '',
  soLuong_SanPham: 0,
  ngayNhap: '',
};
export type GiaoNhanItem = typeof handOver;
/** What can be changed of it. */
export type Correction = Pick<GiaoNhanItem, 'soLuong_SanPham'>;

/** Whatever the back end knows it by has an "id" in front; some know it by what was handed over on a day alone. */
export const idOfHandOver = (item: GiaoNhanItem) => [
  ...Object.entries(item).flatMap(([name, value]) => (/^id/i.test(name) ? String(value) : [])),
  item.ngayNhap,
  item.maHang,
  item.tenMau_SanPham,
  item.tenCo_SanPham,
];

/**
 * The one that was pressed in a list, among those of its day: the same in all that is told. Where none is, a colleague has
 * corrected it; of several alike nobody knows which that was.
 */
export function sameHandOver(
  pressed: GiaoNhanItem,
  listed: readonly GiaoNhanItem[],
): GiaoNhanItem | undefined {
  const key = wordsOf(idOfHandOver(pressed));
  const alike = listed.filter(other => wordsOf(idOfHandOver(other)) === key);
  const isSame = (other: GiaoNhanItem) => other.soLuong_SanPham === pressed.soLuong_SanPham;
  return alike.find(isSame) ?? (alike.length === 1 ? alike[0] : undefined);
}

/** A colour and size that can be handed over. */
const openPieces = {
  tenMau_SanPham: '',
  tenCo_SanPham: '',
  soLuong_KeHoach: 0,
  soLuong_DaNhap: 0,
  soLuong_TrongNgay: 0,
  /** How many have passed the check at the end of the line. */
  luyKeEndLine: maybe(0),
  /** No more than those can be handed over. */
  isBatTheoLuyKe: false,
  /** What is handed over now: 0 until it is entered. */
  soLuong_Nhap: 0,
};
export type GiaoNhanMauCoItem = typeof openPieces;

/** Whose hand-overs a list has. */
export interface DeliverList {
  maCN: string;
  maBoPhan: string;
}

export interface DeliverFilter extends DeliverList {
  search: string;
  /** "YYYY-MM-DD", as is the last day. */
  batDau: string;
  ketThuc: string;
}

/** What can be chosen for a new hand-over. What isn't chosen yet is left out. */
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

/** Item codes come as records, or as the bare texts. */
export const readToHandOver = (reply: any) =>
  likeSample(toHandOver, {
    ...reply,
    listMaHang: asList<unknown>(reply?.listMaHang).map(item =>
      typeof item === 'string' ? { maHang: item } : item,
    ),
  });

export interface DeliverRequest extends Required<CreateDeliverFilter> {
  listMauCo: readonly GiaoNhanMauCoItem[];
}
