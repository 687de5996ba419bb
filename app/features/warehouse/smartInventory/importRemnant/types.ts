import { maybe } from '@/services/response/responseAs';

import type { OpenNote, PhieuNhapId } from '../imports/types';
import { fabricRoll, makersData } from '../types';

/** A roll that was issued to production. */
export const returnableRoll = { ...fabricRoll, ...makersData, soLuong_Xuat: 0, ngayLap: maybe('') };
export type ReturnableRoll = typeof returnableRoll & {
  /** Quantity to return, if it is known already. */
  soLuong_Nhap?: number;
};

export interface IssuedFilter extends PhieuNhapId {
  id_NPL: number;
  search: string;
}

/** Returned roll: the whole record, with the entered quantity and the scanned code. */
export type ReturnedRoll = Omit<ReturnableRoll, 'soLuong_Nhap'> &
  OpenNote & { soLuong_Nhap: number | string; qr_Code: string };
