import { quantitiesToSend, quantityOf, type QuantityRule } from '@/components/quantities/quantities';
import { firstError } from '@/utils/validation';

import { canImportProduct } from '../permissions';
import type { CartonXuatItem, ListXuatItem, MauCoXuatItem } from './types';

const refusal = 'Nhập quá số lượng tồn';

/** `sendsZeros`: the back end expects all lines, including those that aren't shipped. */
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

/** Returns why the entered quantities can't be shipped. */
export const shippingRefusal = (pieces: readonly MauCoXuatItem[], cartons: readonly CartonXuatItem[]) =>
  quantitiesToSend(pieces, piecesRule).refusal ??
  quantitiesToSend(cartons, cartonsRule).refusal ??
  firstError([[!canImportProduct(), 'Tài khoản chưa được phân quyền']]);

/** Whether there are lines, but no quantity is entered in any of them. */
export const isUntouched = (lines: readonly Pick<MauCoXuatItem, 'soLuong_Xuat'>[]) =>
  lines.length > 0 && lines.every(line => quantityOf(line, typed) === 0);

/** Whether the whole packing list has been shipped. */
export const isShipped = ({ soLuongXuat, soLuongList }: ListXuatItem) => soLuongXuat === soLuongList;
