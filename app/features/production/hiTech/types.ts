import { maybe } from '@/store/told';

/** Software that a unit of the company has ordered. */
export const lumOrderItem = { id: 0, tenPhanMem: '', tenDonVi: '', ngayDatHang: '' };
export type LumOrderItem = typeof lumOrderItem;

export const lumOrder = {
  detail: maybe({ ...lumOrderItem, nguoiDatHang: maybe(''), trangThai: maybe(''), moTa: maybe('') }),
  files: [{ tenFile: '', duongDan: '' }],
  links: [{ tieuDe: '', url: '' }],
};
