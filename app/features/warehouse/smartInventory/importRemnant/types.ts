import { maybe } from '@/store/told';

import type { PhieuNhapId } from '../imports/types';
import { fabricRoll, makersData } from '../types';

/** A roll that was issued to production. */
export const returnableRoll = { ...fabricRoll, ...makersData, soLuong_Xuat: 0, ngayLap: maybe('') };
export type ReturnableRoll = typeof returnableRoll & {
  /** What is said to come back of it, where anybody has said so. */
  soLuong_Nhap?: number;
};

export interface IssuedFilter extends PhieuNhapId {
  id_NPL: number;
  search: string;
}

/** What comes back of a roll: the whole record, with the typed quantity and the code read from the roll. */
export type ReturnedRoll = Omit<ReturnableRoll, 'soLuong_Nhap'> &
  PhieuNhapId & { soLuong_Nhap: number | string; qr_Code: string };
