import { quantitiesToSend, quantityOf, type QuantityRule } from '@/components/quantities/quantities';
import { firstRefusal } from '@/utils/firstRefusal';

import { canImportProduct } from '../permissions';
import type { CartonXuatItem, ListXuatItem, MauCoXuatItem } from './types';

const refusal = 'Nhập quá số lượng tồn';

/** The whole table goes back, also what stays. */
const typed = { field: 'soLuong_Xuat', refusal, whole: true, sendsZeros: true } as const;

export const piecesRule: QuantityRule<MauCoXuatItem> = {
  ...typed,
  limitsOf: ({ soLuong_ConLai }) => [{ most: soLuong_ConLai, note: 'Nhập quá số lượng màu cỡ tồn kho!' }],
};

export const cartonsRule: QuantityRule<CartonXuatItem> = {
  ...typed,
  limitsOf: ({ soLuong_Carton_ConLai }) => [
    { most: soLuong_Carton_ConLai, note: 'Nhập quá số lượng trong kho' },
  ],
};

/** Why what was typed can't be shipped. */
export const shippingRefusal = (pieces: readonly MauCoXuatItem[], cartons: readonly CartonXuatItem[]) =>
  quantitiesToSend(pieces, piecesRule).refusal ??
  quantitiesToSend(cartons, cartonsRule).refusal ??
  firstRefusal([[!canImportProduct(), 'Tài khoản chưa được phân quyền']]);

/** Lines are there, and nothing was typed in any of them. */
export const isUntouched = (lines: readonly Pick<MauCoXuatItem, 'soLuong_Xuat'>[]) =>
  lines.length > 0 && lines.every(line => quantityOf(line, typed) === 0);

/** All of it has left. */
export const isShipped = ({ soLuongXuat, soLuongList }: ListXuatItem) => soLuongXuat === soLuongList;
