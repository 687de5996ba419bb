import type { Limit } from '@/components/quantities/quantities';

/** Limits a quantity to the number of cartons that are left. */
export const leftLimit = (soLuong_ConLai: number): Limit => ({
  most: soLuong_ConLai,
  note: `Nhập quá số lượng!\nĐã nhập = ${soLuong_ConLai}`,
});
