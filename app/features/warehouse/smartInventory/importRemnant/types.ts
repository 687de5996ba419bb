import type { PhieuNhapId } from '../imports/types';
import type { TheKhoCuonItem } from '../types';

/** A roll that was issued to production. */
export interface IssuedRoll extends TheKhoCuonItem {
  ngayLap?: string | null;
}

export interface IssuedFilter extends PhieuNhapId {
  id_NPL: number;
  search: string;
}

/** What comes back of a roll: the whole record, with the typed quantity and the code read from the roll. */
export type ReturnedRoll = Omit<IssuedRoll, 'soLuong_Nhap' | keyof PhieuNhapId> &
  PhieuNhapId & { soLuong_Nhap: number | string; qr_Code: string };
